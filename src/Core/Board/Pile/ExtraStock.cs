namespace MainGame;

/// <summary>Makes the face-down cards of the extra pile, with letters of the scores that the level's row allows.</summary>
internal sealed class ExtraStock(VantleGrid grid, int level)
{
    private const int AnyLetters = 10;
    private const int Draws = 20;

    private readonly BoardServices services = grid.Services;

    /// <summary>Puts new cards onto the stock. In a small batch no letter lies on its like.</summary>
    public void Fill(List<BaseCard> stock, int count)
    {
        for (var i = 0; i < count; i++)
        {
            var below = stock.LastOrDefault()?.data.word;
            var letter = DrawLetter(" ");
            for (var draw = 0; draw < Draws && count <= AnyLetters && letter == below; draw++) letter = DrawLetter(below);
            stock.Add(GridHelper.CreateExtraCard(letter, CardType.Normal, "", grid));
        }
    }

    private string DrawLetter(string ignored)
    {
        List<int> scores = services.Tables.ExtraScores.Get(level) is { } row ? [DrawScore(row.scores, row.chance)] : [];
        var letter = services.Words.GetRandomWordByExtraWord(scores, ignored) ?? services.Words.GetRandomWord();
        return services.Words.ResetLetter(letter);
    }

    private int DrawScore(int[] scores, int[] chances)
    {
        var draw = services.Random.Next(chances.Sum());
        var index = 0;
        for (var sum = chances[0]; sum < draw; sum += chances[index]) index++;
        return scores[index];
    }
}
