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

    public T? OpenDialogPanel<T>(params object?[] args) where T : AbstractPanel => OpenDialogPanel<T>(DialogShowType.Normal, null, args);

    /// <summary>Shows a dialog when its turn comes. One that waits already is not queued a second time.</summary>
    public T? OpenDialogPanel<T>(DialogShowType showType, Action<AbstractPanel>? openAction, params object?[] args) where T : AbstractPanel
    {
        if (UIInfoConfigAttribute.Of(typeof(T)) is not { hashID: var uiID }) return null;
        if (showType == DialogShowType.ShowNew) return OpenPanel(uiID, PanelType.Top, openAction, args) as T;
        if (waitingDialogs.Any(waiting => waiting.UIID == uiID)) return null;
        waitingDialogs.Enqueue(new(uiID, openAction, args));
        return TryDoCommand() as T;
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
        if (data.cacheCount >= 1 || !clean) return;
        foreach (var info in cached.FindAll(info => info.data.cacheCount < 1))
        {
            cached.Remove(info);
            info.abstractPanel?.Node.Destroy();
        }
    }

    private AbstractPanel? TryDoCommand()
    {
        if (shownDialog != null || !waitingDialogs.TryDequeue(out var next)) return null;
        shownDialog = next;
        var panel = OpenPanel(next.UIID, PanelType.Top, opened =>
        {
            next.OpenAction?.Invoke(opened);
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

    private sealed record OpenDialogCommand(int UIID, Action<AbstractPanel>? OpenAction, object?[] Args);
}
