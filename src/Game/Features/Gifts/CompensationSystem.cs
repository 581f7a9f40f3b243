using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>Gifts of the game's server, asked for every minute. Only the ids of those that were received are saved.</summary>
public sealed class CompensationSystem : ISystem
{
    private const float CheckSeconds = 60;
    private const int Retries = 6;
    private const int JournalCoins = 500;

    private List<CompensationInfo> compensationInfos = [];
    private Timer timer = null!;
    private int timerId;

    private static CompensationData Received => SaveDataMgr.S.GetData<CompensationData>();

    private static string PlayerId => SaveDataMgr.S.GetGameData().uid;

    public void OnInit()
    {
        LoopCheck();
        timer = Timer.S;
        timerId = timer.Post2Really(_ => LoopCheck(), CheckSeconds, -1);
    }

    public void OnDeinit() => timer.Cancel(timerId);

    public void LoopCheck()
    {
        if (ApplicationMgr.HasServerId) Check().Forget();
    }

    /// <summary>Asks once. Anything but a list leaves the last one as it is.</summary>
    /// <param name="timeoutCallback">Runs when the server was not reached.</param>
    public Task Check(Action? timeoutCallback = null, Action<List<CompensationInfo>>? successCallback = null)
    {
        var url = MirthNetHelper.GetRequestUrl("/api/game/compensation/", new() { ["platform"] = GameUtility.GetPlatform(), ["userId"] = PlayerId });
        var request = MirthNetHelper.CreatGetRequest(url, (_, response) =>
        {
            if (response is not { IsSuccess: true }) timeoutCallback?.Invoke();
            else if (response.Read<List<CompensationInfo?>>() is { code: MirthNetHelper.Success } reply)
            {
                compensationInfos = [.. (reply.result ?? []).OfType<CompensationInfo>().Where(gift => !string.IsNullOrEmpty(gift.id)).Select(Mend)];
                successCallback?.Invoke(compensationInfos);
            }
        });
        request.MaxRetries = Retries;
        return request.AsPlayer().Send();
    }

    /// <summary>Received or not: the server's in its order, then the game's own.</summary>
    public List<CompensationInfo> GetCompensationInfos() =>
        SaveDataMgr.S.GetData<JournalData>().isParticipatingInCompensation ? [.. compensationInfos, MakeJournalGift()] : [.. compensationInfos];

    public CompensationInfo? FindWaiting() => GetCompensationInfos().Find(gift => !Received.CompensationRecived(gift.id));

    /// <summary>Items and mark change in one frame, and so in one save. False for a gift that the player has had.</summary>
    public bool Receive(string id, List<(int Item, int Count)> rewards)
    {
        if (Received.CompensationRecived(id)) return false;
        Received.SetCompensationRecived(id);
        this.GetModel<ItemModel>().AddItems(rewards, ItemReason.Gift);
        return true;
    }

    /// <summary>Gifts are written by hand: anything may be missing, and an item may be unknown to this version.</summary>
    private CompensationInfo Mend(CompensationInfo gift) => gift with
    {
        title = gift.title ?? "",
        des = gift.des ?? "",
        reward = (gift.reward ?? []).Where(item => item.Value > 0 && this.GetModel<ItemModel>().GetItemConfig(item.Key) != null).ToDictionary(),
    };

    private static CompensationInfo MakeJournalGift() => new(
        "TravelJournalCompensation", PlayerId, 0, "Travel Journal Suspended",
        "Dear User,\r\nThank you for using the Travel Journal feature. Due to operational reasons, we are temporarily suspending this feature.\r\n"
        + "We appreciate your support and understanding. If you have any questions, feel free to contact us at:  \r\n"
        + Settings.Section<GiftSettings>("gifts").supportAddress + "\r\nBest regards,  \r\nThe Vantle Team",
        new() { [ItemId.Coin] = JournalCoins });
}
