using Cardwise.Host;

namespace ZendaFramework;

public sealed partial class UIMgr
{
    private readonly Queue<OpenDialogCommand> waitingDialogs = new();
    private OpenDialogCommand? shownDialog;

    public enum DialogShowType
    {
        /// <summary>Waits until the queued dialog on the screen has closed.</summary>
        Normal = 0,

        /// <summary>At once, whatever is queued.</summary>
        ShowNew = 1,
    }

    public T? OpenDialogPanel<T>(params object?[] args) where T : AbstractPanel => OpenDialogPanel<T>(DialogShowType.Normal, true, null, args);

    public T? OpenDialogPanel<T>(DialogShowType showType, bool showAnim, Action<AbstractPanel>? openAction, params object?[] args)
        where T : AbstractPanel =>
        UIInfoConfigAttribute.Of(typeof(T)) is { hashID: var uiID } ? OpenDialogPanel(uiID, showType, showAnim, openAction, args) as T : null;

    /// <summary>Shows a dialog when its turn comes. One that waits already is not queued a second time.</summary>
    /// <param name="showAnim">Off: a <see cref="BaseDialogPanel"/> neither pops in nor shrinks away.</param>
    public AbstractPanel? OpenDialogPanel<T>(T uiID, DialogShowType showType, bool showAnim, Action<AbstractPanel>? openAction, params object?[] args)
        where T : struct
    {
        var command = new OpenDialogCommand(UIDataTable.ToId(uiID), showAnim, openAction, args);
        if (showType == DialogShowType.ShowNew) return OpenPanel(uiID, PanelType.Top, command.OnOpen, args);
        if (waitingDialogs.Any(waiting => waiting.UIID == command.UIID)) return null;
        waitingDialogs.Enqueue(command);
        return TryDoCommand();
    }

    /// <summary>Forgets the dialogs that wait. The one on the screen stays.</summary>
    public void ClearAllDialogPanel()
    {
        waitingDialogs.Clear();
        shownDialog = null;
    }

    /// <summary>One more closed panel of a kind is kept for reuse, until <see cref="UnShortCachePanel{T}"/>.</summary>
    public void ShortCachePanel<T>(T uiID) where T : struct
    {
        if (UIDataTable.Get(uiID) is { } data) data.shortCacheCount++;
    }

    public void UnShortCachePanel<T>(T uiID, bool clean) where T : struct
    {
        if (UIDataTable.Get(uiID) is not { } data) return;
        data.shortCacheCount--;
        if (data.cacheCount < 1 && clean) DestroyCached(info => info.data.cacheCount < 1);
    }

    private AbstractPanel? TryDoCommand()
    {
        if (shownDialog != null || !waitingDialogs.TryDequeue(out var next)) return null;
        shownDialog = next;
        var panel = OpenPanel(next.UIID, PanelType.Top, opened =>
        {
            next.OnOpen(opened);
            opened.RegisterCloseAction(OnClosed);
        }, next.Args);
        // One that can never open counts as closed, or the others would wait for ever.
        if (panel == null && GetPanelFromActive(next.UIID) is { } info) ContinueIfNeverOpened(info, OnClosed).Forget();
        else if (panel == null) OnClosed();
        return panel;

        void OnClosed()
        {
            if (shownDialog != next) return;
            shownDialog = null;
            TryDoCommand();
        }
    }

    private static async Task ContinueIfNeverOpened(PanelInfo info, Action go)
    {
        if (await info.WhenOpened() == null) go();
    }

    private sealed record OpenDialogCommand(int UIID, bool ShowAnim, Action<AbstractPanel>? OpenAction, object?[] Args)
    {
        public void OnOpen(AbstractPanel panel)
        {
            if (!ShowAnim && panel is BaseDialogPanel dialog) dialog.showAnim = false;
            OpenAction?.Invoke(panel);
        }
    }
}
