/*
 * Shows a newly taken photo and holds the caller's callback until the panel closes, so the page's
 * unlock animation starts only then.
 */
using ZendaFramework;

namespace MainGame;

/// <summary>The photo that was just taken.</summary>
[UIInfoConfig(nameof(JournalUnlockPhotoPanel))]
public sealed class JournalUnlockPhotoPanel : JournalPhotoPopup
{
    private Action? onClose;

    /// <param name="onClose">Runs when it closes, in whichever way.</param>
    public static void Open(Subject shown, Action onClose) =>
        UIMgr.S.OpenPanel<JournalUnlockPhotoPanel>(shown.Photo, shown.Title, shown.Description, shown.Scale, onClose);

    protected override void OnPanelOpen(object?[]? args)
    {
        base.OnPanelOpen(args);
        if (!ShowPhoto(args)) return;
        // The callback is argument 4, right after the four fields of the subject.
        onClose = ListHelper.TryGet<Action?>(args, 4, null);
        AudioHelper.PlaySoundByName("camera_nap");
    }

    protected override void OnClose()
    {
        base.OnClose();
        onClose?.Invoke();
    }
}
