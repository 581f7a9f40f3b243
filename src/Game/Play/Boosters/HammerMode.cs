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
        IsOn = true;
        Node.Active = dim.Active = tip.Active = true;
        lifted = panel.Run.Board.Grid.GetHammerCards().ConvertAll(panel.Board.GetMono);
        var order = Node.Get<Canvas>()!.Order + 1;
        lifted.ForEach(view => view.TryAddCanvas(order));
        var target = GamePanel.Guides.IsComplete(Lesson) ? null : lifted.Find(view => view.card is LockCard);
        hand.Active = target != null;
        if (target != null) hand.Position = target.Node.Position;
    }

    /// <summary>Strikes a card. The board changes at once; the screen catches up when the hammer has come down.</summary>
    public async Task Strike(CardMono view)
    {
        const float swing = 0.4f, rest = 0.25f;
        if (!lifted.Contains(view)) return;
        var run = panel.Run;
        using (run.Touch.Close())
        {
            GamePanel.Guides.Complete(Lesson);
            End();
            run.Progress.costHammerNum++;
            panel.Board.Pause();
            var isHit = run.Board.Grid.Hammer(view.card);
            panel.Reports.Send("Prop_Cost_Hammer", ("Cloud_Label", run.config.label ?? ""));
            if (isHit) panel.ImmediateSave();

            Node.Active = strike.Active = true;
            dim.Active = tip.Active = hand.Active = false;
            Swing(view.Node.Position, swing);
            await Wait.Seconds(swing, panel.Board.Cards);
            AudioHelper.PlaySound(HammerStrikes);
            VibrateHelper.VibrateTest(1);
            panel.Board.Resume();
            await Wait.Seconds(rest, panel.Board.Cards);
            Node.Active = strike.Active = false;
        }
        panel.Remain.Refresh(run.Board.Grid.GetRemainCardCount());
        panel.TryGameOver();
    }

    /// <summary>Ends the mode without a strike; the player keeps the hammer.</summary>
    public void PutBack()
    {
        if (!IsOn) return;
        End();
        this.GetModel<ItemModel>().AddItem(ItemId.Hammer, 1, ItemReason.BoosterUse);
    }

    /// <summary>The hammer is held from the middle of the screen, so that it never hangs over its edge.</summary>
    private void Swing(Vector2 target, float seconds)
    {
        const float reach = 185, lifted = -35, down = 40;
        var side = target.X > 0 ? -1 : 1;
        strike.Position = target + new Vector2(side * reach, -30);
        strike.Scale = new(side, 1);
        strike.Rotation = 0;
        strike.RotateTo(side * lifted, seconds * 0.6f).SetEase(Ease.OutQuad);
        strike.RotateTo(side * down, seconds * 0.4f).SetDelay(seconds * 0.6f).SetEase(Ease.InQuad);
    }

    private void End()
    {
        IsOn = false;
        Node.Active = false;
        lifted.ForEach(view => view.TryRemoveCanvasAndGrap());
    }
}
