namespace ZendaFramework;

/// <summary>Leads from one panel to the next behind an effect: <c>TransitionHelper.CreateBuilder().SetNextPanelUIID(id).Open()</c>.</summary>
public static class TransitionHelper
{
    public static OpenParam CreateBuilder() => new();

    public sealed class OpenParam
    {
        public AbstractPanel? prePanel { get; private set; }

        /// <summary>The panel to open behind the cover; below 0 the screen is only covered and uncovered.</summary>
        public int nextPanelUIID { get; private set; } = -1;

        public bool needClosePrePanel { get; private set; }

        public object?[]? args { get; private set; }

        /// <summary>Without one the panels change at once.</summary>
        public ITransitionAction? action { get; private set; }

        public OpenParam SetNextPanelUIID<T>(T uiID) where T : struct
        {
            nextPanelUIID = UIDataTable.ToId(uiID);
            return this;
        }

        public OpenParam SetTransitionAction(ITransitionAction? effect)
        {
            action = effect;
            return this;
        }

        public OpenParam SetNeedClosePrePanel(bool closes)
        {
            needClosePrePanel = closes;
            return this;
        }

        public OpenParam SetPrePanel(AbstractPanel? panel)
        {
            prePanel = panel;
            return this;
        }

        public OpenParam SetOpenParam(params object?[]? openArgs)
        {
            args = openArgs;
            return this;
        }

        public void Open()
        {
            UIDataTable.AddPanelDataCache(EngineUI.TransitionPanel, cacheCount: 0);
            UIMgr.S.OpenTopPanel(EngineUI.TransitionPanel, null, this);
        }
    }
}
