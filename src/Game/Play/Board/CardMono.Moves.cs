using System.Numerics;
using Cardwise.Host;

namespace MainGame;

/// <remarks>Places are those of the world. A new move takes over from where the card is; what was to happen at the end of the old one does not.</remarks>
public sealed partial class CardMono
{
    public const float MoveSeconds = 0.3f;

    /// <summary>The size of a card in the tray, as a share of that on the board.</summary>
    public static readonly Vector2 TrayScale =
        new Vector2(GlobalVar.Width_Select / GlobalVar.Width, GlobalVar.Height_Select / GlobalVar.Height) * GameHelper.selectTargetSize;

    /// <summary>Tosses the card in an arc to a place of the tray, where it stays above the board.</summary>
    /// <param name="delay">Seconds before it sets off; it takes no taps meanwhile.</param>
    public void SMove(Vector2 to, Action? landed = null, float delay = 0, float height = 220)
    {
        const float half = MoveSeconds / 2;
        BeginMove();
        if (card.GetSelectedType() == SelectedType.Normal)
        {
            Spin(MoveSeconds, Ease.InOutCirc);
            Node.ScaleXTo(0.6f * TrayScale.X, half);
        }
        Node.ScaleTo(1.2f * TrayScale, half).SetDelay(delay + half);
        Node.FollowPath(GetPath(Node.Position, to, height), MoveSeconds).SetDelay(delay).SetEase(Ease.InOutCirc).OnComplete(() =>
        {
            Node.ScaleTo(TrayScale, 0.05f);
            EndMove(landed);
        });
    }

    /// <summary>Moves the card along as the tray closes up or the screen changes. One that was on its way there has landed.</summary>
    public void PlaceInTray(Vector2 place)
    {
        GameSortingOrder.IsTop = true;
        Node.KillTweens(complete: true);
        (Node.Position, Node.Scale) = (place, TrayScale);
        SetMoving(false);
    }

    /// <summary>Takes the card back to where it belongs.</summary>
    public void RMoveLocal(Action? landed = null, float seconds = MoveSeconds)
    {
        var parent = GameSortingOrder.OriginParent!;
        BeginMove();
        Spin(seconds, Ease.Linear);
        Node.ScaleTo(1, seconds);
        Node.MoveTo(parent.ToWorldPoint(Home), seconds).SetEase(Ease.InOutCirc).OnComplete(() =>
        {
            GameSortingOrder.IsTop = false;
            (Node.LocalPosition, Node.Scale) = (Home, Vector2.One);
            SortItem();
            EndMove(landed);
        });
    }

    /// <summary>Slides the card to another place under the same parent.</summary>
    /// <param name="isInReach">It can be taken on its way.</param>
    public void MoveLocal(Vector2 to, float seconds, Action? landed = null, bool isInReach = false)
    {
        Node.KillTweens();
        SetMoving(!isInReach);
        Node.MoveLocalTo(to, seconds).OnComplete(() => EndMove(landed));
    }

    /// <summary>The last way of a card, along a path that ends at its target: it shrinks and leaves a bright trail.</summary>
    public void ClearMove(IReadOnlyList<Vector2> path, float seconds, float scale, Action? landed = null)
    {
        if (Trail.Children.Count == 0) CardTrail.Leaving.AddTo(Trail);
        BeginMove();
        Spin(seconds, Ease.InCubic);
        Node.ScaleTo(scale, seconds).SetEase(Ease.InCubic);
        Node.FollowPath(path, seconds).SetEase(Ease.InOutSine).OnComplete(() => EndMove(landed));
    }

    /// <summary>The last way of a card that stays among the others: straight to a place under its parent.</summary>
    public void ClearMoveLocal(Vector2 to, float seconds, Action? landed = null)
    {
        BeginMove();
        GameSortingOrder.IsTop = false;
        Spin(seconds, Ease.Linear);
        Node.MoveLocalTo(to, seconds).SetEase(Ease.InOutCirc).OnComplete(() => EndMove(landed));
    }

    /// <summary>Puts the card among its neighbours so that the upper ones lie on top.</summary>
    public void SortItem()
    {
        var siblings = Node.Parent!.Children;
        for (var i = 0; i < siblings.Count; i++)
        {
            if (siblings[i] == Node || siblings[i].Get<CardMono>() is not { } other || other.Order <= Order) continue;
            Node.SiblingIndex = i > Node.SiblingIndex ? i - 1 : i;
            return;
        }
        Node.MoveToFront();
    }

    private static Vector2[] GetPath(Vector2 start, Vector2 end, float height) =>
        [new(start.X + 0.6f * (end.X - start.X), start.Y + height), end];

    private void BeginMove()
    {
        Node.KillTweens();
        SetMoving(true);
        ShowTrail();
        GameSortingOrder.IsTop = true;
        Node.MoveToFront();
    }

    private void EndMove(Action? landed)
    {
        SetMoving(false);
        landed?.Invoke();
    }

    /// <summary>Turns the card once around itself.</summary>
    private void Spin(float seconds, Ease ease)
    {
        face.KillTweens(complete: true);
        face.RotateTo(360, seconds).SetEase(ease).OnComplete(() => face.Rotation = 0);
    }
}
