namespace ZendaFramework;

/// <summary>The answer that carries one remote value.</summary>
public sealed record RemoteConfResponse(RemoteConfData? data, string? msg, bool success);
