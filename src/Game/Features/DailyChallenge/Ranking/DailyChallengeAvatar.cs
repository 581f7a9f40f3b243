/*
 * Draws a player's head and frame and handles the tap on them. Show is the usual way in: it takes
 * a ranking entry, sets picture and listener, and returns the name for the caller to write. The
 * player himself is drawn from the local save, others from the entry. The ids kept by Init decide
 * at the tap whether a bubble opens.
 */
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>A player's picture in the ranking. Another player's leads to his profile.</summary>
public sealed class DailyChallengeAvatar : MyBehaviour
{
    private const int NoHead = -1;
    private const float ToastSeconds = 2;

    /// <summary>
    /// The frame set last. It starts at a value unlike the ids used here, so that the first frame
    /// is really set.
    /// </summary>
    private int curAvatarIBoardId = -99;
    private string? userId, userIdMd5;

    private static GameData Player => SaveDataMgr.S.GetGameData();

    private PlayerHeadItem Item => Get<PlayerHeadItem>()!;

    public static bool IsOwn(RankingItem? entry) => entry?.userIdMd5 == Player.userIdMd5;

    public void SetAvatar(int avatarId) => Item.SetHeadById(avatarId);

    public void SetAvatar(string avatar) => Item.SetOthersHead(avatar);

    public void SetAvatarBoard(int avatarIBoardId)
    {
        // Skips a frame that is already on, which spares work when a row is used again.
        if (avatarIBoardId != curAvatarIBoardId) Item.SetFrameById(curAvatarIBoardId = avatarIBoardId);
    }

    /// <summary>An empty place, which leads to nobody.</summary>
    public void SetNone()
    {
        SetAvatar(NoHead);
        SetAvatarBoard(0);
        Item.RemoveAllListeners();
    }

    /// <summary>The player as he looks now, which may be newer than what the server knows.</summary>
    public void SetOwn()
    {
        Item.SetHeadById(Player.GetHeadId());
        SetAvatarBoard(Player.headFrameId);
    }

    /// <returns>The name to write beside the picture.</returns>
    public string Show(RankingItem? entry)
    {
        if (entry == null)
        {
            SetNone();
            return RankText.None;
        }
        // The own picture gets its listener too; OnBtn ignores the tap.
        Init(entry.userId, entry.userIdMd5);
        if (IsOwn(entry))
        {
            SetOwn();
            return Player.userName ?? "";
        }
        SetAvatar(entry.GetAvatarId());
        SetAvatarBoard(entry.avatarBoard);
        return entry.userName ?? "";
    }

    public void Init(string? id, string? idMd5)
    {
        (userId, userIdMd5) = (id, idMd5);
        // Pictures are filled again for other players, and without this a single tap would run
        // OnBtn once per filling.
        Item.RemoveAllListeners();
        Item.AddListener(OnBtn);
    }

    private void OnBtn()
    {
        // One matching id is enough to take the picture for the player's own.
        if (userId == Player.uid || userIdMd5 == Player.userIdMd5) return;
        // The profile has to be loaded, so without a connection a toast comes in place of the
        // bubble.
        if (!CustomExtensions.GetInternetState())
        {
            new DialogTxt(I18NMgr.GetCurStr(LanguageDefine.DailyChallenge_toast), ToastSeconds, "ic_duanwang").Send();
            return;
        }
        DCPlayerTipPanel.Open(Node.Position, userId, userIdMd5);
        AudioHelper.PlaySound(1);
    }
}
