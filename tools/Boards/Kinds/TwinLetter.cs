using MainGame;

namespace Cardwise.Boards;

/// <summary>An enchanted card that gives a letter twice to a word that is settled beforehand.</summary>
sealed class TwinLetter(int step, string letter) : IStack
{
    public int Step { get; } = step;

    /// <summary>One in the first of the words that has a letter twice.</summary>
    public static TwinLetter? In(IEnumerable<Word> words) =>
        words.Index().Select(w => (w.Index, Twin: w.Item.Cards.GroupBy(c => c).FirstOrDefault(g => g.Count() == 2)))
            .Where(w => w.Twin != null).Select(w => new TwinLetter(w.Index, w.Twin!.Key)).FirstOrDefault();

    public bool Plan(StackPlan plan, Random random)
    {
        var card = plan.Course.Steps[Step].MinBy(c => Math.Abs(plan.Shape.Spots[c].X) + random.Next(60));
        plan.Needs[Step].Copies.Add((letter, card));
        plan.Needs[Step].Own.Add((letter, card));
        plan.Cards.Add((card, CardType.Enchanted, "2", letter));
        return true;
    }
}
