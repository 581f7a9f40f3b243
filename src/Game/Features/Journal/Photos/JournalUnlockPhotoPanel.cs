using ZendaFramework;

namespace MainGame;

/// <summary>The photo that was just taken. Its fifth argument is called when it closes, in whichever way.</summary>
[UIInfoConfig(nameof(JournalUnlockPhotoPanel))]
public sealed class JournalUnlockPhotoPanel : JournalPhotoPopup
{
    private Action? onClose;

    protected override void OnPanelOpen(object?[]? args)
    {
        base.OnPanelOpen(args);
        if (!ShowPhoto(args)) return;
        onClose = ListHelper.TryGet<Action?>(args, 4, null);
        AudioHelper.PlaySoundByName("camera_nap");
    }

    protected override void OnClose()
    {
        base.OnClose();
        onClose?.Invoke();
    }
}
