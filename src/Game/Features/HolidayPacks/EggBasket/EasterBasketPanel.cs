/*
 * Draws the current round from the saved record: the pack with its price or its bought sign, and a
 * fresh copy of the egg template for each egg. Buying the pack redraws the upper part and starts
 * the first countdown. An egg that is claimed calls OpenEggPanel, which waits for the burst, shows
 * the rewards and then goes on to the next egg or the next round. The rewards are already in the
 * player's hands by then; this panel only shows them.
 */
using System.Numerics;
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>Pumpkin night: the pack of this round, and below it the eggs that come with it, dressed as pumpkins.</summary>
[UIInfoConfig(nameof(EasterBasketPanel))]
public sealed class EasterBasketPanel : PackSeriesPanel
{
    private const int MostInOneRow = 4;
    private const float OpeningSeconds = 0.7f;
    private const float NextRoundSeconds = 0.66f;

    [Bound] private readonly Node sheet = null!, iapConnect = null!, iapSuccess = null!;
    [Bound] private readonly MyButton iapBtn = null!;
    [Bound] private readonly GridGroup itemConnect = null!;
    [Bound("Sheet/Templates/Item")] private readonly Node item = null!;
    [Bound("Sheet/Ribbon/Label")] private readonly MyText bundleTxt = null!;

    private readonly List<EasterBonusItem> bonusItems = [];
    private bool isEggOpening;

    protected override EasterBasketSystem Series => this.GetSystem<EasterBasketSystem>();

    private HalloweenData25 Data => Series.GetData();

    /// <param name="frist">The eggs come in one after the other.</param>
    public void RefreshAll(bool frist)
    {
        RefreshPack();
        RefreshBonus(frist);
    }

    /// <summary>Lets an egg burst, and then shows what the player has already got from it.</summary>
    public async Task OpenEggPanel(int round, List<(int, int)> rewards)
    {
        isEggOpening = true;
        await WaitForSeconds(OpeningSeconds);
        isEggOpening = false;
        RewardPanel.Open(rewards, () =>
        {
            // The claim has already moved groupIndex on if this was the round's last egg. An equal
            // index thus means that the round continues and the next countdown may start; after
            // the very last egg the index stays, and TryOpenNextEgg finds nothing to start. The
            // panel may have been closed meanwhile, hence hasOpen.
            if (round == Data.groupIndex) Series.TryOpenNextEgg();
            else if (hasOpen) ShowNextRound().Forget();
        });
    }

    protected override void OnUIInit()
    {
        base.OnUIInit();
        Series.TryFixEndTime();
    }

    protected override void OnPanelOpen(object?[]? args)
    {
        base.OnPanelOpen(args);
        Report(GameReportEvents.bundle_pop, Series.GetShopId(), OpenPosition);
        RefreshAll(frist: true);
    }

    protected override void AddEvent()
    {
        base.AddEvent();
        OnClick(iapBtn, OnBuyBtn);
    }

    protected override void OnPackTaken() => RefreshPack();

    protected override void OnCloseBtn()
    {
        // Closing waits until the burst is over, so that the rewards appear over an open panel.
        if (!isEggOpening) CloseSelfPanel();
    }

    private void RefreshPack()
    {
        bundleTxt.Value = I18NMgr.GetCurStr(LanguageDefine.holiday_gifts, Data.GetBundleCount());
        ShowTerms(iapBtn, Data.buyCount);
        iapConnect.Active = !Series.IsPackBought;
        iapSuccess.Active = Series.IsPackBought;
        // Does nothing while the pack is unpaid or a countdown has begun, so each redraw may call
        // it.
        Series.TryOpenNextEgg();
        var goods = GameIAPMgr.S.GetShopItemInfoById(Series.GetShopId())?.reward ?? [];
        // The prizes are looked up even when iapConnect has just been switched off; surplus prizes
        // or goods are skipped by Zip.
        foreach (var (prize, reward) in iapConnect.AllBelow<Prize>(includeInactive: true).Zip(goods)) prize.Show(reward[0], reward[1]);
    }

    private void RefreshBonus(bool frist)
    {
        bonusItems.ForEach(egg => egg.Node.Destroy());
        bonusItems.Clear();
        MakeRoomFor(Series.GetEggs());
        itemConnect.Get<Animator>()!.Play("Rest");
        for (var i = 0; i < Series.GetEggs(); i++)
        {
            var egg = item.Copy(itemConnect.Node).Get<EasterBonusItem>()!;
            egg.Init(Data.groupIndex, i, this);
            // The third egg, with i = 2, starts after 0.15 + 0.2 = 0.35 seconds.
            if (frist) egg.Enter(0.15f + 0.1f * i);
            bonusItems.Add(egg);
        }
    }

    /// <summary>Many eggs stand in two rows, and the sheet grows for them.</summary>
    private void MakeRoomFor(int eggs)
    {
        var rows = eggs > MostInOneRow ? 2 : 1;
        var (grid, gap) = (itemConnect.Node, itemConnect.Spacing);
        // Rounds up: 5 or 6 eggs in two rows need 3 columns. The lower limit of 1 keeps the
        // division below valid when there are no eggs.
        itemConnect.Columns = Math.Max((eggs + rows - 1) / rows, 1);
        // Columns share the width without a gap after the last: 1000 wide with gaps of 20 and 3
        // columns gives 1020 / 3 - 20 = 320.
        itemConnect.CellSize = itemConnect.CellSize with { X = (grid.Width + gap.X) / itemConnect.Columns - gap.X };
        // Measured against the grid's present height, so a round with fewer rows shrinks the sheet
        // again.
        var growth = rows * (itemConnect.CellSize.Y + gap.Y) - gap.Y - grid.Height;
        grid.Size += new Vector2(0, growth);
        sheet.Size += new Vector2(0, growth);
    }

    private async Task ShowNextRound()
    {
        itemConnect.Get<Animator>()!.Play("EB_Up_Ani");
        await WaitForSeconds(NextRoundSeconds);
        RefreshAll(frist: true);
    }
}
