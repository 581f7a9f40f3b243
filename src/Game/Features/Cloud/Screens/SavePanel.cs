/*
 * Offers a login and, with it, the reward for the first one. Opening stores where the player came
 * from, which goes into each report, and then decides whether the reward is shown. The button
 * starts the login; the panel closes on the event of its success, not on the click.
 */
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>Invites the player to log in.</summary>
[UIInfoConfig(nameof(SavePanel))]
public sealed class SavePanel : AbstractPanel
{
    [Bound] private readonly MyButton close = null!, saveBtn = null!;
    [Bound] private readonly MyText message = null!;
    [Bound] private readonly Node fbReward = null!;
    [Bound("Sheet/SaveBtn/FBReward/Content/Label")] private readonly MyText fbRewardNum = null!;

    private int location;

    /// <param name="location">Where the player comes from: 1 home, 2 the settings, 3 his profile, 4 the avatars.</param>
    public static void Open(int location) => UIMgr.S.OpenPanel<SavePanel>(location);

    protected override void OnPanelOpen(object?[]? args)
    {
        base.OnPanelOpen(args);
        location = ListHelper.TryGet(args, 0, 0);
        if (MirthNetHelper.remoteUrl == "") message.SetKeyValue(LanguageDefine.save_des2_local);
        // Has to follow the assignment of location, which Report reads.
        Report(GameReportEvents.save_progress_click);
        RefreshFB();
    }

    protected override void AddEvent()
    {
        base.AddEvent();
        OnClick(close, () => CloseSelfPanel("Close", 0));
        OnClick(saveBtn, OnSaveBtn);
        // A login that is cancelled or fails raises no success, so the panel stays open for
        // another try.
        RegisterEvent(EventID.FBLoginSuccess, (_, _) => CloseSelfPanel());
    }

    private void RefreshFB()
    {
        // Both must hold: a player who has logged out again after claiming sees no reward.
        fbReward.Active = !OutsideServices.Login.IsLoggedIn && !SaveDataMgr.S.GetGameData().claimedFbReward;
        fbRewardNum.Value = "+" + Figures.Write(FaceBookSystem.RewardCoins);
    }

    private void OnSaveBtn()
    {
        FaceBookHelper.Login(static isLoggedIn =>
        {
            // TryClaimFbReward checks the claim itself, so a repeated login pays nothing more.
            if (isLoggedIn) PlayerArchitecture.S.GetSystem<FaceBookSystem>().TryClaimFbReward();
        });
        // Counts the click, whatever becomes of the login.
        Report(GameReportEvents.save_progress_save);
    }

    private void Report(string name) => EventReportMgr.S.ReportEventByConfig(name, new() { ["location"] = location });
}
