using System.Globalization;
using ZendaFramework;

namespace MainGame;

/// <summary>Who the player is, to the server and to other players.</summary>
public sealed partial class GameData
{
    /// <summary>The avatar that stands for the picture in <see cref="fbheadUrl"/>.</summary>
    public const int FacebookHead = 999;

    private const int FirstHeads = 6;
    private const int FirstFrames = 3;

    /// <summary>The id that the game server gave; "0" until it did.</summary>
    public string uid { get; set; } = "0";

    /// <summary>Proves to the server that <see cref="uid"/> is this player's. It is never logged.</summary>
    public string serverToken { get; set; } = "";

    public string loginId { get; set; } = "";

    public string? userName { get; set; }

    /// <summary>The player has typed his name, so that no account's takes its place.</summary>
    public bool isSetUserName { get; set; }

    public int headId { get; set; } = -1;

    public int headFrameId { get; set; } = -1;

    public string fbheadUrl { get; set; } = "";

    public bool isSetFbHead { get; set; }

    public bool claimedFbReward { get; set; }

    public bool clickedVIPFrameRedpoint { get; set; }

    /// <summary>Owned things that are no counted items: the avatars that were bought.</summary>
    public Dictionary<int, PropItemBase> propItems { get; set; } = [];

    public bool isShowedProfile { get; set; }

    public bool isShowedSettingVirbrate { get; set; }

    public string userIdMd5 => GetMd5Hash(uid);

    public void SetUserId(string id) => uid = Changed(id);

    public void SetServerToken(string token) => serverToken = Changed(token);

    public void SetLoginId(string id) => loginId = Changed(id);

    public void SetUserName(string name) => userName = Changed(name);

    public void SetIsSetUserName(bool isSet) => isSetUserName = Changed(isSet);

    public void SetHeadId(int id) => headId = Changed(id);

    public void SetHeadFrameId(int id) => headFrameId = Changed(id);

    public void SetHeadUrl(string url) => fbheadUrl = Changed(url);

    public void SetIsSetFbHead(bool isSet) => isSetFbHead = Changed(isSet);

    public void SetClaimedFbReward(bool isClaimed) => claimedFbReward = Changed(isClaimed);

    public void SetClickedVIPFrameRedpoint(bool isClicked) => clickedVIPFrameRedpoint = Changed(isClicked);

    public void SetIsShowedProfile(bool isShowed) => isShowedProfile = Changed(isShowed);

    public void SetIsShowedSettingVirbrate(bool isShowed) => isShowedSettingVirbrate = Changed(isShowed);

    /// <summary>The avatar as other players get it: a number, or the address of a picture.</summary>
    public string GetHeadId() => headId == FacebookHead ? fbheadUrl : headId.ToString(CultureInfo.InvariantCulture);

    public static string GetMd5Hash(string text) => EncryptUtil.Md532(text).ToLowerInvariant();

    /// <summary>Gives a player without name or looks some of them.</summary>
    public override void OnDataLoadFinish()
    {
        FillClocks();
        userName ??= Changed("Player" + RandomHelper.Range(0, 100000).ToString("D5", CultureInfo.InvariantCulture));
        if (headId == -1) headId = Changed(RandomHelper.Range(0, FirstHeads));
        if (headFrameId == -1) headFrameId = Changed(RandomHelper.Range(0, FirstFrames));
    }
}
