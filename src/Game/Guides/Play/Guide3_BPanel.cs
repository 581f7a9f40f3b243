using System.Numerics;
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>The lesson about points: a word has a score, scores fill the bar, and the bar earns stars.</summary>
[UIInfoConfig(nameof(Guide3_BPanel))]
public sealed class Guide3_BPanel : WordGuide
{
    private const string Guide = "Bguide_start3";
    private const float FirstStarShare = 0.3f;
    private const float PointsRadius = 70;
    private const int StarFlies = 19;
    private const int StarLands = 26;

    [Bound("Mask")] private readonly DimWithHole dim = null!;
    [Bound("SafeArea/Guide2/Speech/Bubble/Words")] private readonly MyText pointsTxt = null!;
    [Bound("SafeArea/Guide2/Speech/Bubble/Foot/GotBtn")] private readonly MyButton gotBtn = null!;
    [Bound("SafeArea/Guide4/Star")] private readonly Node star = null!;
    [Bound("SafeArea/Guide5/Speech/Bubble/Foot/Guide4Btn")] private readonly MyButton guide4Btn = null!;

    protected override int maxGuide => 5;

    /// <summary>The word that is just leaving earns the first star, which the lesson celebrates.</summary>
    public bool IsStarGuide() => curGuide == 3 && HasFirstStar;

    /// <summary>The level that the lesson is named after and was made for.</summary>
    public static int GetLevel() => 3;

    private bool HasFirstStar => (float)Run.score / Run.scoreSum >= FirstStarShare;

    protected override void ShowGuide(int step)
    {
        switch (step)
        {
            case 1:
                Lead(GetWord(0), Grid.GetTopLayerItems());
                break;
            case 2:
                LiftTray();
                SpeakAbove(Screen.Tray.Node);
                ShowPoints().Forget();
                break;
            case 3:
                dim.HoleSize = Vector2.Zero;
                AskToSubmit();
                break;
            case 4:
                dim.Tint = Color.White.Fade(0);
                AnswerWord().Forget();
                break;
            case 5:
                dim.Tint = Color.White;
                Lift(Screen.Info.Node);
                SpeakBelow(Screen.Info.Node);
                break;
        }
        if (step != 4) Report($"3-{step}");
    }

    protected override void AddEvent()
    {
        base.AddEvent();
        OnClick(gotBtn, OnGotBtn);
        OnClick(guide4Btn, OnGotBtn);
    }

    protected override void CheckStep()
    {
        if (curGuide == 1 && IsSpelled(GetWord(0)) || curGuide == 3 && IsSubmitted) NextGuide();
    }

    protected override void OnResized()
    {
        base.OnResized();
        AimSpotlight();
    }

    /// <summary>Opens a spotlight on the points of the word.</summary>
    private async Task ShowPoints()
    {
        gotBtn.Interactable = false;
        pointsTxt.Value = I18NMgr.GetCurStr(LanguageDefine.GuideB_Level3Des2, Grid.GetWordScore());
        AimSpotlight();
        await Tween.Float(0, PointsRadius, 0.5f, radius => dim.HoleSize = new(2 * radius)).BindTo(Node).Done;
        await WaitForSeconds(0.5f);
        gotBtn.Interactable = true;
    }

    private void AimSpotlight() => dim.HoleMiddle = Screen.Submit.GetScorePos() ?? Screen.Submit.Node.Position;

    /// <summary>The word may have earned the first star. Not in every language is it worth so much.</summary>
    private async Task AnswerWord()
    {
        await WaitForSeconds(0.5f);
        if (HasFirstStar) await FlyStar();
        Guides.Complete(Guide);
        SendEvent(EventID.GamePanelScoreRefresh);
        Report("3-4");
        await WaitForSeconds(0.5f);
        NextGuide();
    }

    /// <summary>The star, which was celebrated where it now appears, flies to its mark on the score bar.</summary>
    private async Task FlyStar()
    {
        star.Active = true;
        await WaitForSeconds(1);
        star.ScaleTo(0.3f, 1.875f).SetEase(Ease.InOutCubic);
        AudioHelper.PlaySound(StarFlies);
        await star.FollowPath(GetAllCirclePath(star.Position, Screen.Score.FirstStar.Position, 150, 200), 1.25f, PathKind.CubicBezier).SetEase(Ease.InOutCubic).Done;
        star.Active = false;
        AudioHelper.PlaySound(StarLands);
        VibrateHelper.VibrateTest(1);
    }

    /// <summary>A loop and then down to the end.</summary>
    private static Vector2[] GetAllCirclePath(Vector2 start, Vector2 end, float radius, float height)
    {
        var middle = (start + end) / 2;
        return
        [
            middle + new Vector2(2 * radius, 0), middle, middle + new Vector2(radius, height),
            end, middle + new Vector2(radius, -height), middle,
        ];
    }

    private void OnGotBtn()
    {
        AudioHelper.PlaySound(1);
        NextGuide();
    }
}
