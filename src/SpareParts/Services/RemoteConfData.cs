namespace ZendaFramework;

/// <summary>One remote value: app, namespace, key and value.</summary>
public sealed record RemoteConfData(string? app, string? ns, string? k, string? v);
