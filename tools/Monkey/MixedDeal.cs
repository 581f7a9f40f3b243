using ZendaFramework;

namespace MainGame.Playing;

/// <summary>Levels have one or two kinds of special cards at a time. This puts many into a deal, where they meet each other.</summary>
internal static class MixedDeal
{
    private const int Pairs = 6;

    /// <summary>The levels' own locks and magnets have the numbers before.</summary>
    private const int FirstNumber = 3;

    private static readonly CardType[] Kinds = [.. Enum.GetValues<CardType>().Except([CardType.Normal])];

    /// <summary>For the player's next level, unless he has begun it.</summary>
    public static void Prepare(Random random)
    {
        var levels = SaveDataMgr.S.GetData<LevelsData>();
        var level = levels.GetRoadLevel();
        // The levels before teach, and cannot be left.
        if (level < GamePanelHelper.GetPropDisplayLevel()) return;
        var deal = PlayerArchitecture.S.GetSystem<LevelSystem>().GetAndTrySaveGridData(level).data;
        var isMixed = deal.Count(card => card.cardType != CardType.Normal) >= 2 * Pairs;
        if (isMixed || levels.GetSaveData() is not { baseCardDataList: null }) return;
        Mix(deal, random);
        levels.SetDataDirty();
    }

    private static void Mix(List<CardData> deal, Random random)
    {
        // The upper ones soon come into play.
        var cards = deal.FindAll(card => card.cardType == CardType.Normal).OrderByDescending(card => card.layer).Take(4 * Pairs).ToArray();
        random.Shuffle(cards);
        foreach (var (i, pair) in cards.Chunk(2).Take(Pairs).Index())
        {
            var kind = Kinds[random.Next(Kinds.Length)];
            foreach (var card in pair) (card.cardType, card.typeExtra) = (kind, kind == CardType.Slot ? "" : $"{FirstNumber + i}");
            if (kind == CardType.Lock) pair[0].cardType = CardType.Key;
        }
    }
}
