namespace ZendaFramework;

public sealed partial class UIMgr
{
    public sealed partial class PanelInfo
    {
        /// <summary>One panel's wish for this one, with what it wants to tell it.</summary>
        private sealed record OpenParam(int MasterID, object?[]? Args, int SortIndexOffset);

        /// <summary>A further wish of the same master takes the place of its earlier one.</summary>
        internal void AddMaster(int master, int sortIndexOffset, object?[]? args)
        {
            if (master <= 0) return;
            requests.RemoveAll(request => request.MasterID == master);
            requests.Add(new OpenParam(master, args, sortIndexOffset));
            SelectNextMaster();
        }

        internal void RemoveMaster(int master)
        {
            if (master < 1) return;
            var wasSelected = master == nextMaster;
            // Closing a panel itself also ends the wish that it follows at the moment.
            if (master == panelID && nextMaster != panelID) requests.RemoveAll(request => request.MasterID == nextMaster);
            requests.RemoveAll(request => request.MasterID == master);
            if (wasSelected || master == panelID) SelectNextMaster();
        }

        private OpenParam? GetOpenInfo(int master) => requests.FindLast(request => request.MasterID == master);

        /// <summary>Follows the highest master that is still open; its request is delivered at the next re-sort.</summary>
        private void SelectNextMaster()
        {
            requests.RemoveAll(request => !manager.activeById.ContainsKey(request.MasterID));
            nextMaster = currentMaster = selectedSortIndex = -1;
            var highest = -1;
            for (var i = requests.Count - 1; i >= 0; i--)
            {
                var request = requests[i];
                var isOwn = request.MasterID == panelID;
                var index = isOwn ? ownSortIndex : manager.activeById[request.MasterID].sortIndex;
                if (index <= highest) continue;
                highest = index;
                nextMaster = request.MasterID;
                selectedSortIndex = isOwn ? index : index + request.SortIndexOffset;
            }
        }
    }
}
