using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>
/// A lesson that leads the player through words of the level, card by card: only the card that comes next can be taken. Who taps
/// beside it sees it shake.
/// </summary>
public abstract class WordGuide : PlayGuide
{
    private const float HintSeconds = 1.5f;

    private readonly Dictionary<int, List<string>> words = [];
    private BaseCard? next;
    private float lastHint;

    /// <summary>How many cards the tray had when the next one was chosen; null in a step that leads to none.</summary>
    private int? ledFrom;

    protected override bool HasSubject => GetWord(0).Count > 0;

    /// <summary>The card to take next lies in the extra pile.</summary>
    protected bool IsPileNext => next is { isExtra: true };

    /// <summary>The letters that a word takes, as they stand on the cards; none when the level has no such word.</summary>
    protected List<string> GetWord(int index)
    {
        if (words.TryGetValue(index, out var known)) return known;
        var word = Run.config.words?.ElementAtOrDefault(index) is { } given and not "NONE" ? this.GetModel<WordMapModel>().ResetWord(given) : "";
        return words[index] = GameHelper.SplitString(word);
    }

    protected override void AddEvent()
    {
        base.AddEvent();
        RegisterEvent(EventID.GuideNeedRefresh, (_, _) => RefreshAll());
        Engine.Current.Pointer.Pressed += OnPressed;
    }

    protected override void RemoveEvent()
    {
        base.RemoveEvent();
        Engine.Current.Pointer.Pressed -= OnPressed;
    }

    /// <summary>A quick player may submit or clear the tray in the very moment in which the lesson opens.</summary>
    protected override void OnFixedStep()
    {
        base.OnFixedStep();
        if (ledFrom is { } cards && cards != Grid.selectCards.Count) RefreshAll();
    }

    /// <summary>
    /// Shows cards above the dim, with the next one of the word to be taken. A board that does not have it cannot be explained, so
    /// the player is left to himself.
    /// </summary>
    /// <param name="spare">Has the letter that none of the cards has.</param>
    protected void Lead(List<string> word, IReadOnlyCollection<BaseCard> cards, BaseCard? spare = null)
    {
        ledFrom = Grid.selectCards.Count;
        OnGiveBack(() => ledFrom = null);
        var letter = word.ElementAtOrDefault(Grid.selectCards.Count);
        List<BaseCard> fitting = [.. cards.Where(card => !card.selected && IsLetter(card, letter))];
        if (fitting.Count == 0 && spare != null && IsLetter(spare, letter)) fitting.Add(spare);
        next = fitting.LastOrDefault();
        foreach (var card in cards.Union(fitting)) Lift(card, takesTaps: fitting.Contains(card));
        if (next != null && Screen.Board.FindMono(next) is { } view) PointOut(view);
        if (next == null && letter != null) CloseSelfPanel();
        else SpeakAbove(cards.Select(Screen.Board.FindMono).OfType<CardMono>().Select(lifted => lifted.Node));
    }

    protected void AskToSubmit()
    {
        LiftTray();
        Lift(Screen.Submit.Node, takesTaps: true);
        PointAt(Screen.Submit.Node);
        SpeakAbove(Screen.Tray.Node);
    }

    /// <summary>The tray holds the word. Should the dictionary lack it, the lesson cannot go on.</summary>
    protected bool IsSpelled(List<string> word)
    {
        if (Grid.selectCards.Count < word.Count) return false;
        if (Screen.SelectWordIsTrue()) return true;
        CloseSelfPanel();
        return false;
    }

    /// <summary>The last word has left the tray.</summary>
    protected bool IsSubmitted => Grid.selectCards.Count == 0 && Run.score > 0;

    /// <summary>The pointer went down, wherever that was.</summary>
    protected virtual void OnPressed(Node? hit)
    {
        if (next is not { selected: false } || Engine.Current.Clock.Time - lastHint < HintSeconds) return;
        for (var node = hit; node != null; node = node.Parent)
            if (node.Get<Button>() != null) return;
        lastHint = Engine.Current.Clock.Time;
        Screen.Board.FindMono(next)?.PlayShakeAnim();
    }

    private void PointOut(CardMono view)
    {
        PointAt(view.Node);
        view.IsMarked = true;
        OnGiveBack(() => view.IsMarked = false);
    }

    private bool IsLetter(BaseCard card, string? letter) => this.GetModel<WordMapModel>().ResetLetter(card.data.word) == letter;
}
