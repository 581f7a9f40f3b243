using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>A box that opens. Arguments: the box, its look. Whoever opened the screen closes it.</summary>
[UIInfoConfig(nameof(BoxPanel))]
public sealed class BoxPanel : AbstractPanel
{
    private const float OpenSeconds = 1;

    [Bound("SafeArea/Ani_BoxOpen")] private readonly Rig aniBoxOpen = null!;

    /// <summary>Runs when the box is open.</summary>
    public Action? boxOpenCallback { get; set; }

    protected override void OnPanelOpen(object?[]? args)
    {
        base.OnPanelOpen(args);
        aniBoxOpen.SetSkin(ListHelper.TryGet(args, 1, "BlueBox"));
        Open(ListHelper.TryGet(args, 0, 0)).Forget();
    }

    private async Task Open(int boxId)
    {
        aniBoxOpen.Play("Open");
        await WaitForSeconds(OpenSeconds);
        VibrateHelper.VibrateTest(1);
        try
        {
            boxOpenCallback?.Invoke();
        }
        catch
        {
            // Whoever opened the screen will not close it now.
            CloseSelfPanel();
            throw;
        }
        SendEvent(EventID.BoxOpen, boxId);
    }
}
