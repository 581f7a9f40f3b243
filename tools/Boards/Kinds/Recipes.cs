using MainGame;

namespace Cardwise.Boards;

/// <summary>
/// Chooses the special cards of a board: those its goal needs, the one its level teaches, and later a growing mix of those
/// that the player has met, the newest most often.
/// </summary>
internal sealed class Recipes(WordPool pool)
{
    private static readonly (CardType Kind, int Level)[] Lessons =
    [
        (CardType.Lock, 18), (CardType.Enchanted, 31), (CardType.Multiplier, 44), (CardType.Slot, 51), (CardType.Seal, 71),
        (CardType.Magnet, 91), (CardType.Golden, 111), (CardType.Mirror, 136), (CardType.Head, 161), (CardType.Shutter, 186),
        (CardType.Sorcery, 211), (CardType.Heart, 236), (CardType.Gloves, 261), (CardType.Silver, 286),
    ];

    /// <summary>
    /// Only English boards hold the kinds taught after this one. The Spanish and Portuguese levels that would teach them are dealt on
    /// boards which the player has met dozens of levels before, where nobody would explain such a card.
    /// </summary>
    private const int LastSharedLesson = 91;
    private const double PracticeLevels = 30;

    /// <summary>A golden card gives its letter without end, which gets a player out of many a dead end.</summary>
    private const double GoldenWeight = 5;

    public Recipe For(Wish wish, Random random)
    {
        if (Lesson.For(wish, pool).SpareLock)
            return new Recipe([], 0, [new SpareLock()], false, 0);
        var last = wish.Language == "EN" ? int.MaxValue : LastSharedLesson;
        var known = Lessons.Where(l => l.Level <= Math.Min(wish.FirstLevel, last)).ToList();
        var kinds = Lessons.Where(l => l.Level == wish.FirstLevel && known.Contains(l)).Select(l => l.Kind).ToList();
        for (var mixed = MixedKinds(wish, known.Count, random); mixed > 0; mixed--)
        {
            var left = random.NextDouble() * known.Sum(Weight);
            kinds.Add(known.Find(k => (left -= Weight(k)) < 0).Kind);
        }

        return Cook(wish, [.. kinds.Distinct()], known.Exists(k => k.Kind == CardType.Multiplier), random);

        // A kind is practised for some levels after its lesson, then comes up like any other. Ordinary levels favour the one that helps.
        double Weight((CardType Kind, int Level) lesson) =>
            (wish.Grade == 0 && lesson.Kind == CardType.Golden ? GoldenWeight : 1) * (1 + 4 * Math.Max(0, 1 - (wish.FirstLevel - lesson.Level) / PracticeLevels));
    }

    private static int MixedKinds(Wish wish, int known, Random random)
    {
        if (known == 0 || Lessons.Any(l => l.Level == wish.FirstLevel))
            return 0;
        var most = Math.Min(known, wish.Grade + (wish.FirstLevel < 100 ? 1 : 2));
        return random.Next(wish.Grade, most + 1);
    }

    /// <summary>The recipe for these kinds and for those that the goals need.</summary>
    /// <param name="multipliers">More of them may help the board to its score.</param>
    public Recipe Cook(Wish wish, List<CardType> kinds, bool multipliers, Random random)
    {
        var stacks = new List<IStack>();
        var decorations = new List<IDecoration>();
        var charms = AddPrecious(wish, kinds, stacks);
        for (var i = wish.Find(GoalKind.HeadWords)?.Count ?? 0; i > 0; i--)
            decorations.Add(new Head(wish.Find(GoalKind.HeadWords)!.Length));
        foreach (var kind in kinds)
        {
            switch (kind)
            {
                case CardType.Lock: Repeat(random.Next(1, 3), new LockAndKey()); break;
                case CardType.Multiplier: Repeat(1, new Multiplier(wish.Grade == 2 ? 3 : 2)); break;
                case CardType.Slot: Repeat(random.Next(1, 3), new Slot(pool)); break;
                case CardType.Seal: Repeat(random.Next(1, 4), new Seal()); break;
                case CardType.Magnet: Repeat(1, new MagnetPair()); break;
                case CardType.Mirror: Repeat(1, new Mirror()); break;
                case CardType.Head when decorations is not [Head, ..]: Repeat(random.Next(1, 3), new Head(Course.MinCards)); break;
                case CardType.Shutter: Repeat(random.Next(2, 4), new Shutter()); break;
                case CardType.Heart: Repeat(1, new HeartPair()); break;
                case CardType.Enchanted: stacks.Add((IStack?)TwinLetter.In(wish, pool) ?? new Enchanted(random.Next(2, 4))); break;
                case CardType.Sorcery: stacks.Add(new Sorcery(random.Next(2, 4))); break;
            }
        }

        var gloves = kinds.Contains(CardType.Gloves);
        if (gloves)
            decorations.Insert(0, new Gloves());
        return new Recipe(stacks, charms, decorations, gloves, multipliers ? (wish.Grade == 2 ? 3 : 2) : 0);

        void Repeat(int times, IDecoration decoration) => decorations.AddRange(Enumerable.Repeat(decoration, times));
    }

    /// <summary>Golden and silver cards: as many as the goals need, else one.</summary>
    private static int AddPrecious(Wish wish, List<CardType> kinds, List<IStack> stacks)
    {
        var charms = 0;
        Add(CardType.Golden, wish.Find(GoalKind.UseGolden), wish.Find(GoalKind.WordGolden));
        Add(CardType.Silver, wish.Find(GoalKind.UseSilver), wish.Find(GoalKind.WordSilver));
        return charms;

        void Add(CardType kind, Goal? uses, Goal? inWord)
        {
            if (uses == null && inWord == null && !kinds.Contains(kind))
                return;
            var cards = Math.Clamp(Math.Max(inWord?.Count ?? 1, (uses?.Count ?? 0) / 3), 1, kind == CardType.Golden ? 2 : 3);
            charms += cards;
            stacks.Add(new Precious(kind, cards, Math.Max(uses?.Count ?? 0, 2), inWord?.Count ?? 1));
        }
    }
}
