using MainGame;

namespace Cardwise.Boards;

/// <summary>What the lessons of single levels need of their boards.</summary>
/// <param name="Top">The letters of the top layer, which the lesson leads the player through; none for most levels.</param>
/// <param name="FirstWord">The first word of the solution: it may add letters that lie open below.</param>
/// <param name="PileLetters">What the extra pile gives first.</param>
/// <param name="SpareLock">The hammer breaks a lock that no word needs.</param>
internal sealed record Lesson(string[] Top, Word? FirstWord, string[] PileLetters, bool SpareLock)
{
    /// <summary>No level before it has a pile.</summary>
    public const int ExtraPile = 5;

    private const int Score = 3;
    private const int WildCard = 11;
    private const int Hammer = 21;

    public static Lesson None { get; } = new([], null, [], false);

    public static Lesson For(Wish wish, WordPool pool)
    {
        if (wish.Words.Length == 0)
            return None;
        var word = pool.Make(wish.Words[0]);
        return wish.FirstLevel switch
        {
            ExtraPile => None with { Top = word.Cards[..^1], FirstWord = word, PileLetters = word.Cards[^1..] },
            WildCard => None with { Top = word.Cards, FirstWord = Complete(word, pool) },
            Hammer => None with { SpareLock = true },
            _ => None,
        };
    }

    /// <summary>Plays the word that the lesson about the pile leads to: the top layer has its letters but the last, which the pile gives.</summary>
    public static void FollowToPile(LevelBoard level)
    {
        foreach (var card in level.Grid.GetTopLayerItems().OrderBy(card => card.data.posX).Append(level.Extra.rightCardStack[^1]))
            level.Tap(card);
        level.Submit(_ => true);
    }

    /// <summary>Whether the game shows the player the words of the level's row.</summary>
    public static bool NeedsWords(int level) => level is <= ExtraPile or WildCard or Hammer;

    /// <summary>How many cards the top layer has to have, or null where that is free.</summary>
    public static int? LettersOnTop(Wish wish) => wish.FirstLevel switch
    {
        _ when wish.Words.Length == 0 => null,
        Score or WildCard => wish.Words[0].Length,
        ExtraPile => wish.Words[0].Length - 1,
        _ => null,
    };

    /// <summary>The best known word that has all these letters and one or two more.</summary>
    private static Word Complete(Word part, WordPool pool) => pool.All.First(w =>
        w.Length > part.Length && w.Length <= part.Length + 2 && part.Cards.Distinct().All(c => w.Count(c) >= part.Count(c)));
}
