namespace MainGame;

/// <summary>The answer of a login service that has a share dialog of its own.</summary>
public sealed record ShareDialogResult(bool Cancelled = false, string? Error = null, string? RawResult = null);
