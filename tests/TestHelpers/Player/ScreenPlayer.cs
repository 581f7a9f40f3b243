using Cardwise.Host;
using MainGame.Playing;
using Xunit;
using ZendaFramework;

namespace MainGame.Tests;

/// <summary>
/// A player who knows the solutions of the levels and plays them with taps, as the screen lets him. Whatever asks him to go on,
/// a lesson or a reward, gets its tap first.
/// </summary>
internal sealed class ScreenPlayer(HeadlessHost host)
{
    private const float Patience = 20;

    /// <summary>What only wants to be tapped, by name: the first lesson's greeting, then buttons of lessons and popups.</summary>
    private static readonly string[] GoOn = ["+Guide0", "+GotBtn", "+Guide4Btn", "+Guide2Btn", "+ClaimBtn", "ContinueBtn", "UnlockBookBtn", "FindLostWordsBtn"];

    private readonly Dictionary<BaseCard, BaseCard> replaced = [];
    private BaseCard? spare;

    private static GamePanel? Screen => UIMgr.S.FindPanel<GamePanel>();

    public void Win(int level)
    {
        Begin(level);
        var board = Screen!.Run.Board;
        foreach (var word in new KnownSolution(Screen.Run).Words)
        {
            Spell(word);
            ClearSpare(board);
        }
    }

    /// <summary>From wherever he is: the first levels follow each other, later ones begin on the home screen.</summary>
    public void Begin(int level)
    {
        TapUntil($"level {level}", FindStart, () => Screen is { Run: { IsOver: false } run } && run.level == level && Screen.CanTouch());
        host.Run(0.3f);
        // What a lesson about a booster has left in the tray.
        TapUntil("an empty tray", () => Screen!.Node.FindBelow("+ClearBtn"), () => FindGoOn() == null && Screen!.Run.Board.Grid.selectCards.Count == 0);
    }

    /// <summary>The first card that a lesson points at.</summary>
    public void TakeFirstCard() => TapUntil("the first card", FindAsked, () => Screen!.Run.Board.Grid.selectCards.Count == 1);

    public void GoHome() => TapUntil("the home screen", static () => null, UIMgr.S.IsBackHomePanel);

    /// <summary>Taps again and again, as a player does whose tap was not taken.</summary>
    public void TapUntil(string what, Func<Node?> find, Func<bool> isDone)
    {
        var end = host.Engine.Clock.Time + Patience;
        while (!isDone())
        {
            var node = FindGoOn() ?? find();
            Assert.True(host.Engine.Clock.Time < end, $"{what}: no way on, {node?.PathName ?? "nothing"} takes no taps");
            if (node != null) host.Tap(node);
            host.Run(0.1f);
        }
    }

    /// <summary>Where a lesson points at another card of the same letter, that one is taken, and the other one later in its place.</summary>
    private void Spell(List<BaseCard> word)
    {
        var run = Screen!.Run;
        var tray = run.Board.Grid.selectCards;
        for (var i = 0; i < word.Count; i++)
        {
            var (taken, card) = (i + 1, word[i]);
            while (replaced.TryGetValue(card, out var other)) card = other;
            TapUntil($"{card.data.word} in level {run.level}", () => FindAsked() ?? FindResting(card), () => tray.Count == taken);
            if (tray[i].isExtra != card.isExtra) spare = card;
            else if (tray[i] != card) replaced[tray[i]] = card;
        }
        TapUntil($"submit in level {run.level}", () => Screen.Submit.Node, () => run.IsOver || tray.Count == 0);
    }

    /// <summary>Nobody aims at a card that is still flying.</summary>
    private static Node? FindResting(BaseCard card) => Screen!.Board.FindMono(card) is { IsCanClick: true } view && view.Node.LocalPosition == view.Home ? view.Node : null;

    /// <summary>The card that a lesson points at.</summary>
    private Node? FindAsked() => host.Root.AllBelow<PointingHand>().Select(hand => hand.Target).FirstOrDefault(target => target?.Get<CardMono>() != null);

    /// <summary>A lesson that takes a letter from the pile leaves one on the board. It goes as soon as it lies open, with the pile's help.</summary>
    private void ClearSpare(LevelBoard board)
    {
        if (spare is not { } card || !board.Grid.ItemCanShow(card)) return;
        spare = null;
        var pile = board.Extra;
        List<BaseCard>? word;
        while ((word = FindWord(card, pile.rightCardStack)) == null)
        {
            var open = pile.rightCardStack.Count;
            TapUntil("a new card of the pile", () => FindResting(pile.leftCardStack[^1]), () => pile.rightCardStack.Count > open);
            // It can be taken on its way, but nobody aims at it there.
            host.Run(0.3f);
        }
        Spell(word);
    }

    /// <summary>The pile gives its cards one by one, from the top. The board's card may come anywhere between them.</summary>
    private static List<BaseCard>? FindWord(BaseCard card, List<BaseCard> pile)
    {
        var words = PlayerArchitecture.S.GetModel<WordMapModel>();
        for (var taken = 0; taken <= pile.Count; taken++)
            for (var place = 0; place <= taken; place++)
            {
                List<BaseCard> word = [.. pile.TakeLast(taken).Reverse()];
                word.Insert(place, card);
                if (words.GetTrueWords(string.Concat(word.Select(letter => letter.data.word))).Count > 0) return word;
            }
        return null;
    }

    private static Node? FindStart() =>
        UIMgr.S.FindPanel<SelectLevelPanel>()?.StartBtn.Node ?? (UIMgr.S.IsBackHomePanel() ? UIMgr.S.FindPanel<HomePanel>()?.StartBtn.Node.Find("Btn") : null);

    private Node? FindGoOn() => GoOn.Select(name => host.Root.FindBelow(name, activeOnly: true)).FirstOrDefault(node => node != null)
        ?? UIMgr.S.FindPanel<RatePanel>()?.Node.FindBelow("Close") ?? FindBooster();

    /// <summary>The booster that a lesson points at.</summary>
    private Node? FindBooster() =>
        host.Root.AllBelow<PointingHand>().Select(hand => hand.Target).FirstOrDefault(target => target?.Get<GamePropItemBase>() != null);
}
