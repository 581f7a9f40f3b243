using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>The star box: fills with the stars of the levels and opens when it is full.</summary>
public sealed class HomePanel_Box : HomeEntry
{
    private const int GuideBox = 1001;
    private const int SpareBox = 2;

    private readonly Earnings stars = new();
    private int starCount;
    private bool isClaiming;

    /// <summary>A box is being opened. Whatever became of it, it is over when its screens are gone.</summary>
    public bool IsClaiming => isClaiming && !UIMgr.S.IsBackHomePanel();

    private StarBoxSystem Boxes => this.GetSystem<StarBoxSystem>();

    public override void Refresh()
    {
        var (have, need) = Boxes.GetProgress();
        // Those of the last level are still to fly in.
        ShowStars(Math.Clamp(have - stars.Count, 0, need));
    }

    /// <summary>Lets the stars of the last level fly in; the seconds that this takes, 0 without any.</summary>
    public float CollectStar() => IsShown && stars.Take() is { } gain ? CollectStars(gain) : 0;

    /// <summary>Opens the box of the next tier; false while another one is being opened.</summary>
    /// <param name="callBack">Runs when the player has taken the reward.</param>
    /// <param name="openBoxId">The box of the lesson, or 0 for that of the tier.</param>
    public bool ClaimBox(Action? callBack, int openBoxId = 0)
    {
        if (IsClaiming) return false;
        isClaiming = true;
        var tier = Boxes.CanReward().Tier;
        var box = openBoxId == GuideBox ? GuideBox : tier?.boxId ?? SpareBox;
        var extra = this.GetSystem<DeepDiveJourneySystem>().IsActive() && tier is { extra_reward: [var item, var count] } ? (item, count) : default;
        BoxPanel.Open(box, "BlueBox_2", screen => OpenBox(screen, box, extra, callBack));
        return true;
    }

    protected override void Listen()
    {
        RefreshOn(EventID.StarBoxReceive, EventID.RefreshStarCount);
        On<ItemNumChange>(change =>
        {
            if (change.Item == ItemId.Star) stars.Note(change);
        });
    }

    protected override void OnBtn() => OnBoxBtn();

    private float CollectStars(Earnings.Gain gain) =>
        Home.Flights.Play("star", gain, Icon.Node, () => Tween.Int(starCount, Boxes.GetProgress().Current, EarningsFlight.CountSeconds, ShowStars).BindTo(Node));

    private void OnBoxBtn()
    {
        if (Boxes.CanOpen()) ClaimBox(null);
        else BoxInfoPanel.Open(Boxes.CanReward().Tier);
        AudioHelper.PlaySound(1);
    }

    /// <summary>The reward belongs to the player before anything of it is shown.</summary>
    private void OpenBox(BoxPanel screen, int box, (int Item, int Count) extra, Action? callBack)
    {
        if (this.GetSystem<BoxSystem>().OpenBox(box, ItemReason.StarBox, true) is not [var drawnItem, var drawnCount])
        {
            screen.CloseSelfPanel();
            End();
            return;
        }
        var record = SaveDataMgr.S.GetData<StarBoxData>();
        if (box == GuideBox) record.AddGuideBoxReviewCount(1);
        else record.AddBoxReviewCount(1);
        List<(int, int)> rewards = [(drawnItem, drawnCount)];
        if (extra.Count > 0)
        {
            this.GetModel<ItemModel>().AddItem(extra.Item, extra.Count, ItemReason.StarBox);
            rewards.Add(extra);
        }
        EventReportMgr.S.ReportEventByConfig(GameReportEvents.Home_Starbox_Claim, new() { ["Starbox_reward"] = $"{drawnItem}_{drawnCount}" });
        RewardPanel.Open(rewards, End, () =>
        {
            screen.CloseSelfPanel();
            EnumEventSystem.S.Send(EventID.StarBoxReceive);
        });

        void End()
        {
            isClaiming = false;
            callBack?.Invoke();
            this.GetSystem<NotificationSystem>().TryShowPrePanel(2);
        }
    }

    private void ShowStars(int count)
    {
        starCount = count;
        var need = Boxes.GetProgress().Need;
        ShowLabel($"{Figures.Write(count)}/{Figures.Write(need)}");
        ShowRedPoint(count >= need && Boxes.CanOpen());
    }
}
