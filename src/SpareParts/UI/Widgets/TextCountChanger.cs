using System.Globalization;
using Cardwise.Host;

namespace ZendaFramework;

/// <summary>Shows a number on the text beside it, with a pop when it changes.</summary>
public sealed class TextCountChanger : Component
{
    private int count = -1;
    private Sequence? pop;

    public void SetCount(int value, bool anim)
    {
        if (count > 0 && anim) PlayPopAnim();
        count = value;
        if (Get<Text>() is { } label) label.Value = value.ToString(CultureInfo.InvariantCulture);
    }

    public void PlayPopAnim()
    {
        pop?.Kill();
        pop = new Sequence().Append(Node.ScaleTo(1.2f, 0.3f)).Append(Node.ScaleTo(1, 0.2f));
    }
}
