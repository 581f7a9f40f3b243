namespace MainGame;

/// <summary>The travel journals.</summary>
public sealed class JournalModel : IModel;
