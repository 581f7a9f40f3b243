using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <remarks>For developers: what is rare in play can be brought about at once. No player gets here.</remarks>
public sealed partial class GamePanel
{
    /// <summary>The points of every word; 0 for what it is worth.</summary>
    public int TESTScore { get; set; }

    public void TestGloves() => Run.Board.Grid.GlovesShuffle();

    public void TestScoutGift(int grade) => new StreakGift(this).TryGetScoutGift(grade).Forget();

    public void TestOffer(OfferKind kind) => AdHelp.TryTrigger(kind);

    public static void TestHammerGuide() => UIMgr.S.OpenPanel<GuideHammerPanel>();
}
