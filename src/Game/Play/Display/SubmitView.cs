using System.Text.RegularExpressions;
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>The submit button: grey without a valid word, else with the points that the word would earn.</summary>
public sealed partial class SubmitView : MyBehaviour
{
    private const float ChipMargin = 22;

    [Bound(".")] private readonly Shape face = null!;
    [Bound] private readonly MyText submitTxt = null!;
    [Bound] private readonly Node points = null!, submitMul = null!;
    [Bound] private readonly MyText submitMulText = null!;

    [field: Bound("+SubmitHeart")] public GamePanel_SubmitHeart Hearts { get; } = null!;

    /// <summary>A word stands in the tray that can be submitted.</summary>
    public bool IsReady { get; private set; }

    /// <summary>The middle of the points in the world; nothing while none are shown.</summary>
    public System.Numerics.Vector2? GetScorePos() => points.Active ? points.Position : null;

    /// <summary>Where a multiplier for the next word is shown.</summary>
    public System.Numerics.Vector2 MultiplierPosition => submitMul.Position;

    /// <summary>Takes the room that the buttons beside it leave.</summary>
    public void Stretch(bool hasLeft, bool hasRight)
    {
        const float side = 160;
        var row = Node.Parent!.Width;
        var (start, end) = (hasLeft ? side : 0, row - (hasRight ? side : 0));
        Node.Width = end - start;
        Node.LocalPosition = Node.LocalPosition with { X = (start + end - row) / 2 };
    }

    /// <summary>1 shows none.</summary>
    public void ShowMultiplier(float factor)
    {
        submitMul.Active = factor > 1;
        submitMulText.Value = Figures.WriteFraction((decimal)factor) + "x";
    }

    public void PulseMultiplier()
    {
        submitMul.KillTweens();
        submitMul.ScaleTo(1.2f, 0.15f).OnComplete(() => submitMul.ScaleTo(1, 0.15f));
    }

    /// <param name="label">A number in it stands on a chip.</param>
    /// <param name="isReady">The cards may go together, so that the button works.</param>
    public void Refresh(string label, bool isReady)
    {
        IsReady = isReady;
        face.StyleName = isReady ? "button green" : "button grey";
        submitTxt.StyleName = face.StyleName;
        var number = Number().Match(label);
        submitTxt.Value = number.Success ? $"{label[..number.Index]}  <size=46>{number.Value}</size> {label[(number.Index + number.Length)..]}" : label;
        points.Active = number.Success;
        if (number.Success) PlaceChip(number.Index + 2, number.Length);
    }

    protected override void OnCreate() => PageBinding.Bind(this);

    [GeneratedRegex(@"\+?\d+([.,\u00A0]\d{3})*")]
    private static partial Regex Number();

    /// <summary>The points stand on a darker chip.</summary>
    private void PlaceChip(int first, int length)
    {
        var (start, end) = (submitTxt.GlyphBox(first), submitTxt.GlyphBox(first + length - 1));
        points.Width = end.Max.X - start.Min.X + 2 * ChipMargin;
        points.LocalPosition = submitTxt.Node.LocalPosition + new System.Numerics.Vector2((start.Min.X + end.Max.X) / 2, start.Middle.Y);
    }
}
