using Cardwise.Host;

namespace ZendaFramework;

public sealed partial class UIMgr
{
    public sealed partial class PanelInfo
    {
        private ResLoader? loader;

        /// <summary>Begins to load the panel's layout unless that is under way.</summary>
        private void LoadPanelResAsync()
        {
            if (state != ePanelState.UnInit) return;
            state = ePanelState.Loading;
            loader ??= ResLoader.Allocate("PanelInfo");
            CollectDynamicResource(data, loader, GetOpenInfo(nextMaster)?.Args);
            var isKnown = loader.Add2Load(data.name, (isLoaded, res) => OnPanelResLoaded(isLoaded ? res.asset as NodeTemplate : null));
            // A layout that is there already may have turned out to be of no use.
            if (isKnown) loader?.LoadAsync(null);
            else OnPanelResLoaded(null);
        }

        private void OnPanelResLoaded(NodeTemplate? template)
        {
            if (state != ePanelState.Loading) return;
            if (nextMaster < 0)
            {
                // A kept panel that was closed meanwhile loads anew when it is opened again.
                state = ePanelState.UnInit;
                return;
            }
            if (template?.Create() is not { } node || node.Get<AbstractPanel>() is not { } panel)
            {
                Log.e($"The panel {data.name} cannot be shown: its layout {(template == null ? "cannot be loaded" : "holds no panel")}.");
                state = ePanelState.UnInit;
                ClosePanel(destroy: true);
                manager.OnPanelLoadFailed(this);
                return;
            }

            state = ePanelState.Ready;
            node.Active = false;
            node.SetParent(manager.uiRoot.panelRoot, keepPlace: false);
            panel.panelID = panelID;
            panel.uiID = uiID;
            panel.customVisibleFlag = isWishedVisible;
            abstractPanel = panel;
            shownPosition = node.AnchoredPosition;
            manager.SetPanelSortingOrderDirty();
        }

        /// <summary>The panel's layout and what came with it are no longer held.</summary>
        internal void ReleaseLoader()
        {
            loader?.Recycle2Cache();
            loader = null;
        }
    }
}
