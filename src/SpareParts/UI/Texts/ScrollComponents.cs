using Cardwise.Host;

namespace ZendaFramework;

/// <summary>Lets a label that is wider than its button run from one end to the other, again and again.</summary>
public sealed class ScrollComponents : Component
{
    private const float Room = 159;
    private const float Seconds = 2;

    private float curWidth;
    private Tween? sequence;

    protected override void OnFrame()
    {
        if (Node.Width == curWidth) return;
        curWidth = Node.Width;
        sequence?.Kill();
        var overhang = Math.Max(0, curWidth - Room) / 2;
        Place(overhang);
        if (overhang == 0) return;
        sequence = new Sequence()
            .Append(Tween.Float(overhang, overhang, Seconds, Place))
            .Append(Tween.Float(overhang, -overhang, Seconds, Place))
            .Append(Tween.Delay(Seconds))
            .SetLoops(-1).BindTo(Node);
    }

    private void Place(float x) => Node.AnchoredPosition = Node.AnchoredPosition with { X = x };
}
