/*
 * Home screen entry for the deep-dive journey, with a pearl badge, a time label and hints. Pearls
 * won in a level are first noted in pearls and kept out of the badge; CheckCollectPearls then
 * takes them, plays their flight and hands it CountUp to raise the number. Other pearl changes
 * reach the badge at once through OnItemNumChanged. Each change of the badge goes through
 * ShowPearls, which keeps the number in shown as the start of the next count.
 */
using System.Globalization;
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>The deep-dive journey: its pearls, whether they open the next stop, and its time left.</summary>
public sealed class HomePanel_DeepDiveJourney : HomeEntry
{
    private const int PearlsForTip = 70;
    private const int MostShown = 99;

    [Bound("Root/Pearls")] private readonly Shape badge = null!;
    [Bound("Root/Pearls/Amount")] private readonly MyText amount = null!;

    private readonly Earnings pearls = new();
    private int shown;

    private DeepDiveJourneyModel Model => this.GetModel<DeepDiveJourneyModel>();

    private DeepDiveJourneySystem Journey => this.GetSystem<DeepDiveJourneySystem>();

    public override void Refresh()
    {
        Show(Model.IsUnlocked());
        ShowRedPoint(false);
        ShowLabel(Journey.GetEndTimeFormatted().Text);
        // Leaves out pearls still waiting for their flight: 30 owned with 5 noted show as 25.
        ShowPearls(Journey.GetCollections() - pearls.Count);
    }

    /// <summary>Lets the pearls of the last level fly in; the seconds that this takes, 0 without any.</summary>
    public float CheckCollectPearls()
    {
        // The order matters: while the entry is hidden, Take is not reached and the noted pearls
        // stay.
        if (!IsShown || pearls.Take() is not { } gain) return 0;
        return Home.Flights.Play("pearl", gain, Icon.Node, CountUp);
    }

    /// <summary>Explains the journey, and later what many pearls are good for; once each. True when it did.</summary>
    public bool TryShowGuide()
    {
        if (!IsShown || pearls.Count > 0 || Model.IsPeriodEnded() || !UIMgr.S.IsBackHomePanel()) return false;
        if (!Journey.HasShownNewEventBubble())
        {
            ShowsHand = true;
            ShowTip(I18NMgr.GetCurStr(LanguageDefine.deep_dive_unlock), isBelow: true);
            Journey.MarkNewEventBubbleShown();
            return true;
        }
        // Reached only once the first hint is marked as shown, so one call gives at most one hint;
        // this one needs 70 pearls or more.
        if (Journey.HasShownPearlsBubble() || Journey.GetCollections() < PearlsForTip) return false;
        ShowTip(I18NMgr.GetCurStr(LanguageDefine.deep_dive_toast), isBelow: true);
        Journey.MarkPearlsBubbleShown();
        return true;
    }

    /// <summary>The player is back from a popup that stood in the way of the hints.</summary>
    public void RefreshInHome() => TryShowGuide();

    public void RefreshAfterLeaveHome()
    {
        ShowsHand = false;
        // Draws the same number again, which settles the badge's colour anew.
        ShowPearls(shown);
    }

    protected override void Listen()
    {
        RefreshOn(EventID.LevelPass, EventID.DeepDiveJourneyPeriodCompleted);
        On(EventID.DeepDiveJourneyForceRefreshPearl, (_, _) =>
        {
            // Drops the noted gain, so that Refresh shows the pearls without waiting for a flight.
            pearls.Take();
            Refresh();
        });
        On<ItemNumChange>(OnItemNumChanged);
    }

    protected override void OnSecond() => ShowLabel(Journey.GetEndTimeFormatted().Text);

    protected override void OnBtn()
    {
        AudioHelper.PlaySound(1);
        ShowsHand = false;
        if (Model.IsUnlocked()) Journey.OpenDeepDiveJourneyPanel();
        else ShowTip($"Available after Level {DeepDiveJourneyModel.UnlockLevel}");
    }

    private void OnItemNumChanged(ItemNumChange change)
    {
        if (change.Item != ItemId.Pearl) return;
        if (change.Reason == ItemReason.WonLevel) pearls.Note(change);
        else ShowPearls(Journey.GetCollections() - pearls.Count);
    }

    private void CountUp() => Tween.Int(shown, Journey.GetCollections(), EarningsFlight.CountSeconds, ShowPearls).BindTo(Node);

    private void ShowPearls(int count)
    {
        shown = count;
        badge.Node.Active = count > 0;
        // 99 shows as 99 and 100 as 99+; only the text is capped, shown keeps the real count.
        amount.Value = count > MostShown ? $"{MostShown}+" : count.ToString(CultureInfo.InvariantCulture);
        badge.StyleName = Journey.CanOpenWith(count) ? "badge red" : "badge blue";
    }
}
