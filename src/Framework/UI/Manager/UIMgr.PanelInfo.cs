using System.Numerics;
using Cardwise.Host;

namespace ZendaFramework;

public sealed partial class UIMgr
{
    /// <summary>The record of one open, loading or kept panel.</summary>
    public sealed partial class PanelInfo(UIMgr manager, UIData data, int panelID)
    {
        private const int ShownLayer = 5;

        private readonly List<OpenParam> requests = [];
        private ePanelState state;
        private bool isStateDirty;
        private bool isWishedVisible = true;
        private Vector2 shownPosition;
        private Action<AbstractPanel>? openListeners;
        private TaskCompletionSource<AbstractPanel?>? opened;

        public UIData data { get; } = data;

        public string name => data.name;

        public int panelID { get; } = panelID;

        public int uiID => data.uiID;

        /// <summary>Null while the panel's layout loads.</summary>
        public AbstractPanel? abstractPanel { get; private set; }

        public bool isReady => abstractPanel != null;

        /// <summary>The panel whose request is to be shown; -1 when nobody wants this panel.</summary>
        public int nextMaster { get; private set; } = -1;

        /// <summary>The panel whose request was delivered last.</summary>
        public int currentMaster { get; private set; } = -1;

        /// <summary>The place that the panel got in its band when it was opened directly; -1 for a mere dependant.</summary>
        internal int ownSortIndex { get; set; } = -1;

        /// <summary>Orders the panels; below 0 the panel is not shown. A class may fix its own.</summary>
        public int sortIndex => abstractPanel is { sortIndex: > 0 } panel ? panel.sortIndex : selectedSortIndex;

        public int sortOrder => abstractPanel?.sortingOrder ?? 0;

        public PanelHideMask hideMask => abstractPanel is { customVisibleFlag: true } panel ? panel.hideMask : PanelHideMask.None;

        public bool customVisibleFlag
        {
            get => isWishedVisible;
            set
            {
                isWishedVisible = value;
                if (abstractPanel != null) abstractPanel.customVisibleFlag = value;
            }
        }

        private int selectedSortIndex { get; set; } = -1;

        public void SetStateDirty()
        {
            isStateDirty = true;
            manager.SetPanelSortingOrderDirty();
        }

        /// <summary>The panel once its open hook is about to run; null when its layout cannot be loaded or it is closed before.</summary>
        internal Task<AbstractPanel?> WhenOpened() =>
            isReady ? Task.FromResult<AbstractPanel?>(abstractPanel) : (opened ??= new()).Task;

        /// <summary>The callback runs now when the panel is there, else once it is about to open.</summary>
        internal AbstractPanel? ShowOrLoad(Action<AbstractPanel>? listener)
        {
            if (abstractPanel != null)
            {
                manager.SetPanelSortingOrderDirty();
                listener?.Invoke(abstractPanel);
            }
            else
            {
                openListeners += listener;
                LoadPanelResAsync();
            }
            return abstractPanel;
        }

        /// <summary>Gives the panel the request that it has not had yet, if it can be seen.</summary>
        internal void OpenPanel()
        {
            if (nextMaster == currentMaster) return;
            if (nextMaster < 0)
            {
                currentMaster = nextMaster;
                return;
            }
            if (abstractPanel is not { Node.ActiveInHierarchy: true } panel) return;
            currentMaster = nextMaster;
            var args = GetOpenInfo(nextMaster)?.Args;
            var listeners = openListeners;
            openListeners = null;
            listeners?.Invoke(panel);
            opened?.TrySetResult(panel);
            opened = null;
            panel.OnPanelOpen(firstOpen: 0, args);
            Log.Log_FrameWork("Open panel " + panel.Node.Name);
        }

        internal void ClosePanel(bool destroy)
        {
            opened?.TrySetResult(null);
            opened = null;
            openListeners = null;
            if (!destroy) SetActive(false, false);
            else ReleaseLoader();
            if (abstractPanel is not { } panel) return;
            panel.OnPanelClose(destroy);
            if (!destroy) return;
            abstractPanel = null;
            if (state < ePanelState.OnlyVisible || !PanelExit.TryLeave(panel, manager.uiRoot.exit)) panel.Node.Destroy();
        }

        internal void SetActive(bool visible, bool interactive)
        {
            if (abstractPanel is not { } panel) return;
            var shown = visible && isWishedVisible;
            var next = !shown ? ePanelState.UnVisible : interactive ? ePanelState.Interactive : ePanelState.OnlyVisible;
            if (next == state && !isStateDirty) return;
            isStateDirty = false;
            state = next;
            if (shown) Show(panel, interactive);
            else if (panel.Node.Active) Park(panel);
        }

        private void Show(AbstractPanel panel, bool interactive)
        {
            var node = panel.Node;
            node.Active = true;
            UITools.SetGameObjectLayer(node, ShownLayer);
            UITools.SetRaycastState(node, interactive);
            manager.uiRoot.ReleaseFreePos(node.AnchoredPosition);
            node.AnchoredPosition = shownPosition;
            panel.OnBecomeVisible();
        }

        /// <summary>A hidden panel goes on living, out of view.</summary>
        private void Park(AbstractPanel panel)
        {
            UITools.SetGameObjectLayer(panel.Node, Node.UnseenLayer);
            panel.Node.AnchoredPosition = manager.uiRoot.RequireNextFreePos();
            panel.OnBecomeHide();
        }
    }
}
