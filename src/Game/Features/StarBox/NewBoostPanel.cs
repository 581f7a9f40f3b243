using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>
/// The star boxes of an older version give way to the present ones: the stars towards the next box become coins, and the player
/// gets a place on the new ladder.
/// </summary>
[UIInfoConfig(nameof(NewBoostPanel))]
public sealed class NewBoostPanel : AbstractPanel
{
    private const int CoinsForStar = 5;

    [Bound("Sheet/Close")] private readonly MyButton closeBtn = null!;
    [Bound] private readonly MyButton btn = null!;
    [Bound] private readonly MyText txtCount = null!;

    private int coinNum;

    /// <summary>The player has it all before he has read a word, so that nothing is lost when he leaves.</summary>
    protected override void OnPanelOpen(object?[]? args)
    {
        base.OnPanelOpen(args);
        coinNum = this.GetSystem<StarBoxSystem>().GetProgress().Current * CoinsForStar;
        txtCount.Value = Figures.Write(coinNum);
        MoveToNewLadder();
        this.GetModel<ItemModel>().AddItem(ItemId.Coin, coinNum, ItemReason.Gift);
    }

    protected override void AddEvent()
    {
        base.AddEvent();
        OnClick(closeBtn, Close);
        OnClick(btn, Close);
    }

    private void MoveToNewLadder()
    {
        var opened = SaveDataMgr.S.GetData<LevelsData>().GetCurLevel() switch
        {
            < 4 => 0,
            < 40 => 1,
            < 100 => 3,
            _ => 6,
        };
        SaveDataMgr.S.GetData<StarBoxData>().SetNewBoxReviewCount(opened);
        this.GetModel<ItemModel>().SetStarNum(this.GetSystem<StarBoxSystem>().GetStarBoxConfigs().Take(opened + 1).Sum(tier => tier.star));
    }

    private void Close()
    {
        AudioHelper.PlaySound(2);
        CloseSelfPanel("Close", 0);
        RewardPanel.Open([(ItemId.Coin, coinNum)], () =>
        {
            EnumEventSystem.S.Send(EventID.StarBoxReceive);
            UIMgr.S.FindPanel<HomePanel>()?.DeepDiveJourney.RefreshInHome();
        });
    }
}
