using System.Numerics;
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>
/// Shows the cards of one run of a level and moves them as the rules report. The rules are always ahead: what is seen only
/// catches up, so that the next tap never has to wait for it.
/// </summary>
public sealed partial class BoardView : IBoardView
{
    private static readonly Vector2 DealingCardsPos = new(0, -560);

    private readonly LevelBoard level;
    private readonly BoardStage stage;
    private readonly Dictionary<BaseCard, CardMono> views = [];
    private readonly List<Action> waiting = [];
    private bool isPaused;

    public BoardView(LevelBoard level, BoardStage stage)
    {
        (this.level, this.stage) = (level, stage);
        Cards = new Node("Cards", stage.Grid) { Size = Vector2.Zero };
        var order = 0;
        foreach (var card in Grid.GetAllItems())
            if (!card.cleared) Create(card, Cards, DealingCardsPos).Order = order++;
        foreach (var card in Grid.selectCards)
            if (!views.ContainsKey(card)) Create(card, card.isExtra ? stage.Pile.Bg : Cards, DealingCardsPos);
        foreach (var card in Pile.leftCardStack.Concat(Pile.rightCardStack)) Create(card, stage.Pile.Bg, stage.Pile.DealCardPos);
        foreach (var view in views.Values) view.Hide();
        Grid.View = this;
    }

    /// <summary>Parent of the board's cards. It lives as long as the run, and so do all waits that belong to it.</summary>
    public Node Cards { get; }

    /// <summary>A card was tapped, or a lesson or booster did it.</summary>
    public event Action<CardMono>? Tapped;

    /// <summary>A card sets off for the tray.</summary>
    public event Action<BaseCard>? Selected;

    public event Action<BaseCard, CardRefusal>? Refused;

    /// <summary>The pile turned or the board got new letters, while the tray is as it was.</summary>
    public event Action? OpenCardsChanged;

    private VantleGrid Grid => level.Grid;

    private VantleExtraGrid Pile => level.Extra;

    /// <summary>The view of a card that is in play.</summary>
    public CardMono GetMono(BaseCard card) => views[card];

    public CardMono? FindMono(BaseCard card) => views.GetValueOrDefault(card);

    /// <summary>Takes everything away. The board can go on without being seen.</summary>
    public void Close()
    {
        if (Grid.View == this) Grid.View = IBoardView.None;
        foreach (var view in views.Values) view.Node.Destroy();
        views.Clear();
        Cards.Destroy();
    }

    /// <summary>Lets the screen stand still, while the rules may go on, until <see cref="Resume"/>.</summary>
    public void Pause() => isPaused = true;

    public void Resume()
    {
        isPaused = false;
        var calls = waiting.ToArray();
        waiting.Clear();
        foreach (var call in calls) call();
        // What the hammer struck no longer lies over the cards below.
        SyncAll();
    }

    /// <summary>Puts all cards where they belong at once, after the screen got another shape.</summary>
    public void Refit()
    {
        for (var slot = 0; slot < Grid.selectCards.Count; slot++)
            FindMono(Grid.selectCards[slot])?.PlaceInTray(stage.Tray.GeIndexPos(slot));
        // After the winning word the pile's cards fly off, though the rules still have them.
        if (Pile.leftCardStack.Concat(Pile.rightCardStack).All(views.ContainsKey)) stage.Pile.Arrange(Pile, GetMono, animated: false);
    }

    private void Show(Action call)
    {
        if (isPaused) waiting.Add(call);
        else call();
    }

    private CardMono Create(BaseCard card, Node parent, Vector2 position)
    {
        var view = CardMono.Create(card, parent, position);
        view.AddPointerDownListener(() => Tapped?.Invoke(view));
        // A card that gives copies stays for the second letter of "OO".
        view.btn.HearsDoubleClicks = !card.isExtra;
        return views[card] = view;
    }

    private void Remove(CardMono view)
    {
        views.Remove(view.card);
        DoRecycle(view);
    }

    /// <summary>The last that is seen of a card.</summary>
    private static void DoRecycle(CardMono view)
    {
        view.Node.Destroy();
        new CardEvent_Recycle(view.card.data).Send();
    }

    private void SyncAll()
    {
        foreach (var view in views.Values) view.Sync();
    }
}
