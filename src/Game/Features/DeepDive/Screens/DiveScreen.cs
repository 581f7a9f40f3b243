/*
 * Holds what the screens with a path share: the head, the pearl count and the way out. A derived
 * screen builds the path when it opens, then calls ShowGrandPrize and ShowPearls, and supplies the
 * dialog for AskForNewWeek. Leaving closes at once while the week runs; once it has ended, the
 * player is first asked whether to begin the next.
 */
using System.Globalization;
using Cardwise.Host;
using TableDataConfig;
using ZendaFramework;

namespace MainGame;

/// <summary>A path of shells in the sea, below a head with the grand prize and the player's pearls.</summary>
public abstract class DiveScreen : AbstractPanel
{
    [Bound("SafeArea/Center/+scollContnet")] private readonly DivePath path = null!;
    [Bound("SafeArea/Center/Box/+transReward")] private readonly Node rewardRow = null!;
    [Bound("Templates/+objRewardItem")] private readonly Node rewardTemplate = null!;
    [Bound("SafeArea/Center/Box/++transPearl/+txtPearl")] private readonly MyText txtPearl = null!;
    [Bound("SafeArea/+btnDetail")] private readonly MyButton btnDetail = null!;
    [Bound("SafeArea/+CloseBtn")] private readonly MyButton closeBtn = null!;

    /// <summary>The place that reports of offers name.</summary>
    public int openPos { get; set; }

    protected DivePath Path => path;

    protected MyText PearlText => txtPearl;

    protected DeepDiveJourneySystem Journey => this.GetSystem<DeepDiveJourneySystem>();

    /// <summary>
    /// Up to 1009 the number is written out; 1010 is the first to be shortened, as 1.01 thousand.
    /// The decimal divisors keep the fraction that whole-number division would drop.
    /// </summary>
    public static string FormatPearls(int count) => count switch
    {
        < 1010 => count.ToString(CultureInfo.InvariantCulture),
        < 1_000_000 => Figures.WriteFraction(count / 1000m) + "k",
        _ => Figures.WriteFraction(count / 1_000_000m) + "M",
    };

    protected override void AddEvent()
    {
        OnClick(closeBtn, Leave);
        OnClick(btnDetail, () => UIMgr.S.OpenPanel<DeepDiveJourneyHowToPlayPanel>());
    }

    protected override void OnClose()
    {
        base.OnClose();
        SendEvent(EventID.DeepDiveJourneyForceRefreshPearl);
    }

    /// <summary>Asks whether the next week shall begin.</summary>
    protected abstract void AskForNewWeek(string title, string words, Action<bool> answer);

    protected void ShowGrandPrize(DDJMainClass? grandPrize)
    {
        // Adds copies without removing earlier ones, so a second call would double the row. A null
        // prize adds nothing.
        foreach (var (item, count) in grandPrize?.Rewards ?? []) rewardTemplate.Copy(rewardRow, $"reward_{item}").GetBelow<Prize>()!.Show(item, count);
    }

    /// <summary>
    /// Must be called again after the pearls change, since the text does not follow them by itself.
    /// </summary>
    protected void ShowPearls() => txtPearl.Value = FormatPearls(Journey.GetCollections());

    private void Leave()
    {
        if (!Journey.IsActiveButPeriodEnded())
        {
            CloseSelfPanel();
            return;
        }
        // Turns a backslash and n written out in the text into a real line break.
        var words = I18NMgr.GetCurStr(LanguageDefine.deep_dive_cconfirm_text).Replace("\\n", "\n");
        AskForNewWeek(I18NMgr.GetCurStr(LanguageDefine.deep_dive_cconfirm_title), words, isConfirmed =>
        {
            // Whoever declines finds the old week as it was when he comes back.
            CloseSelfPanel();
            if (isConfirmed) BeginNewWeek();
        });
    }

    private void BeginNewWeek()
    {
        // Reported before the refresh, which empties the pearls and sets the stage to 0;
        // afterwards the event would carry the new week's values.
        DiveReports.ReportFinish(Journey.GetCollections(), Journey.GetCurrentNode());
        Journey.ManualRefresh();
    }
}
