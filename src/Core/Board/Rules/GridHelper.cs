namespace MainGame;

/// <summary>Where cards lie over each other, and the making of cards.</summary>
public static class GridHelper
{
    // A little less than the card, so that cards whose edges merely meet do not cover each other.
    private const float CoverWidth = GlobalVar.Width * 0.96f;
    private const float CoverHeight = GlobalVar.Height * 0.97f;

    /// <summary>Whether two cards with these centres overlap.</summary>
    public static bool AreRectanglesOverlapping(float x1, float y1, float x2, float y2) =>
        AreRectanglesOverlapping(x1, y1, CoverWidth, CoverHeight, x2, y2, CoverWidth, CoverHeight);

    /// <summary>Whether two rectangles with these centres and sizes overlap. Centres count in whole units.</summary>
    public static bool AreRectanglesOverlapping(
        float x1, float y1, float w1, float h1, float x2, float y2, float w2, float h2) =>
        Math.Abs(MathF.Round(x1) - MathF.Round(x2)) < (w1 + w2) / 2
        && Math.Abs(MathF.Round(y1) - MathF.Round(y2)) < (h1 + h2) / 2;

    /// <summary>The card of a deal, by its kind.</summary>
    public static BaseCard CreateCard(CardData data, VantleGrid grid) => data.cardType switch
    {
        CardType.Lock => new LockCard(data, grid),
        CardType.Key => new KeyCard(data, grid),
        CardType.Enchanted => new EnchantedCard(data, grid),
        CardType.Slot => new SlotCard(data, grid),
        CardType.Multiplier => new MultiplierCard(data, grid),
        CardType.Shutter => new ShutterCard(data, grid),
        CardType.Seal => new SealCard(data, grid),
        CardType.Magnet => new MagnetCard(data, grid),
        CardType.Golden => new GoldenCard(data, grid),
        CardType.Mirror => new MirrorCard(data, grid),
        CardType.Head => new HeadCard(data, grid),
        CardType.ShutterMirror => new ShutterMirrorCard(data, grid),
        CardType.Sorcery => new SorceryCard(data, grid),
        CardType.Heart => new HeartCard(data, grid),
        CardType.Gloves => new GlovesCard(data, grid),
        CardType.Silver => new SilverCard(data, grid),
        _ => new NormalCard(data, grid),
    };

    /// <summary>The card that a booster puts into play.</summary>
    public static BaseCard CreatePropCard(string word, VantleGrid grid) =>
        new NormalCard(CreateData(word, CardType.Normal, "", grid), grid) { isWild = true };

    /// <summary>A card of the extra pile.</summary>
    public static BaseCard CreateExtraCard(string word, CardType type, string extraValue, VantleGrid grid) =>
        CreateExtraCard(CreateData(word, type, extraValue, grid), grid);

    internal static BaseCard CreateExtraCard(CardData data, VantleGrid grid) => data.cardType == CardType.Normal
        ? new NormalCard(data, grid) { isExtra = true }
        : new MultiplierCard(data, grid) { isExtra = true };

    /// <summary>The copy that a stacked card gives into the tray.</summary>
    public static BaseCard CreateCopy(BaseCard card, VantleGrid grid) =>
        CloneCard.Create(CreateData(card.data.word, CardType.Normal, card.data.cardType.ToString(), grid), card, grid);

    private static CardData CreateData(string word, CardType type, string typeExtra, VantleGrid grid) =>
        new(0, 0, 0, word, type, typeExtra, -1, LetterRule.None) { UID = grid.Services.NewUid() };
}
