using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>Tells a new player what reminders are good for, before the device asks him.</summary>
[UIInfoConfig(nameof(PushPreAuthPanel))]
public sealed class PushPreAuthPanel : AbstractPanel
{
    [Bound] private readonly MyButton yesBtn = null!;
    [Bound("Sheet/Close")] private readonly MyButton closeBtn = null!;

    private Action<bool>? _callback;

    /// <param name="answer">Hears whether the player wants them.</param>
    public static void Open(Action<bool> answer) => UIMgr.S.OpenTopPanel<PushPreAuthPanel>(answer);

    protected override void OnPanelOpen(object?[]? args)
    {
        base.OnPanelOpen(args);
        _callback = args?.FirstOrDefault() as Action<bool>;
    }

    protected override void AddEvent()
    {
        OnClick(yesBtn, () => Answer(true));
        OnClick(closeBtn, () => Answer(false));
    }

    private void Answer(bool isAllowed)
    {
        CloseSelfPanel();
        _callback?.Invoke(isAllowed);
    }
}
