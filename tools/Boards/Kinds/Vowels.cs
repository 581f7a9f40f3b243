namespace Cardwise.Boards;

/// <summary>Letters that many words have: those of stacked cards, which are played often.</summary>
static class Vowels
{
    public static string Pick(Random random) => "EEEAAOI"[random.Next(7)].ToString();
}
