/*
 * Drives the parts of a countdown bar, found by name under the given root, where each of them must
 * exist. Callers push in the share, the time, the mark and the score. The time label is touched
 * only when the second changes, so repeated calls within one second start no further tweens.
 */
using System.Globalization;
using Cardwise.Host;

namespace ZendaFramework;

/// <summary>A bar with the time that is left, a mark and a score. The last ten seconds are red and blink.</summary>
public sealed class GameSlider(Node root)
{
    private const int LastSeconds = 10;
    private const float ColorSeconds = 0.2f;
    private const float BlinkSeconds = 0.4f;
    private static readonly Color Red = new(1, 0, 0);

    private readonly Image value = root.Find("ImgValue")!.Get<Image>()!;
    private readonly Text time = root.Find("TimeTxt")!.Get<Text>()!;
    private readonly Text checkPoint = root.Find("CheckPointTxt")!.Get<Text>()!;
    private readonly Text score = root.Find("Score")!.Get<Text>()!;
    private bool isRed;
    /// <summary>
    /// Null while no time is shown, so that the next SetTime writes its text even if the second is
    /// the same as before.
    /// </summary>
    private int? shownSeconds;

    /// <summary>
    /// Minutes do not roll over into hours: 65 gives 1:05 and 3600 gives 60:00.
    /// </summary>
    public static string FormatTime(int seconds) => FormattableString.Invariant($"{seconds / 60}:{seconds % 60:D2}");

    public void SetValue(float share) => value.FilledAmount = share;

    public void SetCheckPoint(string text) => ShowAndBounce(checkPoint, text);

    public void SetScore(int points) => ShowAndBounce(score, points.ToString(CultureInfo.InvariantCulture));

    /// <summary>May be told in every frame.</summary>
    public void SetTime(int seconds)
    {
        if (shownSeconds == seconds) return;
        shownSeconds = seconds;
        time.Value = FormatTime(seconds);
        SetTimeColor(seconds <= LastSeconds);
        // Fading out and in takes 0.8 seconds together, so a blink is over before a steady
        // countdown starts the next.
        if (seconds <= LastSeconds) BlinkTime();
    }

    public void HiddleTime() => (time.Value, shownSeconds) = ("", null);

    public void HiddleScore() => score.Value = "";

    private void SetTimeColor(bool red)
    {
        // The tint starts only when the limit is crossed, as from 11 to 10, or back when time is
        // added.
        if (isRed == red) return;
        isRed = red;
        time.TintTo(red ? Red : Color.White, ColorSeconds);
    }

    private void BlinkTime() =>
        new Sequence().Append(time.FadeTo(0, BlinkSeconds)).Append(time.FadeTo(1, BlinkSeconds)).BindTo(time.Node);

    private static void ShowAndBounce(Text label, string text)
    {
        label.Value = text;
        var bounce = new Sequence();
        // The last scale is 1, so the label ends at its plain size after three steps.
        foreach (var scale in new[] { 1.15f, 0.85f, 1 }) bounce.Append(TweenHelper.DoScale(label.Node, scale, 0.15f));
    }
}
