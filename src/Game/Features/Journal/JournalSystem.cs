using TableDataConfig;
using ZendaFramework;

namespace MainGame;

/// <summary>
/// The rules of the travel journals: they unlock with their lands, cameras buy their photos, and a full page gives a reward.
/// Journals unlock and cameras are counted also while the feature is closed.
/// </summary>
public sealed partial class JournalSystem : ISystem
{
    private const int FirstJournal = 1;
    private const int AllJournals = -1;
    private const int FirstCameras = 2;

    private readonly EventRegister events = new(EnumEventSystem.S);

    private static GlobalVarConfig Globals => TableMgr.S.tableCfg.GetDataConfig<GlobalVarConfig>();

    private JournalModel Model => this.GetModel<JournalModel>();

    private ItemModel Items => this.GetModel<ItemModel>();

    private IEnumerable<int> JournalIds => Model.GetAllJournalConfigs().Keys;

    public static int PhotoTypeToInt(PhotoType photoType) => (int)photoType;

    public void OnInit()
    {
        events.Register(EventID.LevelPass, (_, _) => CheckAutoUnlockJournals());
        events.Register(EventID.RefreshBg, (_, _) => CheckAutoUnlockJournals());
        events.Register<ItemNumChange>(OnItemNumChange);
        CheckAutoUnlockJournals();
    }

    public void OnDeinit() => events.UnRegisterAll();

    /// <summary>The player has arrived in the journal's land.</summary>
    public bool ShouldUnlockJournal(int journalId) => SaveDataMgr.S.GetData<LandData>().curBgId >= journalId;

    public void CheckAutoUnlockJournals()
    {
        foreach (var id in JournalIds)
            if (!Model.GetJournalProgress(id).isUnlocked && ShouldUnlockJournal(id)) UnlockJournal(id);
    }

    public void UnlockJournal(int journalId)
    {
        if (!Model.GetJournalProgress(journalId).isUnlocked)
        {
            // They come by themselves, so the player has not earned them.
            if (journalId == FirstJournal) SaveDataMgr.S.GetData<ItemData>().AddItem(ItemId.Camera, FirstCameras);
            Model.UnlockJournal(journalId);
            Model.SetJournalNewlyUnlocked(journalId, true);
        }
        new JournalUnlock(journalId).Send();
    }

    /// <summary>Fills every page for nothing; the rewards are left to be claimed.</summary>
    public void UnlockAllJournalsAndPhotos()
    {
        foreach (var id in JournalIds)
        {
            Model.UnlockJournal(id);
            foreach (var (type, index) in Model.GetSlots(id)) Model.AddPhotoById(id, type, index);
            new JournalCompleted(id).Send();
        }
        new JournalUnlock(AllJournals).Send();
    }

    public int GetCameraItemId() => ItemId.Camera;

    public int GetCameras() => Items.GetItemNum(ItemId.Camera);

    public bool HasEnoughCameras(int requiredCount) => GetCameras() >= requiredCount;

    public void AddCameras(int num, int reason, float multiple) => Items.AddItem(ItemId.Camera, num, reason, multiple);

    /// <summary>The first win of a level gives cameras, a hard one more.</summary>
    public void AddCamerasAfterGame(int gameDifficulty)
    {
        if (!Model.IsUnlock()) return;
        var key = gameDifficulty switch { 0 => "get_camera_normal", 1 => "get_camera_hard", 2 => "get_camera_veryhard", _ => "" };
        AddCameras(Globals.GetInt(key), ItemReason.WonLevel, 1);
    }

    /// <summary>The price of one photo.</summary>
    public int GetRequiredCameraCount(int journalId, PhotoType photoType) => Model.GetJournalConfig(journalId).GetPrice(photoType);

    /// <summary>Buys a photo and pays its coins, some for every camera spent. False, and nothing changes, when it cannot be had.</summary>
    public bool TakePhotoById(int journalId, PhotoType photoType, int index)
    {
        if (Model.GetJournalConfig(journalId) is not { } row) return Refuse(journalId, "there is no such journal");
        var price = row.GetPrice(photoType);
        if (!HasEnoughCameras(price)) return Refuse(journalId, "too few cameras");
        if (!Model.GetJournalProgress(journalId).isUnlocked) return Refuse(journalId, "it is locked");
        if (!Model.AddPhotoById(journalId, photoType, index)) return Refuse(journalId, $"{photoType} {index} cannot be added");

        EventReportMgr.Report(GameReportEvents.journal_photo_unlcok, row.Describe(new(photoType, index)));
        Items.RemoveItem(ItemId.Camera, price, ItemReason.Journal);
        Items.AddItem(ItemId.Coin, price * Globals.GetInt("camera_use_coin_reward"), ItemReason.Journal);
        new JournalPhotoTaken(journalId, PhotoTypeToInt(photoType), index).Send();
        if (!Model.IsJournalCompleted(journalId)) return true;
        EventReportMgr.Report(GameReportEvents.journal_reward_unlock, "landscape", row.name);
        new JournalCompleted(journalId).Send();
        return true;
    }

    /// <summary>Gives the reward of a full page, once.</summary>
    public bool ClaimJournalReward(int journalId)
    {
        if (!Model.CanReceiveReward(journalId)) return Refuse(journalId, "its reward is not due");
        if (Model.GetJournalReward(journalId) is not { Count: > 0 } rewards) return Refuse(journalId, "it has no reward");
        EventReportMgr.Report(GameReportEvents.journal_reward_claim, "landscape", Model.GetJournalConfig(journalId)!.name);
        Items.AddItems(rewards, ItemReason.Journal);
        Model.SetRewardReceived(journalId);
        return true;
    }

    private static bool Refuse(int journalId, string reason)
    {
        Log.i($"Journal {journalId}: {reason}.");
        return false;
    }

    private void OnItemNumChange(ItemNumChange amount)
    {
        var change = amount.Now - amount.Before;
        if (amount.Item != ItemId.Camera || change == 0) return;
        EventReportMgr.Report(GameReportEvents.camera_change, new Dictionary<string, object?>
        {
            ["plus_minus"] = change > 0 ? 1 : 0,
            ["change_number"] = Math.Abs(change),
            ["new_amount"] = amount.Now,
        });
        if (change > 0) ResetJournalIconClickedStatus();
    }
}
