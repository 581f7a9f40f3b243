using System.Numerics;
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>A picture and a sentence in a bubble that hangs below what it explains.</summary>
internal sealed class TaskBubble(Node root)
{
    private const float PopSeconds = 0.3f;

    /// <summary>The room that is left between the bubble and the window's sides, together.</summary>
    private const float Margins = 32;

    private readonly Node connect = root.Find("Connect")!;

    /// <summary>Fills the bubble, which is not seen before it pops up.</summary>
    public void Refresh(Vector2 place, string? icon, string? text)
    {
        root.Get<Group>()!.Alpha = 0;
        root.Position = place;
        connect.Find<Image>("imgIcon")!.SpriteName = icon ?? "";
        connect.Find<MyText>("txtDesc")!.Value = text ?? "";
        Layout.RebuildNow(connect);
        FixOffest();
    }

    public void PopUp()
    {
        root.Get<Group>()!.Alpha = 1;
        root.Scale = new(0.6f);
        root.ScaleTo(1, PopSeconds).SetEase(Ease.OutBack);
    }

    private void FixOffest() => connect.AnchoredPosition = connect.AnchoredPosition with
    {
        X = BubblePlace.ShiftIntoView(root.AnchoredPosition.X, connect.Width, root.Parent!.Width - Margins),
    };
}
