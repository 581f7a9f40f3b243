namespace MainGame;

/// <summary>One card of a saved level. The names are those of the save file.</summary>
public sealed class BaseCardData
{
    public int score { get; set; }
    public long uid { get; set; }
    public string word { get; set; } = "";

    /// <summary>For a copy, the card it was copied from.</summary>
    public long parentUid { get; set; }
    public bool selected { get; set; }

    /// <summary>The card's slot in the tray, or -1.</summary>
    public int selectIndex { get; set; } = -1;
    public bool cleared { get; set; }
    public int remain { get; set; }
    public bool cloned { get; set; }
    public bool isExtra { get; set; }
    public bool isWild { get; set; }
    public bool unlock { get; set; }
    public bool rule3Showed { get; set; }
    public CardType cardType { get; set; }
    public string typeExtra { get; set; } = "";
    public int customDataInt { get; set; }
    public string? customDataStr { get; set; }
}
