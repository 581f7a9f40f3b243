/*
 * Shows the pack on offer beside its free reward and lets the player buy the one and take the
 * other. A purchase only refreshes the panel, which then turns the right button green.
 * TryReciveFree is the one way to the reward, used by that button and by closing; the system has
 * moved to the next pack by the time the reward panel opens. When the series is over, the panel
 * closes itself.
 */
using Cardwise.Host;
using ZendaFramework;
using static System.FormattableString;

namespace MainGame;

/// <summary>The picnic: a pack on the left, and on the right the free reward that buying it unlocks.</summary>
[UIInfoConfig(nameof(FoolDayPackPanel))]
public sealed class FoolDayPackPanel : PackSeriesPanel
{
    private const int FromQueue = 0;

    [Bound] private readonly Node left = null!, right = null!;
    [Bound] private readonly MyButton leftBtn = null!, rightBtn = null!;
    [Bound] private readonly Animator lockImg = null!;
    [Bound("Sheet/Body/Mark/Body/Label")] private readonly MyText mulTxt = null!;

    private bool oldCanReciveBonus;

    protected override FoolDaySystem Series => this.GetSystem<FoolDaySystem>();

    /// <summary>The shop's entry for the pack on offer.</summary>
    public int GetBuyId() => Series.GetShopId();

    public void RefreshAll()
    {
        if (Series.IsOver())
        {
            CloseSelfPanel();
            return;
        }
        RefreshGoods();
        ShowTerms(leftBtn, Series.GetData().buyCount);
        RefreshBtns();
    }

    /// <summary>False when no free reward is waiting.</summary>
    public bool TryReciveFree(bool refreshAll)
    {
        if (Series.TryClaim() is not { } rewards) return false;
        // Asked after the claim, since only the claim can complete the series.
        if (Series.IsOver()) RewardPanel.Open(rewards, () => new TryHomepanelGuide().Send(), WhileOpen(CloseSelfPanel));
        else RewardPanel.Open(rewards, refreshAll ? WhileOpen(RefreshAll) : null);
        return true;
    }

    protected override void OnPanelOpen(object?[]? args)
    {
        base.OnPanelOpen(args);
        // Only an opening whose first argument is 0 is reported here; one without arguments is
        // not.
        if (args is [FromQueue, ..]) Report(GameReportEvents.bundle_pop, GetBuyId(), FromQueue);
        RefreshAll();
    }

    protected override void AddEvent()
    {
        base.AddEvent();
        OnClick(leftBtn, OnBuyBtn);
        OnClick(rightBtn, OnFreeBtn);
    }

    protected override void OnPackTaken() => RefreshAll();

    protected override void OnCloseBtn()
    {
        // A reward that is still waiting is handed over rather than left behind. The panel closes
        // right after, so it needs no refresh.
        TryReciveFree(refreshAll: false);
        CloseSelfPanel();
    }

    /// <summary>
    /// The action runs later, from the reward panel, when this panel may already be closed.
    /// </summary>
    private Action WhileOpen(Action action) => () =>
    {
        if (hasOpen) action();
    };

    private void RefreshGoods()
    {
        // Without a pack or bonus row the goods stay as they were.
        if (Series.GetConfig() is not { } pack || Series.GetBonusConfig() is not { } bonus) return;
        // Keeps the decimal point in every language: 2.5 gives 2.5X.
        mulTxt.Value = Invariant($"{pack.valuex}X");
        foreach (var (prize, reward) in left.AllBelow<Prize>().Zip([pack.reward1, pack.reward2, pack.reward3])) prize.Show(reward[0], reward[1]);
        (int, int[])[] gifts = [(bonus.prop1_id, bonus.prop1_show), (bonus.prop2_id, bonus.prop2_show), (bonus.prop3_id, bonus.prop3_show)];
        foreach (var (prize, (item, show)) in right.AllBelow<Prize>().Zip(gifts))
        {
            prize.Show(item, show[0]);
            // The exact amount is drawn but not revealed, so the range replaces the number that
            // Show has just written.
            prize.Amount!.Value = FormatRange(show);
        }
    }

    private void RefreshBtns()
    {
        var can = Series.CanReciveBonus();
        leftBtn.SetColor(can ? "grey" : "green");
        rightBtn.SetColor(can ? "green" : "grey");
        // Played only on a change. The old value starts as false, so a lock that is shut from the
        // start does not move.
        if (can != oldCanReciveBonus) lockImg.Play(can ? "Open" : "Shut");
        oldCanReciveBonus = can;
    }

    private void OnFreeBtn()
    {
        if (TryReciveFree(refreshAll: true)) return;
        // The lock shakes only while it is shut; the explanation appears either way.
        if (!oldCanReciveBonus) lockImg.Play("Shake");
        var words = I18NMgr.GetCurStr(LanguageDefine.holiday_free_toast);
        GameTipPanel.Open(rightBtn.Node.Position, words, true, distance: rightBtn.Node.Height / 2);
    }
}
