/*
 * Draws one cell of the frame grid in EditProfilePanel: the player's present picture inside the
 * frame on offer, grey while that frame is locked.
 */
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>A frame to choose, around the player's picture.</summary>
public sealed class HeadFrameItem : MyBehaviour
{
    [Bound] private readonly PlayerHeadItem head = null!;
    [Bound] private readonly Node chosen = null!;

    public void Init(int frameId, Action onSelect)
    {
        // Init runs again whenever the cell is redrawn; if the old listener stayed, one tap would
        // act several times.
        head.RemoveAllListeners();
        head.AddListener(onSelect);
        RefreshId(frameId);
    }

    public void RefreshId(int frameId)
    {
        var player = SaveDataMgr.S.GetGameData();
        head.SetHeadById(player.GetHeadId());
        head.SetFrameById(frameId);
        head.SetFrameGrey(!this.GetSystem<HeadSystem>().IsFrameUnlock(frameId));
        head.SetRedPoint(frameId == HeadSystem.SubscriberFrame && this.GetSystem<SubscribeSystem>().IsShowNewAvatarBoardRedDot());
        chosen.Active = frameId == player.headFrameId;
    }

    protected override void OnCreate() => PageBinding.Bind(this);
}
