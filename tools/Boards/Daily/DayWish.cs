using MainGame;
using TableDataConfig;

namespace Cardwise.Boards;

/// <summary>What the board of one day should be like.</summary>
/// <param name="Topic">The day's first quest, when that asks for a topic. A word of it lies open at the deal.</param>
internal sealed record DayWish(Wish Wish, Recipe Recipe, BoardSize Size, Quest? Topic)
{
    public const int FewestCards = 45;
    public const int MostCards = 65;
    public const int MostKinds = 3;

    /// <summary>A day has as many layers and as rare words as this level.</summary>
    private const int LikeLevel = 150;
    private const double PointsOfCard = 7.6;
    private const int DaysOfTopic = 3;
    private const int LongestTopicWord = 6;

    /// <summary>Those that the challenge's card sheet explains. Golden ones come twice as often, as quests ask for them.</summary>
    private static readonly CardType[] Kinds =
    [
        CardType.Lock, CardType.Enchanted, CardType.Slot, CardType.Multiplier, CardType.Shutter, CardType.Seal, CardType.Magnet,
        CardType.Golden, CardType.Golden, CardType.Mirror, CardType.Head, CardType.Sorcery,
    ];

    private static readonly GlobalVarConfig Numbers = new();

    /// <summary>The extra pile that the game gives to a challenge.</summary>
    public static ExtraTerms Pile { get; } =
        new(Numbers.GetInt("dc_initial_orange"), Numbers.GetInt("dc_level_num"), LikeLevel) { IsDailyChallenge = true };

    public static DayWish For(int place, WordPool pool, Random random)
    {
        var kinds = ChooseKinds(random);
        var cards = random.Next(FewestCards + 2, MostCards - 3);
        var target = (int)(PointsOfCard * cards);
        Goal[] goals = kinds.Contains(CardType.Golden)
            ? [Goal.Read((int)GoalKind.UseGolden, "8"), Goal.Read((int)GoalKind.WordGolden, "2")]
            : [];
        var topics = Quest.All.FindAll(quest => quest.Topic.Count > 0);
        var topic = place % DaysOfTopic == DaysOfTopic - 1 ? topics[random.Next(topics.Count)] : null;
        string[] words = topic == null ? [] : [ChooseWord(topic, pool, random)];
        var stage = new Stage("EN", LikeLevel, "", target, Pile.Count);
        var wish = new Wish($"day{place + 1:000}", stage, stage, LevelKind.Ordinary, target, goals, words);
        return new DayWish(wish, new Recipes(pool).Cook(wish, kinds, multipliers: false, random), new BoardSize(cards - 2, cards + 2, 0), topic);
    }

    /// <summary>A lock brings its key, which is a kind of its own.</summary>
    private static List<CardType> ChooseKinds(Random random)
    {
        var kinds = Kinds.OrderBy(_ => random.Next()).Distinct().Take(random.Next(1, MostKinds + 1)).ToList();
        return kinds.Contains(CardType.Lock) ? [.. kinds.OrderBy(kind => kind != CardType.Lock).Take(MostKinds - 1)] : kinds;
    }

    private static string ChooseWord(Quest topic, WordPool pool, Random random)
    {
        var words = pool.All.FindAll(w => topic.Topic.Contains(w.Text) && w.Length >= topic.Number && w.Length <= LongestTopicWord);
        return words[random.Next(words.Count)].Text;
    }
}
