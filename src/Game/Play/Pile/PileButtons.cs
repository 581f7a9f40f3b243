using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>The buttons on the extra pile: the stock itself, one that puts its open card back and one that buys new cards for an empty stock. These two cost coins.</summary>
public sealed class PileButtons : MyBehaviour
{
    private const int Press = 23;
    private const int RecallShopPosition = 2;
    private const int BuyShopPosition = 3;
    private const float RecallSeconds = 0.5f;
    private const float HoldSeconds = 2;

    [Bound] private readonly MyButton cancelBtn = null!, addBtn = null!, restartBtn = null!, stock = null!;
    [Bound("+CancelBtn/Content/CostTxt")] private readonly MyText cancelCostTxt = null!;
    [Bound("Ways/+AddBtn/Content/Price/Amount")] private readonly MyText addCostTxt = null!;
    [Bound("Ways/+RestartBtn/Label")] private readonly MyText restartBtnTxt = null!;

    private LevelRun run = null!;
    private Tween? recall;

    /// <summary>Until then the empty stock covers the button that takes its place.</summary>
    private float heldUntil;

    private ItemModel Items => this.GetModel<ItemModel>();

    private VantleExtraGrid Pile => run.Board.Extra;

    public void Init(Action restart, Action turn)
    {
        PageBinding.Bind(this);
        cancelBtn.AddListener(OnCancelBtn);
        addBtn.AddListener(OnAddBtn);
        restartBtn.AddListener(restart);
        stock.AddDownListener(() =>
        {
            heldUntil = Engine.Current.Clock.Time + HoldSeconds;
            turn();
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

    /// <summary>Who goes on turning cards does not want to begin anew, before he has rested or been elsewhere with the pointer.</summary>
    protected override void OnFrame()
    {
        if (!stock.Node.Rect.Contains(stock.Node.ToLocal(Engine.Current.Pointer.Position))) heldUntil = 0;
        stock.Get<RaycastTarget>()!.TakesTaps = !addBtn.Node.Active || Engine.Current.Clock.Time < heldUntil;
    }

    private void RefreshCancelBtn() => Show(cancelBtn, cancelCostTxt, "blue", Pile.CanCancel(), Pile.GetCancelCost());

    private void RefreshAddBtn()
    {
        Show(addBtn, addCostTxt, "green", Pile.CanAdd(), Pile.GetAddCost());
        new ExtraAddBtnDisplay(Pile.CanAdd()).Send();
    }

    private void RefreshRestartBtn()
    {
        restartBtn.Node.Active = Pile.CanRestart(run.Progress.submitWordList.Count > 0);
        restartBtnTxt.Value = GamePanelHelper.GetRestartLabel(run.gamePlayType);
    }

    private void Show(MyButton button, MyText label, string color, bool isShown, int cost)
    {
        button.Node.Active = isShown;
        label.Value = Figures.Write(cost);
        button.SetColor(Items.ItemEnough(ItemId.Coin, cost) ? color : "grey");
    }

    private void OnCancelBtn()
    {
        if (recall is { IsPlaying: true }) return;
        recall = Tween.Delay(RecallSeconds, () => { }).BindTo(Node);
        if (!TryPress() || !Pile.Recall(cost => Pay(cost, ItemReason.Recall, RecallShopPosition))) return;
        run.Progress.recallExtraNum++;
        Finish(GameReportEvents.game_orange_recall);
    }

    private void OnAddBtn()
    {
        if (!TryPress() || !Pile.Buy(cost => Pay(cost, ItemReason.BuyCards, BuyShopPosition))) return;
        run.Progress.buyExtraNum++;
        Finish(GameReportEvents.game_orange_purchase);
    }

    private bool TryPress()
    {
        AudioHelper.PlaySound(Press);
        VibrateHelper.VibrateTest(1);
        return run.TakesTaps;
    }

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

    private void Finish(string report)
    {
        RunStore.Save(run);
        run.Reports.Send(report);
        Refresh();
    }
}
