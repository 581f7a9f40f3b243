using System.Numerics;
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>
/// The extra pile on the screen: the face-down stock fans out to the right, the face-up waste lies at the right end. Every
/// card slides to its place whenever the stacks change.
/// </summary>
public sealed class PileView : MyBehaviour
{
    private const float Overlap = GlobalVar.Width / 8;
    private const float Margin = GlobalVar.Width * 0.6f;
    private const int FannedCards = 10;
    private const int SeenWaste = 2;
    private const float SlideSeconds = 0.25f;

    [Bound] private readonly Node drawn = null!, stock = null!, bg = null!;

    /// <summary>The parent of the pile's cards.</summary>
    public Node Bg => bg;

    /// <summary>Where new cards appear: over the middle of the pile.</summary>
    public Vector2 DealCardPos { get; } = new(0, 200);

    /// <summary>Shows or hides the pile with its cards. The buttons on it know for themselves when they are of use.</summary>
    public void Visable(bool display) => drawn.Active = stock.Active = bg.Active = display;

    /// <summary>Shows the pile where there was none.</summary>
    public void PopIn()
    {
        var size = Node.Scale;
        Visable(true);
        VibrateHelper.VibrateTest(3);
        Node.Scale = Vector2.Zero;
        Node.ScaleTo(1.5f * size, 0.25f).OnComplete(() =>
        {
            VibrateHelper.VibrateTest(2);
            Node.ScaleTo(size, 0.5f).SetEase(Ease.OutBounce);
        });
    }

    public Vector2 GetLeftPos(int index) => new(-bg.Width / 2 + Margin + Overlap * Math.Min(index, FannedCards), 0);

    public Vector2 GetRightPos(int index) => new(bg.Width / 2 - Margin - Overlap * Math.Max(SeenWaste - index, 0), 0);

    /// <summary>Lets every card go to its place and turn to its side.</summary>
    public void Arrange(VantleExtraGrid pile, Func<BaseCard, CardMono> viewOf, bool animated = true)
    {
        Arrange(pile.leftCardStack, GetLeftPos, 0);
        Arrange(pile.rightCardStack, GetRightPos, pile.leftCardStack.Count);

        void Arrange(List<BaseCard> cards, Func<int, Vector2> getPlace, int below)
        {
            for (var i = 0; i < cards.Count; i++)
            {
                var view = viewOf(cards[i]);
                view.Order = below + i;
                // Only the uppermost of those that lie exactly on one another are drawn, or their shadows would add up.
                view.IsBuried = i + 2 < cards.Count && getPlace(i) == getPlace(i + 2);
                var isTurning = view.IsShown != cards[i].FaceUp;
                if (view.Node.Parent == bg) view.Node.MoveToFront();
                Move(view, getPlace(i), animated);
                if (isTurning) view.Sync(animated);
            }
        }
    }

    protected override void OnCreate() => PageBinding.Bind(this);

    private static void Move(CardMono view, Vector2 place, bool animated)
    {
        if (view.Home == place) return;
        view.Home = place;
        if (view.GameSortingOrder.IsTop) return;
        if (animated)
        {
            view.MoveLocal(place, SlideSeconds, isInReach: true);
            return;
        }
        view.Node.KillTweens(complete: true);
        view.Node.LocalPosition = place;
    }
}
