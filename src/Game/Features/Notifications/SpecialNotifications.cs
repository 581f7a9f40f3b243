using ZendaFramework;

namespace MainGame;

/// <summary>The notifications that speak of the player's own game, and when each of them is true.</summary>
public static class SpecialNotifications
{
    public const int StarBox = 101;
    public const int LandBox = 102;
    public const int UnfinishedLevel = 103;
    public const int NewLand = 104;
    public const int DailyChallenge = 105;

    private const int FewStars = 10;
    private const int FewLevels = 3;
    private const float GlanceSeconds = 3;

    private static LevelsData Levels => SaveDataMgr.S.GetData<LevelsData>();

    private static int MissingStars => PlayerArchitecture.S.GetSystem<StarBoxSystem>().GetProgress() is var (have, need) ? need - have : 0;

    private static bool HasUnfinishedLevel => Levels.GetSaveData() is { time: > GlanceSeconds } saved && saved.level == Levels.GetRoadLevel();

    /// <summary>Null in the last land of the word language.</summary>
    private static int? LevelsToNextLand
    {
        get
        {
            var lands = PlayerArchitecture.S.GetModel<LandModel>();
            var level = Levels.GetCurLevel();
            return lands.GetLandLevels(lands.GetLandId(level) + 1) is [var first, ..] && first > level && Levels.HasLevel(first) ? first - level : null;
        }
    }

    public static bool IsSpecial(int id) => id is >= StarBox and <= DailyChallenge;

    public static IEnumerable<int> GetCandidates()
    {
        if (MissingStars is >= 1 and <= FewStars && Levels.HasStarsLeft()) yield return StarBox;
        if (PlayerArchitecture.S.GetSystem<LevelSystem>().IsHaveLandSpaceReward()) yield return LandBox;
        // It brings a wild card, which has to be of use.
        if (HasUnfinishedLevel && Levels.HasReached("guide_propWild")) yield return UnfinishedLevel;
        if (LevelsToNextLand <= FewLevels) yield return NewLand;
        if (Levels.HasReached("guide_dailyChallenge")) yield return DailyChallenge;
    }

    /// <summary>Any of those that are true now, or -1.</summary>
    public static int GetCanPushNotiId() => GetCandidates().ToList() is [_, ..] ids ? ids[RandomHelper.Range(0, ids.Count)] : -1;

    /// <summary>The number in its texts, if they have one.</summary>
    public static int? GetCount(int id) => id switch
    {
        StarBox => MissingStars,
        NewLand => LevelsToNextLand + 1,
        _ => null,
    };
}
