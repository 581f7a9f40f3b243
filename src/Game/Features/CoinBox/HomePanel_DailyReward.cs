using ZendaFramework;

namespace MainGame;

/// <summary>A tile that leads to the coin box. The home screen carries none at present.</summary>
public sealed class HomePanel_DailyReward : HomeEntry
{
    public bool CanShowReddot() => CoinBox.Data.HasFreeCoins();

    public override void Refresh()
    {
        ShowRedPoint(CanShowReddot());
        ShowLabel(I18NMgr.GetCurStr(LanguageDefine.Home_Coinbox_Pop_Free));
    }

    protected override void OnSecond() => Refresh();

    protected override void OnBtn()
    {
        DailyRewardPanel.Open();
        AudioHelper.PlaySound(1);
        EventReportMgr.Report(GameReportEvents.Home_Coinbox_Click);
    }
}
