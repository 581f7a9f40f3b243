/*
 * Fills one podium place with its player, score and prize. A place without an entry shows the
 * empty avatar and a placeholder for the score, yet still its prize.
 */
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>One of the first three in the ranking.</summary>
public sealed class PodiumPlace : MyBehaviour
{
    /// <summary>
    /// Also the bound below which list rows and prizes change their look.
    /// </summary>
    public const int Count = 3;

    [Bound] private readonly DailyChallengeAvatar player = null!;
    [Bound] private readonly MyText userName = null!, score = null!;
    [Bound] private readonly Node effect = null!, ownPlate = null!;
    [Bound] private readonly RankPrize prize = null!;

    /// <summary>
    /// Rank 0 and negative ranks are not on the podium.
    /// </summary>
    public static bool Holds(int rank) => rank is >= 1 and <= Count;

    public void Show(int rank, RankingItem? entry, List<(int Item, int Count)> reward)
    {
        userName.Value = player.Show(entry);
        score.Value = I18NMgr.GetCurStr(LanguageDefine.DailyChallenge_Des3, entry == null ? RankText.None : Figures.Write(entry.score));
        // The glow and the plate mark the player's own place and are switched off again for anyone
        // else.
        effect.Active = ownPlate.Active = DailyChallengeAvatar.IsOwn(entry);
        prize.Show(rank, reward);
    }

    protected override void OnCreate() => PageBinding.Bind(this);
}
