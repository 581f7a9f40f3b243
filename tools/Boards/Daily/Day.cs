namespace Cardwise.Boards;

/// <summary>One daily challenge, with the scores that its ranking is measured by. They include the quests.</summary>
/// <param name="Wins">The share of games that the middling player won.</param>
/// <param name="Weak">The lowest score with which that player won.</param>
/// <param name="Middling">Half of the won games earned more.</param>
/// <param name="Best">The highest score that anybody was seen to reach, by the solution too.</param>
internal sealed record Day(Board Board, QuestPlan Quests, double Wins, int Weak, int Middling, int Best)
{
    public List<int> SpecialCards => [.. Board.Cards.Where(card => !card.IsPlain).Select(card => (int)card.Kind).Distinct().Order()];
}
