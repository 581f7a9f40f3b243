/*
 * Draws one cell of the picture grid in EditProfilePanel, wearing the player's present frame. Init
 * swaps the tap listener and RefreshId sets each part anew, on or off, so a cell can be given
 * another picture without keeping traces of the last.
 */
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>A picture to choose. One that is not the player's yet is grey and shows its price.</summary>
public sealed class HeadItem : MyBehaviour
{
    [Bound] private readonly PlayerHeadItem head = null!;
    [Bound] private readonly Node priceGo = null!, chosen = null!, fbReward = null!;
    [Bound("PriceGo/Content/Label")] private readonly MyText num = null!;
    [Bound("FBReward/Content/Label")] private readonly MyText fbRewardNum = null!;

    public void Init(int headId, Action onSelect)
    {
        head.RemoveAllListeners();
        head.AddListener(onSelect);
        RefreshId(headId);
    }

    public void RefreshId(int headId)
    {
        var heads = this.GetSystem<HeadSystem>();
        var player = SaveDataMgr.S.GetGameData();
        var isLocked = !heads.IsHeadUnlock(headId);
        var isAccounts = headId == GameData.FacebookHead;
        // The text overload serves the account's picture: an empty text draws the ic_fb sprite, an
        // https address is fetched.
        if (isAccounts) head.SetHeadById(OutsideServices.Login.IsLoggedIn ? player.fbheadUrl : "");
        else head.SetHeadById(headId);
        head.SetFrameById(player.headFrameId);
        // Reaches the frame as well as the picture, and hidden images too, so that none turns up
        // in the wrong colour when shown later.
        foreach (var picture in head.Node.AllBelow<Image>(includeInactive: true)) picture.IsGrey = isLocked;
        priceGo.Active = isLocked;
        num.Value = Figures.Write(heads.GetHeadPrice(headId));
        chosen.Active = headId == player.headId;
        fbReward.Active = isAccounts && !player.claimedFbReward;
        fbRewardNum.Value = "+" + Figures.Write(FaceBookSystem.RewardCoins);
    }

    protected override void OnCreate() => PageBinding.Bind(this);
}
