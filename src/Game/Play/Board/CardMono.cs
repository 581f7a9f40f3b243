using System.Numerics;
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>
/// One card on the screen. It follows its card of the rules by itself: whenever something about that changes, <see cref="Sync"/>
/// brings the picture up to date, with a flip when the side changed. While an effect runs the old look is held.
/// </summary>
/// <remarks>The node moves; the face inside it flips, shakes and turns, so that the two never disturb each other.</remarks>
public sealed partial class CardMono : MyBehaviour
{
    private const float FlipSeconds = 0.1f;

    private LetterCard picture = null!;
    private Node face = null!;
    private Tween? flip;
    private bool isMoving;
    private int holds;
    private bool isMarked;

    public BaseCard card { get; private set; } = null!;

    public CardButton btn { get; private set; } = null!;

    public GameSortingOrder GameSortingOrder { get; private set; } = null!;

    /// <summary>False while the card is on its way, and in nobody's, and while it opens or its reel turns.</summary>
    public bool IsCanClick => !isMoving && (holds == 0 || !IsShown);

    /// <summary>The card lies face up on the screen.</summary>
    public bool IsShown { get; private set; }

    /// <summary>Where the card belongs, as seen from <see cref="GameSortingOrder.OriginParent"/>.</summary>
    public Vector2 Home { get; set; }

    /// <summary>The place among the cards around it, from the bottom.</summary>
    public int Order { get; set; }

    /// <summary>Others lie exactly on the card, so it need not be drawn.</summary>
    public bool IsBuried { set => face.Active = !value; }

    /// <summary>New players do not see points yet.</summary>
    public static bool ShowsScore { get; set; } = true;

    /// <summary>The lesson about points is still to come.</summary>
    public static bool HasLargeScore { get; set; }

    /// <summary>A frame of light says that this is the card to take.</summary>
    public bool IsMarked
    {
        get => isMarked;
        set
        {
            isMarked = value;
            Sync(animated: false);
        }
    }

    /// <summary>Makes the view of a card, face down, at a place seen from its parent.</summary>
    public static CardMono Create(BaseCard card, Node parent, Vector2 position)
    {
        var node = new Node($"{card.data.word}-{card.UID}") { Size = new(GlobalVar.Width, GlobalVar.Height), Tag = "Card" };
        var trail = new Node("Trail", node) { Active = false };
        var face = new Node("Face", node);
        face.Fill();
        var view = new CardMono { card = card, face = face, picture = face.Add<LetterCard>(), Home = position };
        (view.Trail, view.Special, view.Effect) = (trail, new Node("Special", face), new Node("Effect", face));
        view.btn = node.Add<CardButton>();
        view.GameSortingOrder = node.Add(new GameSortingOrder { OriginParent = parent });
        node.Add(view);
        view.Apply();
        node.SetParent(parent, keepPlace: false);
        node.LocalPosition = position;
        return view;
    }

    /// <summary>The tap; it replaces the one before.</summary>
    public void AddPointerDownListener(Action action) => btn.AddPointerDownListener(action);

    /// <summary>Adds to what a whole click does, from press to release.</summary>
    public void AllListeners(Action action) => btn.AddClickListener(action);

    /// <summary>As if the player had tapped the card.</summary>
    public void Click() => btn.Invoke();

    /// <summary>Lifts the card above everything up to a drawing order, as lessons and the hammer do.</summary>
    /// <param name="click">Off: it is only seen there.</param>
    public void TryAddCanvas(int order, bool click = true) => GameHelper.TryAddCanvas(Node, order, click);

    public void TryRemoveCanvasAndGrap() => GameHelper.TryRemoveCanvasAndGrap(Node);

    /// <summary>Shows the card as it is now.</summary>
    public void Sync(bool animated = true)
    {
        if (holds > 0 || flip is { IsActive: true }) return;
        if (IsShown == card.FaceUp || !animated) Apply();
        else Flip();
    }

    /// <summary>Shows the face of a card that still lies face down, until <see cref="Sync"/>.</summary>
    public void Show()
    {
        IsBuried = false;
        picture.Look = CardLooks.Of(card, faceUp: true, ShowsScore);
    }

    /// <summary>Keeps the present look until <see cref="Release"/>, whatever happens to the card. An open one hears no tap meanwhile.</summary>
    public void Hold() => holds++;

    public void Release(bool animated = true)
    {
        holds = Math.Max(0, holds - 1);
        Sync(animated);
    }

    /// <summary>The card has become one of another kind.</summary>
    public void Become(BaseCard other)
    {
        card = other;
        Sync(animated: false);
        Pulse();
    }

    /// <summary>Turns the card face down until <see cref="Release"/>. It has no shadow, since many may lie on one another.</summary>
    public void Hide()
    {
        EndReel();
        Hold();
        face.KillTweens(complete: true);
        (face.Scale, face.Rotation) = (Vector2.One, 0);
        IsShown = false;
        picture.Look = CardLooks.Of(card, faceUp: false) with { IsFlat = true };
        RefreshSlots();
    }

    /// <summary>Makes the view a blank card that belongs nowhere, for another use.</summary>
    public void Recycle()
    {
        Node.KillTweens();
        EndReel();
        face.KillTweens(complete: true);
        SetMoving(false);
        btn.RemoveAllListeners();
        TryRemoveCanvasAndGrap();
        RemoveSpecialItem();
        (dress, holds, isMarked, IsShown) = (CardDress.None, 0, false, true);
        GameSortingOrder.OriginParent = null;
        picture.Look = CardLook.Plain("", null);
    }

    private void SetMoving(bool moves)
    {
        isMoving = moves;
        picture.TakesTaps = !moves;
        if (!moves) HideTrail();
    }

    private void Flip()
    {
        face.KillTweens(complete: true);
        flip = face.ScaleXTo(0, FlipSeconds).OnComplete(Apply);
        face.ScaleXTo(1, FlipSeconds).SetDelay(FlipSeconds);
    }

    private void Apply()
    {
        IsShown = card.FaceUp;
        picture.Look = CardLooks.Of(card, IsShown, ShowsScore, isPaired: Heart != HeartState.Broken) with { IsMarked = isMarked, HasLargeScore = HasLargeScore };
        RefreshSlots();
    }
}
