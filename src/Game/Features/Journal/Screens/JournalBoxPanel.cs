using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>The gift of a full page opens. It only shows; what is in it was given before.</summary>
[UIInfoConfig(nameof(JournalBoxPanel))]
public sealed class JournalBoxPanel : AbstractPanel
{
    private const float OpenSeconds = 1.5f;
    private const float StaySeconds = 0.5f;

    [Bound("SafeArea/Ani_BoxOpen")] private readonly Rig aniBoxOpen = null!;

    /// <summary>Runs when the box is open.</summary>
    public Action? boxOpenCallback { get; set; }

    public Action? closeCallback { get; set; }

    protected override void OnPanelOpen(object?[]? args)
    {
        base.OnPanelOpen(args);
        aniBoxOpen.SetSkin("BlueBox_2");
        aniBoxOpen.Play("Open");
        TweenHelper.Delay(OpenSeconds, OnBoxOpen, Node);
        TweenHelper.Delay(OpenSeconds + StaySeconds, Leave, Node);
    }

    private void OnBoxOpen()
    {
        VibrateHelper.VibrateTest(1);
        boxOpenCallback?.Invoke();
    }

    private void Leave()
    {
        CloseSelfPanel();
        closeCallback?.Invoke();
    }
}
