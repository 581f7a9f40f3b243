namespace ZendaFramework;

/// <inheritdoc cref="EventID.DialogTxt"/>
public sealed record DialogTxt(string Text, float Seconds = 0, string Sprite = "") : IEventContent;
