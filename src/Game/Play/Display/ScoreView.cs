using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>The score with its bar, on which three stars mark what it takes to earn them.</summary>
public sealed class ScoreView : MyBehaviour
{
    private const float BarSeconds = 0.25f;
    private const string Gain = "#41AE50";

    [Bound] private readonly MyText scoreTxt = null!;
    [Bound] private readonly Node scoreStarSliderRoot = null!;
    [Bound] private readonly ProgressBar scoreSlider = null!;
    [Bound] private readonly MyText extraScoreEffectTxt = null!;

    private Node[] stars = [];
    private float scoreHeight;
    private float extraHeight;
    private Tween? counting;
    private Tween? filling;

    /// <summary>The words around the number.</summary>
    public string Format { get; set; } = "{0}";

    public Node ScoreTxt => scoreTxt.Node;

    /// <summary>The mark of the first star.</summary>
    public Node FirstStar => stars[0];

    /// <summary>Places the marks for a level. A level without stars shows the score alone.</summary>
    public void Init(int level, bool hasStars)
    {
        scoreStarSliderRoot.Active = hasStars;
        scoreTxt.Node.LocalPosition = scoreTxt.Node.LocalPosition with { Y = hasStars ? scoreHeight : 0 };
        extraScoreEffectTxt.Node.Active = false;
        counting?.Kill();
        var shares = LevelStars.GetShares(level);
        for (var i = 0; i < stars.Length; i++)
            stars[i].LocalPosition = stars[i].LocalPosition with { X = scoreSlider.Node.Rect.Min.X + scoreSlider.Node.Width * shares[i] };
    }

    /// <summary>Shows the score at once and lets the bar follow.</summary>
    public void Refresh(int level, int score, int scoreSum, bool lightsStars)
    {
        ShowScore(score);
        var share = Math.Min(1, (float)score / scoreSum);
        filling?.Kill();
        if (share == 0) scoreSlider.Value = 0;
        else filling = scoreSlider.ValueTo(share, BarSeconds);
        var earned = lightsStars ? LevelStars.Count(level, score, scoreSum) : 0;
        for (var i = 0; i < stars.Length; i++) Light(stars[i].Children[^1], i < earned);
    }

    /// <summary>Counts up to a new score.</summary>
    public void CountTo(int from, int to, float seconds, Action? done = null)
    {
        counting?.Kill();
        counting = Tween.Int(from, to, seconds, ShowScore).SetTarget(this).OnComplete(() => done?.Invoke());
    }

    /// <summary>The score swells and turns green for a moment.</summary>
    public void Pulse()
    {
        const float up = 0.083f, down = 0.1f;
        scoreTxt.Color = Styles.Color(Gain);
        scoreTxt.Node.ScaleTo(1.3f, up).SetEase(Ease.OutBack);
        scoreTxt.Node.ScaleTo(1, down).SetDelay(up).SetEase(Ease.InOutQuad).OnComplete(() => scoreTxt.Color = Styles.Color("ink"));
    }

    /// <summary>Points that come on top, below the score.</summary>
    public void ShowExtra(int points)
    {
        var label = extraScoreEffectTxt.Node;
        extraScoreEffectTxt.Value = "+" + Figures.Write(points);
        label.KillTweens();
        label.Active = true;
        label.LocalPosition = label.LocalPosition with { Y = extraHeight };
        label.Scale = new(1.25f);
        label.ScaleTo(1, 0.1f);
    }

    /// <summary>They rise into the score.</summary>
    public void HideExtra()
    {
        var label = extraScoreEffectTxt.Node;
        label.MoveLocalYTo(scoreTxt.Node.LocalPosition.Y, 0.3f).SetDelay(0.55f).SetEase(Ease.InQuad);
        label.ScaleTo(0, 0.2f).SetDelay(0.7f).OnComplete(() => label.Active = false);
    }

    protected override void OnCreate()
    {
        PageBinding.Bind(this);
        scoreHeight = scoreTxt.Node.LocalPosition.Y;
        extraHeight = extraScoreEffectTxt.Node.LocalPosition.Y;
        stars = [.. scoreStarSliderRoot.Children.Where(child => child.Name.StartsWith("Star", StringComparison.Ordinal))];
    }

    private void ShowScore(int score) => scoreTxt.Value = string.Format(Format, Figures.Write(score));

    private static void Light(Node star, bool isOn)
    {
        if (star.Active == isOn) return;
        star.Active = isOn;
        if (!isOn) return;
        star.Scale = new(2.2f);
        star.ScaleTo(1, 0.35f).SetEase(Ease.OutBack);
    }
}
