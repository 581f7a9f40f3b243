namespace MainGame;

/// <summary>The cards that hints, boosters, offers and gifts may act on, in board order.</summary>
public static class BoardCards
{
    /// <summary>The cards that a word could use now.</summary>
    public static List<BaseCard> GetShowCards(this VantleGrid grid) => grid.Where(card => !card.data.IsMirror && card switch
    {
        LockCard => card.unlock && grid.ItemCanShow(card),
        _ => grid.ItemCanShowByRule(card, true, true),
    });

    public static List<BaseCard> GetCanShowNomarlCards(this VantleGrid grid) =>
        grid.Where(card => IsPlain(card) && grid.ItemCanShow(card));

    public static List<BaseCard> GetHammerCards(this VantleGrid grid) =>
        grid.Where(card => !card.IsEndless && grid.ItemCanShow(card));

    /// <summary>The cards that the magic wand may play.</summary>
    public static List<BaseCard> GetMagicCards(this VantleGrid grid) => grid.Where(card => card.CanClick() && grid.ItemCanShow(card));

    /// <summary>The seals that the next word could open.</summary>
    public static List<SealCard> GetShowSealCards(this VantleGrid grid) =>
        [.. grid.Where(card => !card.unlock && grid.ItemCanShow(card)).OfType<SealCard>()];

    /// <summary>The cards that may become a multiplier: on the board, in the tray and open on the pile.</summary>
    public static List<BaseCard> GetAdMultipleCards(this VantleGrid grid) =>
    [
        .. grid.GetShowCards().Where(IsPlain),
        .. grid.selectCards.Where(card => !card.cloned && IsPlain(card)),
        .. (grid.Extra?.rightCardStack ?? []).TakeLast(1).Where(IsPlain),
    ];

    public static BaseCard? GetEndCardThatCanBeWild(this VantleGrid grid) =>
        grid.GetShowCards().FindLast(card => card.data.cardType == CardType.Normal);

    public static List<HeartCard> GetCurUnClearedHeartCard(this VantleGrid grid) =>
        [.. grid.GetCurUnClearedCard().OfType<HeartCard>()];

    private static List<BaseCard> Where(this VantleGrid grid, Predicate<BaseCard> condition) =>
        grid.GetCurUnClearedCard().FindAll(card => !card.selected && condition(card));

    /// <summary>A normal card or an open seal that shows an ordinary letter.</summary>
    private static bool IsPlain(BaseCard card) =>
        !card.data.IsWild && (card.data.cardType == CardType.Normal || card is SealCard { unlock: true });
}
