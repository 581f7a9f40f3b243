using System.Numerics;
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>
/// Gives the gift of the win streak at the start of a level. All of it is the player's at once, and saved; then he sees it
/// arrive piece by piece.
/// </summary>
internal sealed class StreakGift(GamePanel panel)
{
    private const float LongestShow = 6;

    private static GameData Player => SaveDataMgr.S.GetGameData();

    private static ItemModel Items => PlayerArchitecture.S.GetModel<ItemModel>();

    private static DeepDiveJourneySystem Dive => PlayerArchitecture.S.GetSystem<DeepDiveJourneySystem>();

    /// <summary>The shell of a grade; the best one holds a pearl while the dive lasts.</summary>
    public static string GetPicture(int grade) => grade >= GameData.HighestGrade
        ? $"mussel{GameData.HighestGrade}{(Dive.IsActive() ? "_deepdive" : "")}"
        : $"mussel{Math.Max(0, grade)}";

    /// <summary>What a grade gives today. The first levels of another language have no pile for its cards.</summary>
    public static StreakGiftContent GetContent(int grade)
    {
        var gift = StreakGiftContent.Of(grade, Dive.IsActive(), Items.CheckTaskDoubleInDuration());
        return GamePanelHelper.ShowsExtraPile ? gift : gift with { Cards = 0 };
    }

    /// <summary>The grade that the level begins with; 0 when there is no gift, or when it had its gift already.</summary>
    public int GetDueGrade()
    {
        var run = panel.Run;
        if (run.Progress.joinScoutGiftGrade > 0) return 0;
        if (run.retryInfo.joinScoutGiftGrade is > 0 and var grade) return grade;
        return Player.scoutGiftGradeLevel == run.GameNumber ? 0 : run.StreakAtStake;
    }

    public async Task TryGetScoutGift(int grade)
    {
        var run = panel.Run;
        var origin = panel.Extra.Node.Position + new Vector2(0, panel.Extra.Node.Height * 2 / 3);
        using (new StillBoard(panel))
        {
            Hand(run, grade, GetContent(grade));
            var isOver = UIMgr.S.FindPanel<EffectPanel>() == null;
            new ScoutGiftAnim(grade, origin, () => { isOver = true; }).Send();
            await Hurry.AtClick(panel, Wait.Until(() => isOver, LongestShow, panel.Board.Cards));
        }
    }

    private static void Hand(LevelRun run, int grade, StreakGiftContent gift)
    {
        run.Progress.scoutGiftGrade = run.Progress.joinScoutGiftGrade = grade;
        if (!run.Progress.activeProps.Contains(gift.PropId)) run.Progress.activeProps.Add(gift.PropId);
        if (gift.Cards > 0) run.Board.Extra.AddCards(gift.Cards);
        Items.AddItem(ItemId.Coin, gift.Coins, gift.CoinMethod);
        if (gift.Pearls > 0) Dive.AddCollections(gift.Pearls, gift.CoinMethod, gift.ArePearlsDoubled ? 2 : 1);
        Player.SetScoutGiftGradeLevel(run.GameNumber);
        RunStore.Save(run);
    }
}
