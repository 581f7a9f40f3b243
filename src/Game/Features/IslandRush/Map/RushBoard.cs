/*
 * Writes the race's figures at once through Show, or lets them run to new ones through CountLevels
 * and CountPlayers. The counts start from what the bars hold, so Show has to set the earlier state
 * first. The time has its own path: the map's one-second tick calls ShowTime, whatever the bars
 * are doing. ShowSuccess and ShowFailure swap parts of the sheet for words, and nothing here swaps
 * them back.
 */
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>The sheet above the map: levels passed, players left, and the time.</summary>
public sealed class RushBoard : MyBehaviour
{
    private const float FillSeconds = 0.5f;
    private const string CountSound = "ir_number_add";

    [Bound] private readonly Node progressContent = null!, failContent = null!, txtSuccessDesc = null!;
    [Bound("FailContent/Words")] private readonly MyText txtFailDesc = null!;
    [Bound] private readonly ProgressBar progressLevel = null!, progressPlayer = null!;
    [Bound("ProgressContent/ProgressLevel/Label")] private readonly MyText txtProgressLevel = null!;
    [Bound("ProgressContent/ProgressPlayer/Label")] private readonly MyText txtProgressPlayer = null!;
    [Bound] private readonly Group transTime = null!;
    [Bound("ProgressContent/TransTime/Label")] private readonly MyText txtTime = null!;

    /// <summary>
    /// Hours appear only from 3600 on: 3599 gives 59:59, 3600 gives 01:00:00 and 3725 gives
    /// 01:02:05.
    /// </summary>
    public static string FormatTime(int seconds) => seconds < 3600
        ? $"{seconds / 60:D2}:{seconds % 60:D2}"
        : $"{seconds / 3600:D2}:{seconds % 3600 / 60:D2}:{seconds % 60:D2}";

    public void Show(IslandRushStatusInfo info)
    {
        progressLevel.Value = info.progressPercentage;
        txtProgressLevel.Value = info.ProgressText;
        ShowPlayers(info.remainingBots);
    }

    /// <summary>
    /// The order of the cases matters: the second takes every other state outside a run, so the
    /// last two see only a run in progress, over or not.
    /// </summary>
    public void ShowTime(IslandRushStatusInfo info) => txtTime.Value = info switch
    {
        { status: IslandRushActivityStatus.Available } => I18NMgr.GetCurStr(LanguageDefine.island_rush_ready),
        { status: not IslandRushActivityStatus.Participating } => FormatTime(info.remainingCooldownSeconds),
        { remainingActivitySeconds: < 1 } => I18NMgr.GetCurStr(LanguageDefine.DailyChallenge_Finish),
        _ => FormatTime(info.remainingActivitySeconds),
    };

    public void FadeTimeIn()
    {
        transTime.Alpha = 0;
        transTime.FadeTo(1, 0.3f).SetDelay(0.6f).SetUnscaled();
    }

    public void ShowSuccess() => (transTime.Node.Active, txtSuccessDesc.Active) = (false, true);

    /// <summary>
    /// The time lies under the progress content and vanishes with it.
    /// </summary>
    public void ShowFailure()
    {
        (progressContent.Active, failContent.Active) = (false, true);
        if (this.GetModel<IslandRushModel>().WasTooSlow()) txtFailDesc.SetKeyValue(LanguageDefine.island_rush_late);
    }

    public void CountLevels(IslandRushStatusInfo info)
    {
        Glow(progressLevel);
        Run(progressLevel.ValueTo(info.progressPercentage, FillSeconds));
        Run(txtProgressLevel.Node.PunchScale(new(0.3f), 0.4f));
        // The text changes while the punch has the number swollen, not before it.
        Run(Tween.Delay(0.1f, () => txtProgressLevel.Value = info.ProgressText));
    }

    /// <summary>The number swells and runs down with its bar.</summary>
    public void CountPlayers(IslandRushStatusInfo info)
    {
        Glow(progressPlayer);
        Run(new Sequence()
            .Append(txtProgressPlayer.Node.ScaleTo(1.5f, 0.25f))
            .Append(Tween.Float(progressPlayer.Value * IslandRushModel.INITIAL_BOT_COUNT, info.remainingBots, FillSeconds, ShowPlayers))
            .Append(txtProgressPlayer.Node.ScaleTo(1, 0.25f)));
    }

    protected override void OnCreate() => PageBinding.Bind(this);

    private static void Glow(ProgressBar bar)
    {
        AudioHelper.PlaySoundByName(CountSound);
        RushParticles.Play(bar.Node.Find<Particles>("fx_glow")!, RushParticles.Sparks);
    }

    /// <summary>
    /// Takes fractions because the tween passes them: at 41.6 the bar stands at that exact share
    /// while the label reads 42.
    /// </summary>
    private void ShowPlayers(float count)
    {
        progressPlayer.Value = count / IslandRushModel.INITIAL_BOT_COUNT;
        txtProgressPlayer.Value = $"{(int)MathF.Round(count)}/{IslandRushModel.INITIAL_BOT_COUNT}";
    }

    private void Run(Tween tween) => tween.SetUnscaled().BindTo(Node);
}
