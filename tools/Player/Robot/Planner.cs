using ZendaFramework;

namespace MainGame.Playing;

/// <summary>
/// Chooses the words of a run: those of the known solution while it fits, else its own. For these it plays the board to its end
/// in its head, takes some words back and tries others, until it sees a win.
/// </summary>
/// <param name="wantedScore">It would rather have a new deal than win with fewer points.</param>
internal sealed class Planner(LevelRun run, IEnumerable<string>? solution, int wantedScore, Random random)
{
    private const int Tries = 80;

    /// <summary>Every so many tries begin with the first word instead of the last ones.</summary>
    private const int TriesPerBeginning = 10;

    /// <summary>With so few cards left and no win in sight, a new letter is worth more than a word.</summary>
    private const int FewCards = 14;

    /// <summary>Silver breaks and stacks grow, but golden cards spell words for ever.</summary>
    private const int MostWords = 40;

    private readonly KnownSolution known = new(run, solution);
    private Line plan = new([], int.MaxValue, 0);
    private int plannedAtWord;

    private int PlayedWords => run.Progress.submitWordList.Count;

    /// <summary>The places of the next word's cards; null when it takes a new letter or a new deal to go on.</summary>
    public int[]? FindNext()
    {
        if (known.FindPlaces() is { } remembered) return remembered;
        var word = FindOwn();
        var copy = new BoardCopy(run);
        return word != null && copy.TryPlay(word) && copy.Board.IsWon && copy.Board.Score < wantedScore ? null : word;
    }

    private int[]? FindOwn()
    {
        var wantsLetter = run.Board.Grid.GetRemainCardCount() <= FewCards && run.Board.Extra.leftCardStack.Count > 0;
        var word = plan.Words.ElementAtOrDefault(PlayedWords - plannedAtWord);
        if (word != null && (plan.Left == 0 || !wantsLetter) && new BoardCopy(run).TryPlay(word)) return word;
        (plan, plannedAtWord) = (Think(), PlayedWords);
        return plan.Left > 0 && wantsLetter ? null : plan.Words.FirstOrDefault();
    }

    private Line Think()
    {
        var dictionary = WordTree.Of(run);
        var best = PlayOut([], dictionary);
        var latest = best;
        for (var i = 1; i < Tries && best.Words.Count > 0 && (best.Left > 0 || best.Score < wantedScore); i++)
        {
            var isAnew = i % TriesPerBeginning == 0;
            var line = PlayOut(isAnew ? [] : [.. latest.Words.SkipLast(random.Next(2, 6))], dictionary);
            if (isAnew || !latest.IsBetterThan(line)) latest = line;
            if (line.IsBetterThan(best)) best = line;
        }
        return best;
    }

    private Line PlayOut(List<int[]> beginning, WordTree dictionary)
    {
        var copy = new BoardCopy(run);
        // Letters that are drawn on the way may come out otherwise this time.
        List<int[]> words = [.. beginning.TakeWhile(copy.TryPlay)];
        copy.Board.Grid.UnselectAll();
        while (!copy.Board.IsWon && words.Count < MostWords)
        {
            var word = WordFinder.Find(copy.Board, dictionary, random);
            if (word == null || !copy.TryPlay(word)) break;
            words.Add(word);
        }
        return new(words, copy.Board.Grid.GetRemainCardCount(), copy.Board.Score);
    }

    /// <summary>Words one after the other, and the cards and points that they leave.</summary>
    private sealed record Line(List<int[]> Words, int Left, int Score)
    {
        public bool IsBetterThan(Line other) => Left != other.Left ? Left < other.Left : Score > other.Score;
    }
}
