using Cardwise.Host;

namespace ZendaFramework;

/// <summary>A bar of several pictures that fill one after another.</summary>
public sealed class MultiStepProgressBar : Component
{
    private float shown;

    /// <summary>Each step's share of the whole; without them the pictures' widths count.</summary>
    public IReadOnlyList<float> precents { get; set; } = [];

    /// <summary>One for each step, from the left; those of the node's children unless others are given.</summary>
    public IReadOnlyList<Image?> targetImages
    {
        get => field ??= [.. Node.Children.Select(step => step.Get<Image>())];
        set;
    }

    public float progress
    {
        get => shown;
        set
        {
            shown = Math.Clamp(value, 0, 1);
            UpdateUI();
        }
    }

    private void UpdateUI()
    {
        var before = 0f;
        for (var i = 0; i < targetImages.Count; i++)
        {
            var image = targetImages[i];
            var share = i < precents.Count ? precents[i] : precents.Count > 0 ? 0 : (image?.Node.Width ?? 0) / Node.Width;
            // A step without a share is full as soon as the bar reaches it.
            image?.FilledAmount = share > 0 ? Math.Clamp((shown - before) / share, 0, 1) : shown >= before ? 1 : 0;
            before += share;
        }
    }
}
