/*
 * Presents a past day's result: rank, score, reward, a share button and a collect button. Show
 * switches the node on and fills it anew, choosing between the podium layout and the plain one by
 * rank. Collecting is left to the callback, and the card stays until Hide is called.
 */
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>The card with the player's final rank of a past day and its reward. The podium gets a medal and a ribbon in its metal.</summary>
public sealed class DailyChallengeRankReward : MyBehaviour
{
    private static readonly string[] Metals = ["gold", "silver", "bronze"];

    [Bound(".")] private readonly Animator ani = null!;
    [Bound] private readonly Node type1 = null!, type2 = null!;
    [Bound] private readonly Shape ribbon = null!;
    [Bound("Sheet/Ribbon/Label")] private readonly MyText title = null!;
    [Bound] private readonly Image medal = null!;
    [Bound] private readonly DailyChallengeAvatar player = null!;
    [Bound] private readonly MyText nameTxt = null!, scoreTxt = null!, rankTxt = null!;
    [Bound] private readonly RankPrize prize = null!;
    [Bound] private readonly MyButton collectBtn = null!;
    [Bound] private readonly ShareBtnRoot shareBtnRoot = null!;

    public void Show(int rank, int score, float rankShowType, List<(int Item, int Count)> rewardList, Action? BtnCallBack)
    {
        Node.Active = true;
        var isOnPodium = PodiumPlace.Holds(rank);
        (type1.Active, type2.Active) = (isOnPodium, !isOnPodium);
        // The podium check keeps the index within the three metals: rank 2 takes Metals[1] and
        // gives "ribbon silver". Other ranks, 0 included, get the blue ribbon.
        ribbon.StyleName = title.StyleName = $"ribbon {(isOnPodium ? Metals[rank - 1] : "blue")}";
        if (isOnPodium) medal.SpriteName = $"PP_imgrank{rank}";
        rankTxt.Value = RankText.OnCard(rank, rankShowType);
        player.SetOwn();
        nameTxt.Value = SaveDataMgr.S.GetGameData().userName ?? "";
        scoreTxt.Value = I18NMgr.GetCurStr(LanguageDefine.DailyChallenge_Des3, Figures.Write(score));
        prize.Show(rank, rewardList);
        // Sharing is offered only with a real rank; 0 or less hides the button.
        shareBtnRoot.Node.Active = rank > 0;
        shareBtnRoot.SetShareData(ShareOpenWhere.DCSettle, score, rank, RankText.OnCard(rank, rankShowType));
        ani.Play(isOnPodium ? "type1" : "type2");
        // The card can be shown for several days in turn, so the callback of the day before must
        // go, or one tap would collect for both. With a null callback the button does nothing.
        collectBtn.RemoveAllListeners();
        if (BtnCallBack != null) collectBtn.AddListener(BtnCallBack);
    }

    public void Hide() => Node.Active = false;

    protected override void OnCreate() => PageBinding.Bind(this);
}
