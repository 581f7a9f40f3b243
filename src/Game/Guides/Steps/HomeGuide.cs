using ZendaFramework;

namespace MainGame;

/// <summary>A lesson that begins on the bare home screen. One that had to close early comes again with the home screen's next popups.</summary>
public abstract class HomeGuide : StepGuide
{
    protected static HomePanel Home => UIMgr.S.FindPanel<HomePanel>()!;

    /// <summary>
    /// Recorded as complete when the lesson begins, and taken back if it is postponed. Null for a lesson that keeps its own record.
    /// </summary>
    protected abstract string? GuideName { get; }

    /// <summary>After the last step the home screen shows what else is due. Off for a lesson that leads on to another screen.</summary>
    protected abstract bool RestartsHomePopups { get; }

    /// <summary>The player has seen what matters: if the lesson closes early from here on, it does not come again.</summary>
    protected bool IsTaught { private get; set; }

    protected override AbstractPanel? FindScreen() => UIMgr.S.FindPanel<HomePanel>();

    protected override void OnBegin()
    {
        if (GuideName != null) Guides.Complete(GuideName);
    }

    protected override void OnPostponed()
    {
        if (GuideName != null && !IsTaught) Guides.UnComplete(GuideName);
    }

    protected override void AfterCompleted()
    {
        if (RestartsHomePopups) new TryHomepanelGuide().Send();
    }
}
