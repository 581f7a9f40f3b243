using ZendaFramework;

namespace MainGame;

/// <summary>Puts offers on the screen. There are none yet.</summary>
public sealed class ShopSystem : ISystem
{
    /// <summary>For a player who lacks coins. No offer has a popup of its own, so he is shown the shop.</summary>
    /// <param name="openPos">Where the player was, for reports.</param>
    public void TryShowShopPopPanel(int openPos, bool isInGame)
    {
        UIMgr.S.OpenPanel<ShopPanel>(ShopPanel.FromOffers);
        EventReportMgr.S.ReportEventByConfig("bundle_pop", new()
        {
            ["Level_Num"] = SaveDataMgr.S.GetData<LevelsData>().GetCurLevel(),
            ["Level_Language"] = LanguageCodes.GetLanCode(WordHelper.GetConfigLanguage()),
            ["pop_type"] = 0,
            ["location"] = openPos,
        });
    }

    /// <summary>Shows the offer of the day; false when none is due.</summary>
    public bool TryShowTodayPopPanel() => false;
}
