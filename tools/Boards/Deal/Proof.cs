using MainGame;

namespace Cardwise.Boards;

/// <summary>Plays the solution of a board on the rules of the game.</summary>
internal static class Proof
{
    /// <summary>Those who have just learned to play should not have to hit on the only word at the deal.</summary>
    private const int WordsToBeginWith = 10;

    /// <returns>What is wrong with the board, or null.</returns>
    public static string? Problem(Board board, Wish wish, WordPool pool)
    {
        if (board.Solution.Count == 0)
            return null;
        var uid = 0L;
        var random = new Random(1);
        var services = new BoardServices(pool.PlayWith(random), () => ++uid, random);
        var level = new LevelBoard(board.ToDeal().Clone(() => ++uid), services);
        var isOpening = OpeningDesigner.IsWished(wish);
        if (wish.IsForBeginners && !isOpening && Lesson.For(wish, pool).FirstWord == null
            && new Hand(level, _ => 0).Find(pool.KnownWords).Count < WordsToBeginWith)
            return "hardly a word to begin with";
        var played = new PlayedWords();
        if (Replay.Play(level, board.SolutionWords(), word => pool.IsWord(word) && played.Add(level.Grid)) is { } problem)
            return problem;
        var needed = isOpening ? wish.Target : wish.Score;
        if (!level.IsWon || level.Score < needed)
            return $"{level.Grid.GetRemainCardCount()} cards left, {level.Score} of {needed} points";
        return wish.Goals.FirstOrDefault(g => !played.Meet((int)g.Kind, g.Text, level.Score))?.ToString();
    }
}
