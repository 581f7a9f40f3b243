using System.Numerics;
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>
/// The hammer waits for the card that it is to strike: those that it can hit stand above a dimmed screen. It can be put back.
/// </summary>
public sealed class HammerMode : MyBehaviour
{
    private const int HammerStrikes = 22;
    private const string Lesson = "guide_propHammer";

    [Bound] private readonly Node dim = null!, tip = null!, hand = null!, strike = null!;
    [Bound] private readonly MyButton hammerMaskBtn = null!;

    private GamePanel panel = null!;
    private List<CardMono> lifted = [];

    /// <summary>The next tap strikes.</summary>
    public bool IsOn { get; private set; }

    public void Init(GamePanel owner)
    {
        PageBinding.Bind(this);
        panel = owner;
        hammerMaskBtn.AddListener(PutBack);
    }

    public void Begin()
    {
        if (IsOn) return;
        IsOn = true;
        panel.Held.Hold(ItemId.Hammer);
        Node.Active = dim.Active = tip.Active = true;
        tip.Position = panel.BoardFrame.ToWorldPoint(new(0, -panel.BoardFrame.Height / 2));
        lifted = panel.Run.Board.Grid.GetHammerCards().ConvertAll(panel.Board.GetMono);
        var order = Node.Get<Canvas>()!.Order + 1;
        lifted.ForEach(view => view.TryAddCanvas(order));
        var target = GamePanel.Guides.IsComplete(Lesson) ? null : lifted.Find(view => view.card is LockCard);
        hand.Active = target != null;
        if (target == null) return;
        hand.Position = target.Node.Position;
        GameHelper.TryAddCanvas(hand, order + 1, click: false);
    }

    /// <summary>Strikes a card. The board changes at once; the screen catches up when the hammer has come down.</summary>
    public async Task Strike(CardMono view)
    {
        if (!lifted.Contains(view)) return;
        var run = panel.Run;
        using (new StillBoard(panel))
        {
            GamePanel.Guides.Complete(Lesson);
            End();
            if (!run.Board.Grid.Hammer(view.card))
            {
                panel.Held.GiveBack();
                return;
            }
            panel.Held.Spend();
            run.Progress.costHammerNum++;
            panel.GetSystem<DailyTaskSystem>().CountBooster();
            panel.ImmediateSave();
            panel.Reports.Send(GameReportEvents.Prop_Cost_Hammer, ("Cloud_Label", run.config.label ?? ""));
            await Swing(view.Node.Position);
        }
        EnumEventSystem.S.Send(EventID.GridInfoRefresh);
        panel.TryGameOver();
    }

    /// <summary>Ends the mode without a strike; the player keeps the hammer.</summary>
    public void PutBack()
    {
        if (!IsOn) return;
        End();
        panel.Held.GiveBack();
    }

    /// <summary>The hammer is held from the middle of the screen, so that it never hangs over its edge.</summary>
    private async Task Swing(Vector2 target)
    {
        const float seconds = 0.4f, restSeconds = 0.25f;
        const float reach = 185, raised = -35, down = 40;
        var side = target.X > 0 ? -1 : 1;
        Node.Active = strike.Active = true;
        dim.Active = tip.Active = hand.Active = false;
        (strike.Position, strike.Scale, strike.Rotation) = (target + new Vector2(side * reach, -30), new(side, 1), 0);
        strike.RotateTo(side * raised, seconds * 0.6f).SetEase(Ease.OutQuad);
        strike.RotateTo(side * down, seconds * 0.4f).SetDelay(seconds * 0.6f).SetEase(Ease.InQuad);
        try
        {
            await Wait.Seconds(seconds, panel.Board.Cards);
            AudioHelper.PlaySound(HammerStrikes);
            VibrateHelper.VibrateTest(1);
            panel.Board.Resume();
            await Wait.Seconds(restSeconds, panel.Board.Cards);
        }
        finally
        {
            Node.Active = strike.Active = false;
        }
    }

    private void End()
    {
        IsOn = false;
        Node.Active = false;
        lifted.ForEach(view => view.TryRemoveCanvasAndGrap());
    }
}
