namespace MainGame;

/// <summary>The word in the tray at one moment, card by card.</summary>
public sealed class SelectWordData
{
    public List<SelectWordDataItem> words { get; } = [];

    public string word => string.Concat(words.Select(item => item.letter));

    public bool HasLetter(string letter) => words.Exists(item => item.letter == letter);

    public bool HasType(CardType type) => words.Exists(item => item.cardType == type);

    public int GetGoldNum() => words.Count(item => item.IsGoldenClone());

    /// <summary>Whether a copy of the card with this id is part of the word.</summary>
    public bool HasParentId(long id) => words.Exists(item => item.HasParentId(id));
}
