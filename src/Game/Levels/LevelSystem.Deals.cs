/*
 * Builds the deal for a level: GetCardData reads the board, puts its cards in order, then gives
 * them letters and ids. English fills each card by its rule, while the other languages turn the
 * written letters into base letters. A downloaded board goes before the packaged one of the same
 * name, and DefaultBoard steps in when neither is there. The cards are changed in place along the
 * way, so each deal has to start from a board of its own.
 */
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <remarks>From a level's board to a deal with letters.</remarks>
public sealed partial class LevelSystem
{
    private const string DefaultBoard = "lv2072";
    private const string ShortWordLetter = "S";

    private static WordMapModel Words => PlayerArchitecture.S.GetModel<WordMapModel>();

    /// <summary>The points that earn three stars.</summary>
    public int GetScoreSum(int level) => GetLevelConfig(level).wordScoreValue;

    /// <summary>A fresh deal of the level.</summary>
    public GridData GetCardData(LevelConfig curConfig)
    {
        // DefaultBoard has to be readable, for nothing stands behind it: a null would fail at the
        // next line.
        var deal = ReadBoard(curConfig.levelConfigName) ?? ReadBoard(DefaultBoard)!;
        deal.Fix();
        // Sorting comes before the filling, because letters are drawn and ids given in list order.
        // GroupBy keeps the layers in the order in which they first appear, not by their number.
        deal.data = SortCardByPosition(deal.data);
        return WordHelper.GetConfigLanguage() == AllLanguage.English ? FillGridData(deal) : FillBaseLetters(deal);
    }

    /// <summary>Gives every card a letter by its rule, and an id.</summary>
    public GridData FillGridData(GridData gridData)
    {
        gridData.Fix();
        var golden = gridData.data.Find(card => card.cardType == CardType.Golden);
        // The first card of each cardId with the Group rule; SpellWord finds its cards here.
        var grouped = new Dictionary<int, CardData>();
        foreach (var card in gridData.data)
        {
            switch (card.rule)
            {
                // A fixed card without a letter changes its rule only; its word stays blank here.
                case LetterRule.Fixed when string.IsNullOrWhiteSpace(card.word):
                    card.rule = LetterRule.Balance;
                    break;
                case LetterRule.Random or LetterRule.Difficulty:
                    card.word = Words.GetRandomWordByDiff(golden == null ? null : [golden.word]);
                    break;
                // The guard does the work: TryAdd keeps the first card of an id, which then
                // matches no case and waits for SpellWord. If two Group cards have cardId 7, the
                // second fails to be added and becomes a Fixed card with a random letter.
                case LetterRule.Group when !grouped.TryAdd(card.cardId, card):
                    (card.rule, card.word) = (LetterRule.Fixed, Words.GetRandomWordByDiff(null));
                    break;
            }
        }
        // This must follow the loop, since a group may name cards from anywhere in the list.
        // Groups without words are left out, as there is nothing to pick from.
        foreach (var group in gridData.group2RuleDatas.Where(group => group.wordList.Count > 0)) SpellWord(group, grouped);
        GiveIds(gridData);
        return gridData;
    }

    /// <summary>Layer by layer; in each by kind, then from left to right and from the top down.</summary>
    public static List<CardData> SortCardByPosition(List<CardData> cards) =>
    [
        .. cards.GroupBy(card => card.layer)
            .SelectMany(layer => layer.OrderBy(card => card.cardType).ThenBy(card => (int)card.posX).ThenByDescending(card => (int)card.posY)),
    ];

    private static GridData? ReadBoard(string name)
    {
        // Cloned because the deal writes letters, rules and ids into the cards, which must not
        // reach the saved board.
        if (SaveDataMgr.S.GetData<HotFixData>().GetGridData(name) is { } downloaded) return downloaded.Clone(static () => 0);
        var path = PackageFolder.Combine($"boards/{name}");
        return File.Exists(path) ? LayoutText.Read(File.ReadAllText(path)) : null;
    }

    /// <summary>Boards of the other languages are written with base letters; what is missing is made up.</summary>
    private static GridData FillBaseLetters(GridData deal)
    {
        // An empty card draws a letter first, so ResetWord gets a written or a drawn letter, not
        // an empty one.
        foreach (var card in deal.data)
            card.word = Words.ResetWord(card.word.Length == 0 ? Words.GetRandomWordByDiff(null) : card.word);
        GiveIds(deal);
        return deal;
    }

    private static void SpellWord(Group2RuleData group, Dictionary<int, CardData> grouped)
    {
        var letters = GameHelper.SplitString(group.wordList[RandomHelper.Range(0, group.wordList.Count)]).ToArray();
        Random.Shared.Shuffle(letters);
        // Letters go by place in cardIds: three letters for five cards fill the first three, and
        // the last two get ShortWordLetter. An id without a grouped card is passed over, and its
        // letter with it.
        for (var i = 0; i < group.cardIds.Count; i++)
            if (grouped.TryGetValue(group.cardIds[i], out var card)) card.word = i < letters.Length ? letters[i] : ShortWordLetter;
    }

    private static void GiveIds(GridData deal)
    {
        var levels = SaveDataMgr.S.GetData<LevelsData>();
        deal.data.ForEach(card => card.UID = levels.GetUID());
    }
}
