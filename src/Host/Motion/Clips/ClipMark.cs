namespace Cardwise.Host;

/// <summary>A call without arguments that a clip makes at a time, by the name of the method.</summary>
public readonly record struct ClipMark(float Time, string Method);
