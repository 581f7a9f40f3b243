using Cardwise.Host;
using TableDataConfig;
using ZendaFramework;

namespace MainGame;

/// <summary>What follows from a login: coins for the first one, and a copy that is kept fresh.</summary>
public sealed class FaceBookSystem : ISystem
{
    private const float UploadSeconds = 300;

    private const float WarningSeconds = 8;

    private Engine engine = null!;
    private bool hasToldRefusal;
    private CloudSession? toldSilent;
    private int timer;

    public static int RewardCoins => TableMgr.S.tableCfg.GetDataConfig<GlobalVarConfig>().GetInt("fbCoinNum");

    public void OnInit()
    {
        LoopCheckUpload();
        AddRegister();
        engine = Engine.Current;
        engine.Closing += SendLast;
    }

    public void OnDeinit()
    {
        engine.Closing -= SendLast;
        Timer.S.Cancel(timer);
        RemoveRegister();
    }

    /// <summary>From now on a paused game sends its copy.</summary>
    public void AddRegister() => EnumEventSystem.S.Register(EventID.OnApplicationPause, OnApplicationPause);

    public void RemoveRegister() => EnumEventSystem.S.UnRegister(EventID.OnApplicationPause, OnApplicationPause);

    public void TryClaimFbReward()
    {
        var player = SaveDataMgr.S.GetGameData();
        if (player.claimedFbReward) return;
        player.SetClaimedFbReward(true);
        this.GetModel<ItemModel>().AddItem(ItemId.Coin, RewardCoins);
        RewardPanel.Open([(ItemId.Coin, RewardCoins)], null);
    }

    /// <summary>The server keeps no copy of this save, and will not the next time either.</summary>
    public void TellRefusal()
    {
        if (!hasToldRefusal) Tell(LanguageDefine.save_refused, WarningSeconds).Forget();
        hasToldRefusal = true;
    }

    /// <summary>The account has a copy from now on.</summary>
    public void TellFirstCopy() => Tell(LanguageDefine.save_toast).Forget();

    /// <summary>
    /// For the home screen: a login that the server has refused ends with a word there and not before, so that whoever closes the game
    /// sooner hears it after the next start. Who plays on without his account hears that, too.
    /// </summary>
    public void TellOfAccount()
    {
        if (CloudSession.Current is not { } session) return;
        if (session.IsRefused)
        {
            OutsideServices.Login.LogOut();
            Tell(LanguageDefine.login_ended, WarningSeconds).Forget();
        }
        else if (session.Verdict == TwoSaves.Verdict.Nothing && toldSilent != session)
        {
            toldSilent = session;
            // On a disk that takes nothing there is worse to tell, and the built-in server fails with it.
            if (SaveDataMgr.S.TrySaveNow()) Tell(LanguageDefine.account_unreached, WarningSeconds).Forget();
        }
    }

    /// <summary>A game that was left open sends nothing, or whoever plays on at another machine would meet a copy that is not his.</summary>
    public static Task SendNews() => CloudSession.Current is { HasNews: true } ? DataHelper.TryUpLoad() : Task.CompletedTask;

    /// <summary>Others who hear that the window closes may give the player something, and the copy is to hold that, too.</summary>
    private static async Task SendLast()
    {
        if (CloudSession.Current == null) return;
        // A minimised window has no next frame.
        await Task.Yield();
        await DataHelper.TryUpLoad();
    }

    private void LoopCheckUpload() => timer = Timer.S.Post2Scale(_ => SendNews().Forget(), UploadSeconds, -1);

    /// <summary>Says what has become of the copy, but not on top of the reward for the login or of another notice.</summary>
    private static async Task Tell(LanguageDefine text, float seconds = 0)
    {
        await Wait.Until(() => !UIMgr.S.IsOpenOrLoading<RewardPanel>() && UIMgr.S.FindPanel<DialogPanel>() is not { IsShowing: true });
        new DialogTxt(I18NMgr.GetCurStr(text), seconds).Send();
    }

    private void OnApplicationPause(int key, object?[] args) => DataHelper.TryUpLoad().Forget();
}
