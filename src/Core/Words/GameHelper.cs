using Cardwise.Host;
using TableDataConfig;
using ZendaFramework;

namespace MainGame;

/// <summary>Small rules about cards, words and levels that several screens share.</summary>
public static class GameHelper
{
    private const int EndlessUses = 9;

    /// <summary>A word's letters as they stand on cards: "QU" is one.</summary>
    public static List<string> SplitString(string word)
    {
        List<string> cards = [];
        for (var position = 0; position < word.Length; position += cards[^1].Length)
            cards.Add(string.CompareOrdinal(word, position, "QU", 0, 2) == 0 ? "QU" : word[position].ToString());
        return cards;
    }

    /// <summary>The letters that the cards can give.</summary>
    public static LettersData GetLetterData(List<BaseCard> cards)
    {
        var data = new LettersData();
        foreach (var card in cards)
        {
            var letter = card.data.word;
            switch (card.data.cardType)
            {
                case CardType.Magnet:
                    break;
                case CardType.Heart:
                    Add(letter == CardData.Wild ? data.heartwildcards : data.heartcards, letter, 1);
                    break;
                case var _ when card.IsEndless:
                    Add(data.regulars, letter, EndlessUses);
                    break;
                case CardType.Mirror or CardType.ShutterMirror:
                    Add(data.mirrorcards, CardData.MirrorText, 1);
                    break;
                case CardType.Head:
                    Add(data.headcards, letter, 1);
                    break;
                default:
                    if (card.remain > 0) Add(letter == CardData.Wild ? data.wildcards : data.regulars, letter, card.remain);
                    break;
            }
        }
        foreach (var pair in GetMagnetMap(cards).Values) AddPair(data, pair);
        return data;

        void Add(Dictionary<string, int> counts, string letter, int uses)
        {
            counts[letter] = counts.GetValueOrDefault(letter) + uses;
            data.cardCount += uses;
        }
    }

    /// <summary>The magnet cards by the name of their pair.</summary>
    public static Dictionary<string, List<BaseCard>> GetMagnetMap(List<BaseCard> cards) =>
        cards.Where(card => card.data.cardType == CardType.Magnet).GroupBy(card => card.data.typeExtra)
            .ToDictionary(pair => pair.Key, pair => pair.ToList());

    /// <summary>0 for a normal level, 1 for a hard and 2 for a very hard one.</summary>
    public static int GetLevelDiff(int level) => level < 31 ? 0 : (level % 10) switch
    {
        5 => 1,
        0 => 2,
        _ => 0,
    };

    /// <summary>The coins for starting a level anew: nothing in the first levels and in those passed before.</summary>
    public static int GetRestartCost(int level, GamePlayType playType)
    {
        var current = SaveDataMgr.S.GetData<LevelsData>().GetCurLevel();
        if (playType == GamePlayType.DailyChallenage || level < current || new ExtraTerms(Count: 0, level, current).IsEarlyLevel) return 0;
        return TableMgr.S.tableCfg.GetDataConfig<GlobalVarConfig>().GetInt("game_restartCost");
    }

    /// <summary>Lets the store ask for a review. Nobody hears what came of it.</summary>
    public static void Rate() => StoreReview.S.Run().Forget();

    private static void AddPair(LettersData data, List<BaseCard> pair)
    {
        if (pair.Count < 2)
        {
            // A partner that is only covered is ordinary play.
            if (pair is [MagnetCard { Partner: null }]) Log.e("磁铁卡数量不够，无法填充 请检查");
            return;
        }
        if (pair.Exists(card => card.cleared)) return;
        var (first, second) = (pair[0].data.word, pair[1].data.word);
        foreach (var letters in new[] { first + second, second + first })
            data.magnets[letters] = data.magnets.GetValueOrDefault(letters) + 1;
        data.cardCount += 2;
    }
}
