/*
 * Shows one rank of the list: place, player, score and prize, in one look for the player's own row
 * and another for the rest. The owner of the list fills it in steps, with SetRank before SetItem,
 * because the prize box follows from the stored rank. SetPlayer draws the entry through the
 * avatar, which also returns the name. Since rows are used again, each step overwrites what the
 * previous rank left behind.
 */
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>A row of the ranking below the podium. The list uses it again for other ranks.</summary>
public sealed class DailyChallengeRank : MyBehaviour
{
    [Bound] private readonly MyText scoreTitle = null!, score = null!, rank = null!, userName = null!;
    [Bound] private readonly Node selfBg = null!, noSelfBg = null!;
    [Bound("Root/Player")] private readonly DailyChallengeAvatar avatarComponent = null!;
    [Bound] private readonly RankPrize prize = null!;
    [Bound] private readonly Node root = null!;

    private int m_Rank;

    /// <summary>The picture of a reward of several items.</summary>
    public static string GetBoxRes(int rank) => rank switch
    {
        <= PodiumPlace.Count => "",
        <= 10 => "DCP_box_4",
        <= 20 => "DCP_box_5",
        <= 50 => "DCP_box_6",
        _ => "DCP_box_7",
    };

    public void Show() => root.Active = true;

    /// <summary>The row keeps its room.</summary>
    public void Hide() => root.Active = false;

    public void SetAvatar(string avatar) => avatarComponent.SetAvatar(avatar);

    public void SetAvatar(int avatarId) => avatarComponent.SetAvatar(avatarId);

    public void SetAvatarBoard(int frameId) => avatarComponent.SetAvatarBoard(frameId);

    public void Init(string? userId, string? userIdMD5) => avatarComponent.Init(userId, userIdMD5);

    public void SetName(string name) => userName.Value = name;

    public void SetScore(string points) => score.Value = points;

    /// <summary>
    /// Changes the text only; the rank that decides the box stays as SetRank left it.
    /// </summary>
    public void RefreshRankShowing(string place) => rank.Value = place;

    public void SetRank(int place) => RefreshRankShowing(Figures.Write(m_Rank = place));

    /// <summary>Comes after <see cref="SetRank"/>, which decides the box.</summary>
    public void SetItem(List<(int Item, int Count)> reward) => prize.Show(m_Rank, reward);

    public void SetPlayer(RankingItem? entry)
    {
        // Set before the check for null, so that an empty row also loses the look of its last
        // player.
        SetBg(DailyChallengeAvatar.IsOwn(entry));
        if (entry == null)
        {
            SetNone();
            return;
        }
        SetName(avatarComponent.Show(entry));
        SetScore(Figures.Write(entry.score));
    }

    /// <summary>
    /// Overwrites the rank text too, so a number meant to stand in an empty row has to be written
    /// after this. The stored rank is kept.
    /// </summary>
    public void SetNone()
    {
        avatarComponent.SetNone();
        score.Value = rank.Value = userName.Value = RankText.None;
    }

    /// <summary>
    /// Both looks are written in full, colours and styles alike, because the row may have had the
    /// other one before. The prize's number is part of the row's look and is painted from here.
    /// </summary>
    public void SetBg(bool isSelf)
    {
        (selfBg.Active, noSelfBg.Active) = (isSelf, !isSelf);
        Paint(score, "#FFFFFF", "#5D1010");
        Paint(scoreTitle, "#153750", "#7D5B5B");
        Paint(userName, "#FDFFB2", "#042E2C");
        Paint(prize.Num, "#FFFFFF", "#360F0F");
        Paint(rank, "#FFFFFF", "#806C47");
        rank.StyleName = score.StyleName = userName.StyleName = prize.Num.StyleName = isSelf ? "button blue" : "plain";

        // The first colour is for the player's own row, the second for all others.
        void Paint(MyText text, string own, string others) => text.Color = Styles.Color(isSelf ? own : others);
    }

    protected override void OnCreate() => PageBinding.Bind(this);
}
