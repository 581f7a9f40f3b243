namespace MainGame;

/// <summary>The win streak: its grade rises with every level that ends with three stars, and with it the gift that the next level begins with.</summary>
internal static class WinStreak
{
    private static ScoutGiftSystem Gifts => PlayerArchitecture.S.GetSystem<ScoutGiftSystem>();

    /// <summary>0 also while the feature is off.</summary>
    public static int Grade =>
        PlayerArchitecture.S.GetSystem<FeatureSystem>().IsEnabled(FeatureDefine.ScoutGift) ? Gifts.GetCurFullStarGrade() : 0;

    /// <summary>A level that counts had too few stars, or the player has given it up.</summary>
    public static void End()
    {
        Gifts.ResetFullStarLevels();
        SaveDataMgr.S.GetGameData().ModifyScoutGiftPassLevelNum(0);
    }
}
