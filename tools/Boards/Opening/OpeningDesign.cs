namespace Cardwise.Boards;

/// <summary>A board for a first level.</summary>
/// <param name="Lost">The shares of players who come to cards without an everyday word, added up.</param>
internal sealed record OpeningDesign(Board Board, double Lost)
{
    /// <summary>How many words of these boards come again.</summary>
    public static int CountRepeats(OpeningDesign[] designs)
    {
        var words = new HashSet<string>();
        return designs.Sum(design => design.Board.Solution.Count(play => !words.Add(play.Word.Text)));
    }
}
