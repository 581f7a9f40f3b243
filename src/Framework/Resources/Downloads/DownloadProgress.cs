namespace ZendaFramework;

/// <summary>The bytes that are there and the bytes expected, which is 0 when the server does not say.</summary>
public readonly record struct DownloadProgress(long Done, long Expected);
