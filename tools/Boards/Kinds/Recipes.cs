using MainGame;
using TableDataConfig;

namespace Cardwise.Boards;

/// <summary>
/// Chooses the special cards of a board: those its goal needs, the one its level teaches, and later a growing mix of those
/// that the player has met, the newest most often.
/// </summary>
internal sealed class Recipes(WordPool pool)
{
    /// <summary>The levels that bring in the kinds, in the order of play. A key comes with its lock.</summary>
    private static readonly (CardType Kind, int Level)[] Lessons =
    [
        .. from lesson in new GuideConfig().GetSpecialGuideDic()
           orderby lesson.Value
           from kind in CardLessons.Get(lesson.Key).Kinds
           where kind != CardType.Key
           select (kind, lesson.Value),
    ];

    private const double PracticeLevels = 30;

    /// <summary>How many letters of the solution golden or silver cards give at least.</summary>
    private const int GoldenUses = 6;
    private const int SilverUses = 2;

    /// <summary>So far apart in their list are the letters of two boards whose names follow each other.</summary>
    private const int Spread = 5;

    /// <summary>
    /// Golden cards give their letters without end, which gets players out of many a dead end. So they come along with two boards of
    /// three, whatever else is on them.
    /// </summary>
    private const double GoldenShare = 2 / 3.0;

    /// <summary>Where a level wants so little, a multiplier would bring it with one word.</summary>
    private const int SmallestTarget = 150;

    /// <summary>From here on no board is without any other special card.</summary>
    private const int FirstFullLevel = 100;

    public Recipe For(Wish wish, Random random)
    {
        if (Lesson.For(wish, pool).SpareLock)
            return new Recipe([], 0, [new SpareLock()], false, 0);
        var known = Lessons.Where(l => l.Level <= wish.FirstLevel).ToList();
        var kinds = known.Where(l => l.Level == wish.FirstLevel).Select(l => l.Kind).ToList();
        if (known.RemoveAll(l => l.Kind == CardType.Golden) > 0 && random.NextDouble() < GoldenShare)
            kinds.Add(CardType.Golden);
        for (var mixed = MixedKinds(wish, known.Count, random); mixed > 0; mixed--)
        {
            var left = random.NextDouble() * known.Sum(Weight);
            kinds.Add(known.Find(k => (left -= Weight(k)) < 0).Kind);
        }

        return Cook(wish, [.. kinds.Distinct()], known.Exists(k => k.Kind == CardType.Multiplier), random);

        // A kind is practised for some levels after its lesson, then comes up like any other.
        double Weight((CardType Kind, int Level) lesson) => 1 + 4 * Math.Max(0, 1 - (wish.FirstLevel - lesson.Level) / PracticeLevels);
    }

    /// <summary>Whether cards that lie free have to be open from the start: for a lesson, or for a goal.</summary>
    public static bool NeedsRoom(Wish wish) => wish.Words.Length > 0 || Lessons.Any(lesson => lesson.Level == wish.FirstLevel)
        || wish.Goals.Any(goal => goal.Kind is GoalKind.UseGolden or GoalKind.WordGolden or GoalKind.UseSilver or GoalKind.WordSilver);

    private static int MixedKinds(Wish wish, int known, Random random)
    {
        if (known == 0 || Lessons.Any(l => l.Level == wish.FirstLevel))
            return 0;
        var isFull = wish.FirstLevel >= FirstFullLevel;
        return random.Next(Math.Max(wish.Grade, isFull ? 1 : 0), Math.Min(known, wish.Grade + (isFull ? 2 : 1)) + 1);
    }

    /// <summary>The recipe for these kinds and for those that the goals need.</summary>
    /// <param name="multipliers">More of them may help the board to its score.</param>
    public Recipe Cook(Wish wish, List<CardType> kinds, bool multipliers, Random random)
    {
        var stacks = new List<IStack>();
        var decorations = new List<IDecoration>();
        var charms = AddPrecious(wish, kinds, stacks, random);
        for (var i = wish.Find(GoalKind.HeadWords)?.Count ?? 0; i > 0; i--)
            decorations.Add(new Head(wish.Find(GoalKind.HeadWords)!.Length));
        foreach (var kind in kinds)
        {
            switch (kind)
            {
                case CardType.Lock: Repeat(random.Next(1, 3), new LockAndKey()); break;
                case CardType.Multiplier: Repeat(1, new Multiplier(FactorOf(wish), wish.Grade > 0)); break;
                case CardType.Slot: Repeat(random.Next(1, 3), new Slot(pool)); break;
                case CardType.Seal: Repeat(random.Next(1, 4), new Seal()); break;
                case CardType.Magnet: Repeat(1, new MagnetPair()); break;
                case CardType.Mirror: Repeat(1, new Mirror()); break;
                case CardType.Head when decorations is [Head, ..]: break;
                case CardType.Head: Repeat(random.Next(1, 3), new Head(Course.MinCards)); break;
                case CardType.Shutter: Repeat(random.Next(2, 4), new Shutter()); break;
                case CardType.Heart: Repeat(1, new HeartPair()); break;
                case CardType.Enchanted: stacks.Add(new Enchanted(random.Next(2, 4))); break;
                case CardType.Sorcery: stacks.Add(new Sorcery(random.Next(2, 4))); break;
                case CardType.Golden or CardType.Silver or CardType.Gloves: break;
                default: throw new NotSupportedException($"There is no recipe for {kind} cards.");
            }
        }

        var gloves = kinds.Contains(CardType.Gloves);
        if (gloves)
            decorations.Insert(0, new Gloves());
        return new Recipe(stacks, charms, decorations, gloves, multipliers && wish.Target >= SmallestTarget ? FactorOf(wish) : 0);

        void Repeat(int times, IDecoration decoration) => decorations.AddRange(Enumerable.Repeat(decoration, times));
    }

    private static int FactorOf(Wish wish) => wish.Grade == 2 ? 3 : 2;

    /// <summary>
    /// Golden and silver cards: as many as the goals need, and one or two golden ones on ordinary levels. Two make a level so much easier
    /// that hard ones have no second.
    /// </summary>
    private static int AddPrecious(Wish wish, List<CardType> kinds, List<IStack> stacks, Random random)
    {
        var precious = new List<Precious>();
        Add(CardType.Golden, GoldenUses, wish.Find(GoalKind.UseGolden), wish.Find(GoalKind.WordGolden));
        Add(CardType.Silver, SilverUses, wish.Find(GoalKind.UseSilver), wish.Find(GoalKind.WordSilver));
        stacks.AddRange(precious.OrderByDescending(p => p.UsesInOneWord));
        return precious.Sum(p => p.Cards);

        void Add(CardType kind, int leastUses, Goal? uses, Goal? inWord)
        {
            if (uses == null && inWord == null && !kinds.Contains(kind))
                return;
            var most = inWord?.Count ?? 1;
            var cards = kind switch
            {
                CardType.Silver => Math.Clamp(Math.Max(most, (uses?.Count ?? 0) / 3), 1, 3),
                _ => random.Next((most + 1) / 2, 3),
            };
            // Where one word needs several copies, only the commonest letters will do.
            precious.Add(new Precious(kind, cards, Math.Max(uses?.Count ?? 0, leastUses), most, most > 2 ? 0 : Spread * wish.Name.Sum(letter => letter)));
        }
    }
}
