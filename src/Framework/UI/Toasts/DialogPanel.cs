using Cardwise.Host;

namespace ZendaFramework;

/// <summary>
/// The layer of short notices above all panels. Whoever has something to say sends a <see cref="DialogTxt"/> with the
/// words, the seconds they stay and a sprite beside them; the newest notice takes the place of the one before.
/// </summary>
[UIInfoConfig(nameof(DialogPanel), isPermanent: true)]
public sealed class DialogPanel : AbstractPanel
{
    private const float FadeSeconds = 0.3f;
    private const float UsualSeconds = 2;
    private const float BubbleWidth = 1000;
    private const float RoomAroundText = 63.24f;

    /// <summary>What the plate takes from the bubble's width besides the words.</summary>
    private const float PlateRims = 160;

    [Bound] private readonly Group bg = null!;
    [Bound] private readonly MyText txt = null!;
    [Bound] private readonly Image img = null!;

    private Sequence? sequence;

    /// <summary>Whoever has something important to say waits until this is over.</summary>
    public bool IsShowing => sequence != null;

    protected override void OnUIInit()
    {
        base.OnUIInit();
        bg.Alpha = 0;
    }

    protected override void AddEvent() => RegisterEvent<DialogTxt>(OnDialogTxt);

    private void OnDialogTxt(DialogTxt notice)
    {
        txt.Value = notice.Text;
        img.Node.Active = notice.Sprite != "";
        img.SpriteName = notice.Sprite;

        var size = txt.PreferredSizeFor(BubbleWidth - PlateRims);
        txt.Node.Size = size;
        bg.Node.Size = new(BubbleWidth, size.Y + RoomAroundText);
        Show(notice.Seconds > 0 ? notice.Seconds : UsualSeconds);
    }

    private void Show(float seconds)
    {
        sequence?.Kill();
        sequence = new Sequence();
        sequence.Append(bg.FadeTo(1, FadeSeconds)).AppendInterval(seconds).Append(bg.FadeTo(0, FadeSeconds));
        sequence.BindTo(Node).OnComplete(() => sequence = null);
    }
}
