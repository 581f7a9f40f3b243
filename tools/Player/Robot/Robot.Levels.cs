using Cardwise.Host;
using TableDataConfig;
using ZendaFramework;

namespace MainGame.Playing;

/// <remarks>Playing a level.</remarks>
public sealed partial class Robot
{
    private const int MostDeals = 8;

    private static readonly Route[] ToGift = [new(typeof(GamePanel), "/+AdMagicBtn")];

    /// <summary>The list of lost words lies over the pile.</summary>
    private static readonly Route[] ToCards = [new(typeof(GamePanel), "/+CloseLostWordBtn")];

    private static readonly Route[] ToNewDeal =
    [
        new(typeof(GamePanel), "/+RestartBtn"), new(typeof(RestartPanel), "/PayBtn"), new(typeof(RestartPanel), "/AdsBtn"),
        new(typeof(RestartScoutPanel), "/RestartBtn"),
    ];

    private readonly Random random = new(1);

    /// <summary>Raised when the robot begins to play a deal, also one after a restart.</summary>
    public event Action<LevelRun>? Began;

    /// <summary>Goes to the player's current level, unless another one is open, and wins it.</summary>
    /// <inheritdoc cref="PlayLevel"/>
    public LevelRun WinLevel(bool threeStars = false)
    {
        GoToLevel();
        return PlayLevel(threeStars);
    }

    /// <summary>
    /// Clears the level or daily challenge that is open or opening, and stops at the last word, before the celebration. It uses no
    /// booster but a lesson's; a board that it cannot clear it begins anew.
    /// </summary>
    /// <param name="threeStars">It begins anew rather than win fewer.</param>
    /// <param name="solution">The words to play, as the board designer writes them. Those of the levels and days it knows.</param>
    /// <returns>The run that was won.</returns>
    public LevelRun PlayLevel(bool threeStars = false, IReadOnlyList<string>? solution = null)
    {
        for (var deals = 1; ; deals++)
        {
            GoOnUntil("an open level", () => CanPlay);
            var run = Play?.Run!;
            if (!isInterrupted()) PlayRun(run, new Planner(run, solution, threeStars && !run.IsDailyChallenge ? run.scoreSum : 0, random));
            if (isInterrupted()) return run;
            if (run.Board.IsWon)
            {
                if (!threeStars || run.IsDailyChallenge || LevelStars.Count(run.level, run.score, run.scoreSum) == LevelStars.All) return run;
                throw Failure($"Level {run.level} was won with {run.score} of the {run.scoreSum} points for three stars");
            }
            if (deals == MostDeals) throw Failure($"Level {run.level} was not won in {MostDeals} deals");
        }
    }

    /// <summary>Plays any word of the open level without thinking ahead, or draws a letter; false when it gets to neither.</summary>
    public bool TryPlayWord()
    {
        if (!IsInLevel) return false;
        var run = Play!.Run;
        var board = new BoardCopy(run).Board;
        board.Grid.UnselectAll();
        var word = WordFinder.Find(board, WordTree.Of(run), random);
        lastTap = Now;
        var before = (run.Progress.submitWordList.Count, run.Board.Extra.leftCardStack.Count);
        for (var end = Now + 2 * Patience; Now < end && Play?.Run == run && !run.IsOver; Step())
        {
            if (!CanPlay || FindNextTap(run, word) is not { } next || !IsReady(next) || Screens.Reach(next) is not { } place) continue;
            host.Tap(place);
            lastTap = Now;
            if ((run.Progress.submitWordList.Count, run.Board.Extra.leftCardStack.Count) != before) return true;
        }
        return false;
    }

    private void PlayRun(LevelRun run, Planner planner)
    {
        Began?.Invoke(run);
        var (words, end, isStuck) = (-1, 0f, false);
        for (; !run.IsOver && !isInterrupted(); Step())
        {
            if (words != run.Progress.submitWordList.Count)
            {
                (words, end, isStuck) = (run.Progress.submitWordList.Count, Now + LongestWay, false);
                waysOut.Forget();
            }
            if (Now > end || Play?.Run != run) throw Failure($"Level {run.level} does not go on after {words} words");
            if (TryAnswer(RoutesInLevel(isStuck)) || Now - lastTap < SecondsAfterTap || !Play.CanTouch()) continue;
            if (isStuck && Now - lastTap < Patience) continue;
            var next = FindNextTap(run, planner.FindNext());
            isStuck = next == null;
            if (next == null || !IsReady(next) || Screens.Reach(next) is not { } place) continue;
            host.Tap(place);
            // The next card can be taken at once.
            lastTap = Now - SecondsAfterTap;
            if (run.IsOver) return;
        }
    }

    private static Route[] RoutesInLevel(bool isStuck)
    {
        // The first magic wand is free, and the board stays dim until it is taken.
        if (Play!.Node.FindBelow("+AdMask", activeOnly: true) != null) return ToGift;
        if (!isStuck) return ToCards;
        var cost = TableMgr.S.tableCfg.GetDataConfig<GlobalVarConfig>().GetInt("game_restartCost");
        var canPay = PlayerArchitecture.S.GetModel<ItemModel>().ItemEnough(ItemId.Coin, cost);
        return [.. ToCards, .. ToNewDeal, new(typeof(RestartGamePanel), canPay ? "/ReStartBtn" : "/ReStartWildBtn")];
    }

    /// <summary>A card, or the button that submits the word; null when only a new deal can help.</summary>
    private static Node? FindNextTap(LevelRun run, int[]? word)
    {
        var tray = BoardCopy.PlacesInTray(run.Board);
        if (word != null && tray.SequenceEqual(word)) return Play!.Submit.Node;
        var card = tray.Length > 0 && word?.Take(tray.Length).SequenceEqual(tray) != true ? run.Board.Grid.selectCards[0]
            : word != null ? BoardCopy.CardAt(run.Board, word[tray.Length])
            : run.Board.Extra.leftCardStack.LastOrDefault();
        return card == null ? null : Play!.Board.FindMono(card)?.Node;
    }

    private static bool IsReady(Node part) => part.Get<CardMono>()?.IsCanClick ?? Play!.Run.Submits.IsOpen;
}
