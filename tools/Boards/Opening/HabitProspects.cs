namespace Cardwise.Boards;

/// <summary>What the players of one habit choose from some letters is found out once, as many boards have the same ones.</summary>
internal sealed class HabitProspects(WordPool pool, Habit habit) : Prospects(pool)
{
    /// <summary>So often a player is asked which word he takes.</summary>
    private const int Questions = 200;

    private readonly Vocabulary vocabulary = habit.WordsOf(pool);
    private readonly Dictionary<LetterCount, (byte[] Word, double Share)[]> choices = [];

    public override string Name => habit.Name;

    protected override List<(int Cards, double Share)> Plays(int left, LetterCount hand, uint kinds)
    {
        if (!choices.TryGetValue(hand, out var chosen))
            choices[hand] = chosen = Ask(vocabulary.Find(hand, kinds, 0));
        return [.. chosen.Select(choice => (choice.Word.CountBy(letter => letter).Sum(letter => Take(letter.Key, letter.Value, left)), choice.Share))];
    }

    private (byte[], double)[] Ask(List<int> words)
    {
        var random = new Random(1);
        return words.Count == 0 ? [] : [.. Enumerable.Range(0, Questions)
            .Select(_ => habit.Prefer([.. words], vocabulary, true, random).Take(habit.Compares).MaxBy(word => vocabulary.CardsOf(word).Length))
            .CountBy(word => word).Select(word => (vocabulary.CardsOf(word.Key), word.Value / (double)Questions))];
    }

    /// <summary>Those first that most others lie under.</summary>
    private int Take(byte letter, int count, int left) => Enumerable.Range(0, Letters.Length)
        .Where(card => Letters[card] == letter && IsOpen(card, left)).OrderByDescending(card => Depths[card]).Take(count).Sum(card => 1 << card);
}
