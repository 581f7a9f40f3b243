namespace ZendaFramework;

/// <summary>What the table knows of a bundle.</summary>
public sealed record ABUnit(string abName, string[] abDepends, string md5, int fileSize, long buildTime);
