using ZendaFramework;

namespace MainGame;

/// <summary>Floats over the play screen with the way to the word missions. Only that tile takes taps.</summary>
[UIInfoConfig(nameof(GameFloatingPanel))]
public sealed class GameFloatingPanel : AbstractPanel
{
    [Bound("SafeArea/+Root/+FloatingDragIcon_DailyTask/+DailyTask")] private readonly HomePanel_DailyTask dailyTask = null!;

    protected override void OnPanelOpen(object?[]? args) => dailyTask.Init(DailyTaskPanel.FromGame);

    protected override void OnClose() => dailyTask.Release();
}
