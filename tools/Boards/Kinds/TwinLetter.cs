using MainGame;

namespace Cardwise.Boards;

/// <summary>An enchanted card that gives a letter twice to a word that is settled beforehand.</summary>
internal sealed class TwinLetter(string word, string letter) : IStack
{
    public string Word { get; } = word;

    /// <summary>One in the first word that the level names and that has a letter twice.</summary>
    public static TwinLetter? In(Wish wish, WordPool pool)
    {
        foreach (var word in wish.Words.Select(w => pool.Make(w)))
        {
            if (word.Cards.GroupBy(c => c).FirstOrDefault(g => g.Count() == 2) is { } twin)
                return new TwinLetter(word.Text, twin.Key);
        }

        return null;
    }

    public bool Plan(StackPlan plan, Random random)
    {
        var step = plan.Settled.FindIndex(w => w.Text == Word);
        var card = plan.Course.Steps[step].MinBy(c => Math.Abs(plan.Shape.Spots[c].X) + random.Next(60));
        plan.Needs[step].Copies.Add((letter, card));
        plan.Needs[step].Own.Add((letter, card));
        plan.Cards.Add((card, CardType.Enchanted, "2", letter));
        return true;
    }
}
