/*
 * Fits the height of a message plate to its wrapped text, measured against the two heights taken
 * once on creation.
 */
using Cardwise.Host;

namespace ZendaFramework;

/// <summary>The plate of one floating message. It grows with each further line.</summary>
public sealed class FloatMessageItem : Component
{
    [Bound] private readonly MyMeshText label = null!;

    private float startHeight;
    private float startTextHeight;

    public void SetFloatMsg(FloatMsg? msg)
    {
        if (msg == null) return;
        label.Value = msg.message;
        // Counts from the starting height, not the present one, so a reused plate shrinks back for
        // a shorter text.
        Node.Height = startHeight + Math.Max(0, label.GetPreHeight() - startTextHeight);
    }

    protected override void OnCreate()
    {
        PageBinding.Bind(this);
        label.Fit = TextFit.Wrap;
        (startHeight, startTextHeight) = (Node.Height, label.FontSize * label.LineHeight);
    }
}
