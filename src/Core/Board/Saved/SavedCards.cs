namespace MainGame;

/// <summary>Writes the cards of a board for a saved level and reads them back.</summary>
public static class SavedCards
{
    /// <summary>Every card of the board, then those that are only in the tray.</summary>
    public static List<BaseCardData> GetBaseCardDataList(this VantleGrid grid)
    {
        var board = grid.GetAllItems();
        return [.. board.Concat(grid.selectCards.Except(board)).Select(card => card.GetSaveData())];
    }

    internal static void Restore(this VantleGrid grid, List<BaseCardData> saved)
    {
        var tray = new SortedList<int, BaseCard>();
        foreach (var record in saved)
        {
            var card = grid.GetItemByUID(record.uid) ?? CreateTrayCard(record, grid);
            if (card == null) continue;
            card.Restore(record);
            if (record is { selected: true, cleared: false }) tray.TryAdd(record.selectIndex, card);
        }
        grid.selectCards.AddRange(tray.Values);
        grid.selectCards.ForEach(card => card.Turn(true));
    }

    /// <summary>A card that was not dealt: a copy, a card of the pile or the wild card of a booster.</summary>
    private static BaseCard? CreateTrayCard(BaseCardData saved, VantleGrid grid)
    {
        var type = saved.isExtra ? saved.cardType : CardType.Normal;
        var data = new CardData(0, 0, 0, saved.word, type, saved.typeExtra, -1, LetterRule.None) { UID = saved.uid };
        return saved switch
        {
            { isWild: true } => new NormalCard(data, grid) { isWild = true },
            { cloned: true } => CloneCard.Create(data, grid.GetItemByUID(saved.parentUid), grid),
            { isExtra: true } => GridHelper.CreateExtraCard(data, grid),
            _ => null,
        };
    }
}
