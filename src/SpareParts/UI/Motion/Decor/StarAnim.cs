/*
 * Fades the images below the node in and out. At the start, unless IsAutoPlay is off, each gets an
 * endless sequence with random times of its own. ShowOnce and ShowLoop go through Flash, which
 * kills the tweens of each star's node, then waits, fades up and ends at 0.
 */
using Cardwise.Host;

namespace ZendaFramework;

/// <summary>Lets the pictures below its node twinkle, each in its own time.</summary>
public sealed class StarAnim : Component
{
    /// <summary>
    /// Longer than the longest flash of ShowLoop, 0.8 + 0.3 + 0.6 = 1.7 seconds, so a flash is over
    /// before the next round kills its tweens.
    /// </summary>
    private const float RoundSeconds = 1.8f;

    private Tween? rounds;

    public bool IsAutoPlay { get; set; } = true;

    private List<Image> Stars => Node.AllBelow<Image>();

    /// <summary>One flash of all.</summary>
    public void ShowOnce() => Flash(wait: 1, brighter: (0.2f, 0.5f), darker: (0.5f, 1));

    /// <summary>Flashes again and again.</summary>
    public void ShowLoop()
    {
        rounds?.Kill();
        rounds = TweenHelper.AddTimer(-1, RoundSeconds, () => Flash(0.8f, (0.2f, 0.3f), (0.5f, 0.6f)), Node);
    }

    protected override void OnStart()
    {
        if (!IsAutoPlay) return;
        foreach (var star in Stars)
        {
            new Sequence().Append(star.FadeTo(0, RandomHelper.Range(1f, 2f))).Append(star.FadeTo(1, RandomHelper.Range(0.5f, 2f)))
                .SetLoops(-1).SetDelay(RandomHelper.Range(1f, 4f)).BindTo(Node);
        }
    }

    private void Flash(float wait, (float Min, float Max) brighter, (float Min, float Max) darker)
    {
        foreach (var star in Stars)
        {
            star.Node.KillTweens();
            new Sequence().AppendInterval(wait)
                .Append(star.FadeTo(1, RandomHelper.Range(brighter.Min, brighter.Max)))
                .Append(star.FadeTo(0, RandomHelper.Range(darker.Min, darker.Max))).BindTo(Node);
        }
    }
}
