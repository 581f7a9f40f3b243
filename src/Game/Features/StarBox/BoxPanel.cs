using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>A box that opens. Whoever opened the screen closes it.</summary>
[UIInfoConfig(nameof(BoxPanel))]
public sealed class BoxPanel : AbstractPanel
{
    private const float OpenSeconds = 1;

    [Bound("SafeArea/Ani_BoxOpen")] private readonly Rig aniBoxOpen = null!;

    /// <summary>Runs when the box is open.</summary>
    public Action? boxOpenCallback { get; set; }

    /// <param name="skin">The look of the box.</param>
    /// <param name="whenBoxOpen">Closes the screen.</param>
    public static void Open(int boxId, string skin = "BlueBox", Action<BoxPanel>? whenBoxOpen = null) =>
        UIMgr.S.OpenPanel<BoxPanel>(panel => ((BoxPanel)panel).boxOpenCallback = () => whenBoxOpen?.Invoke((BoxPanel)panel), boxId, skin);

    protected override void OnPanelOpen(object?[]? args)
    {
        base.OnPanelOpen(args);
        aniBoxOpen.SetSkin(ListHelper.TryGet(args, 1, "BlueBox"));
        OpenBox(ListHelper.TryGet(args, 0, 0)).Forget();
    }

    private async Task OpenBox(int boxId)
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
        new BoxOpen(boxId).Send();
    }
}
