/*
 * Shows the number of cameras, and counts up to a new one when a flight ends. The field shown
 * holds the last number written, from which the next count starts; RefreshAll sets it at once and
 * puts out the glow.
 */
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>The cameras of the travel journal at the top of the home screen and of the journal. It glows while new ones arrive.</summary>
public sealed class Top_Camera : MyBehaviour
{
    private const float CountSeconds = 0.2f;
    private const float BreathSeconds = 0.1f;

    private readonly EventRegister events = new(EnumEventSystem.S);

    [Bound] private readonly MyText amount = null!;
    [Bound] private readonly Node glow = null!;

    private int shown;

    private JournalSystem Journal => this.GetSystem<JournalSystem>();

    protected override void OnCreate()
    {
        // Binding comes first, since RefreshAll already writes to amount and glow.
        PageBinding.Bind(this);
        RefreshAll();
        events.Register(EventID.ItemNumChangeEffect, (_, _) => RefreshAll());
        events.Register(EventID.CameraFlyFinish, OnCameraFlyFinish);
        Get<MyButton>()!.AddListener(Explain);
    }

    protected override void OnDestroy() => events.UnRegisterAll();

    public void RefreshAll()
    {
        glow.Active = false;
        amount.Value = Figures.Write(shown = Journal.GetCameras());
    }

    private void OnCameraFlyFinish(int key, object?[] args)
    {
        glow.Active = true;
        // Arguments are evaluated from left to right, so the old number is passed before shown is
        // overwritten: from 3 to 5 cameras it counts 3 to 5 and keeps 5.
        TweenHelper.DoNum(amount, shown, shown = Journal.GetCameras(), null, CountSeconds);
        Node.PunchScale(0.1f * Node.Scale, 2 * BreathSeconds, vibrations: 1, elasticity: 0);
    }

    private void Explain() =>
        GameTipPanel.Open(Node.Position, I18NMgr.GetCurStr(LanguageDefine.camera_toast), distance: Node.Height / 2);
}
