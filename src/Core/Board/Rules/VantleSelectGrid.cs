namespace MainGame;

/// <summary>The word tray: its cards from the first slot on.</summary>
public sealed class VantleSelectGrid
{
    public const int Slots = 9;

    public List<BaseCard> Cards { get; } = [];

    /// <summary>The last slot in use, -1 while the tray is empty.</summary>
    public int selectIndex => Cards.Count - 1;

    public bool Max() => Cards.Count >= Slots;

    /// <summary>Whether a pair has no room any more.</summary>
    public bool MagnetMax() => Cards.Count >= Slots - 1;
}
