/*
 * Runs the recall, buy and restart buttons of the extra pile. Init is called once to bind them,
 * Begin supplies the run, and Refresh then derives their visibility, prices and colors from the
 * pile. A paid tap goes through TryPress, lets the pile call Pay, raises a counter in the progress
 * and ends in Finish, which saves, reports and refreshes. Begin must come before Refresh or any
 * tap, since all of them read the run.
 */
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>The buttons on the extra pile: one puts its open card back, one buys new cards for an empty stock. Both cost coins.</summary>
public sealed class PileButtons : MyBehaviour
{
    private const int Press = 23;
    private const int RecallShopPosition = 2;
    private const int BuyShopPosition = 3;
    private const float HoldSeconds = 2;

    [Bound] private readonly MyButton cancelBtn = null!, addBtn = null!, restartBtn = null!;
    [Bound("+CancelBtn/Content/CostTxt")] private readonly MyText cancelCostTxt = null!;
    [Bound("Ways/+AddBtn/Content/Price/Amount")] private readonly MyText addCostTxt = null!;
    [Bound("Ways/+RestartBtn/Label")] private readonly MyText restartBtnTxt = null!;

    private LevelRun run = null!;

    /// <summary>Beside the offer of new cards the new start takes the place of the stock. Who still turns cards there does not want it.</summary>
    private float restartsFrom;

    private ItemModel Items => this.GetModel<ItemModel>();

    private VantleExtraGrid Pile => run.Board.Extra;

    public void Init(Action restart)
    {
        PageBinding.Bind(this);
        cancelBtn.AddListener(OnCancelBtn);
        addBtn.AddListener(OnAddBtn);
        restartBtn.AddListener(() =>
        {
            // The wait applies only while the offer of new cards is visible; without it a restart
            // is accepted at once.
            if (!addBtn.Node.Active || Engine.Current.Clock.Time >= restartsFrom) restart();
        });
    }

    /// <summary>Another run has begun.</summary>
    public void Begin(LevelRun newRun) => run = newRun;

    /// <summary>Shows what can be done now; grey is what the player has too few coins for.</summary>
    public void Refresh()
    {
        RefreshCancelBtn();
        RefreshAddBtn();
        RefreshRestartBtn();
    }

    private void RefreshCancelBtn() => Show(cancelBtn, cancelCostTxt, "blue", Pile.CanCancel(), Pile.GetCancelCost());

    private void RefreshAddBtn()
    {
        // This must read the button before Show changes it. The time moves on with each refresh
        // while the button is hidden and stands still once it is visible: shown at second 10, it
        // lets a restart through from second 12, even if another refresh comes at 11.
        if (!addBtn.Node.Active) restartsFrom = Engine.Current.Clock.Time + HoldSeconds;
        Show(addBtn, addCostTxt, "green", Pile.CanAdd(), Pile.GetAddCost());
        // Sent on each refresh, not only on a change, so listeners must cope with repeats. The
        // offers of help use it to propose free cards.
        new ExtraAddBtnDisplay(Pile.CanAdd()).Send();
    }

    private void RefreshRestartBtn()
    {
        restartBtn.Node.Active = Pile.CanRestart(run.Progress.submitWordList.Count > 0);
        restartBtnTxt.Value = GamePanelHelper.GetRestartLabel(run.gamePlayType);
    }

    /// <summary>
    /// A button the player cannot afford turns grey but still takes taps, because Pay then leads to
    /// the shop.
    /// </summary>
    private void Show(MyButton button, MyText label, string color, bool isShown, int cost)
    {
        button.Node.Active = isShown;
        label.Value = Figures.Write(cost);
        button.SetColor(Items.ItemEnough(ItemId.Coin, cost) ? color : "grey");
    }

    private void OnCancelBtn()
    {
        // The pile gets the payment as a callback. If the tap is refused or the recall fails,
        // nothing is counted, saved or reported.
        if (!TryPress() || !Pile.Recall(cost => Pay(cost, ItemReason.Recall, RecallShopPosition))) return;
        run.Progress.recallExtraNum++;
        cancelBtn.Node.GetOrAdd<Group>().AsksSince = Engine.Current.Pointer.Time;
        Finish(GameReportEvents.game_orange_recall);
    }

    private void OnAddBtn()
    {
        if (!TryPress() || !Pile.Buy(cost => Pay(cost, ItemReason.BuyCards, BuyShopPosition))) return;
        run.Progress.buyExtraNum++;
        Finish(GameReportEvents.game_orange_purchase);
    }

    /// <summary>
    /// Sound and vibration answer each press, even one that the run does not accept at the moment.
    /// </summary>
    private bool TryPress()
    {
        AudioHelper.PlaySound(Press);
        VibrateHelper.VibrateTest(1);
        return run.TakesTaps;
    }

    /// <summary>
    /// Returns true only after the coins are taken. With too few it opens the shop and returns
    /// false, so the purchase is not resumed by itself.
    /// </summary>
    private bool Pay(int cost, int reason, int shopPosition)
    {
        if (Items.ItemEnough(ItemId.Coin, cost))
        {
            Items.RemoveItem(ItemId.Coin, cost, reason);
            return true;
        }
        this.GetSystem<ShopSystem>().TryShowShopPopPanel(shopPosition, isInGame: true);
        return false;
    }

    /// <summary>
    /// Callers raise their counter first, so that the saved run already contains it.
    /// </summary>
    private void Finish(string report)
    {
        RunStore.Save(run);
        run.Reports.Send(report);
        Refresh();
    }
}
