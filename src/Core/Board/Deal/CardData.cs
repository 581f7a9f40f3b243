using Newtonsoft.Json;

namespace MainGame;

/// <summary>One dealt card. The property names are those of layout files and saved levels.</summary>
public sealed class CardData(
    int layer, float posX, float posY, string? word, CardType cardType, string? typeExtra, int cardId, int rule)
{
    /// <summary>The letter that stands for any other.</summary>
    public const string Wild = "$";

    /// <summary>Stands for a mirror among the letters that a word is looked for in.</summary>
    public const string MirrorText = "@";

    /// <summary>For a save file to fill in.</summary>
    internal CardData() : this(0, 0, 0, null, CardType.Normal, null, 0, 0)
    {
    }

    /// <summary>1 is the bottom; a card lies over those of lower layers.</summary>
    public int layer { get; set; } = layer;

    /// <summary>The card's centre, in board units from the middle of the board.</summary>
    public float posX { get; set; } = posX;

    public float posY { get; set; } = posY;

    /// <summary>One capital letter, "QU" or the wild letter; empty while a rule still has to make one up.</summary>
    public string word { get; set; } = word ?? "";

    public CardType cardType { get; set; } = cardType;

    /// <summary>What the kind needs to know: a pair's name, a number, the letters of a reel.</summary>
    public string typeExtra { get; set; } = typeExtra ?? "";

    /// <summary>The card's number within its layout; -1 for a card made during play.</summary>
    public int cardId { get; set; } = cardId;

    /// <summary>How the letter is chosen, see <see cref="LetterRule"/>.</summary>
    public int rule { get; set; } = rule;

    /// <summary>Tells the card from every other ever dealt; 0 in a layout file.</summary>
    public long UID { get; set; }

    [JsonIgnore]
    public bool IsWild => word == Wild;

    /// <summary>A mirror has no letter of its own: it repeats the one before it in the tray.</summary>
    [JsonIgnore]
    public bool IsMirror => cardType is CardType.Mirror or CardType.ShutterMirror;

    public CardData Clone(Func<long> newUid) =>
        new(layer, posX, posY, word, cardType, typeExtra, cardId, rule) { UID = newUid() };
}
