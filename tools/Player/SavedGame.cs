using Cardwise.Host;
using TableDataConfig;
using ZendaFramework;

namespace MainGame.Playing;

/// <summary>The player whom a <see cref="PlayedGame"/> begins with, and the day on which he plays.</summary>
/// <param name="Level">The level that he is to play next.</param>
public sealed record SavedGame(int Level)
{
    /// <summary>Somebody who has never played: his data folder is empty.</summary>
    public static SavedGame None { get; } = new(0);

    /// <summary>In UTC. The game's days begin at 08:00 UTC; this is noon of a Wednesday.</summary>
    public DateTime Date { get; init; } = new(2025, 8, 6, 12, 0, 0);

    public TimeZoneInfo Zone { get; init; } = TimeZoneInfo.Utc;

    /// <summary>That of the words and of the interface.</summary>
    public AllLanguage Language { get; init; } = AllLanguage.English;

    /// <summary>Lessons below his level that he has missed. Those of his level and above are always to come. He has rated the game, unless "RatePanel" is here.</summary>
    public IReadOnlyCollection<string> UnseenLessons { get; init; } = [];

    /// <summary>Off: he closes the offers that come by themselves at a start before anything else is asked of him.</summary>
    public bool LooksAtOffers { get; init; }

    /// <summary>Off, for measurements: what the game forgets to save is not looked for in every frame.</summary>
    public bool ChecksRecords { get; init; } = true;

    /// <summary>Changes the records before they are saved. Models and systems can be asked for; no screen is open.</summary>
    public Action? Prepare { get; init; }

    /// <summary>Runs before every start of the program: the place for an outside service of the test's own.</summary>
    public Action? BeforeStart { get; init; }

    /// <summary>For a first start on a machine that speaks another language than the player.</summary>
    internal void ChooseLanguage()
    {
        if (I18NMgr.S.GetAndroidLanguage() != Language) Preferences.SetText(I18NMgr.LanSaveKey, Language.ToString());
    }

    /// <summary>Makes the records in a running engine without the game.</summary>
    internal void Write()
    {
        GameParts.Install();
        TableMgr.S.Init();
        ResMgr.S.Init();
        I18NMgr.S.Init();
        I18NMgr.S.ChangeLanguage(Language);
        VersionMgr.S.HandlerVersion();
        SaveDataMgr.S.GetData<LevelsData>().SetCurLevel(Level, test: true);
        SaveDataMgr.S.GetData<LandData>().SetCurBg(PlayerArchitecture.S.GetSystem<LandSystem>().GetCurBgIdByCurLevel());
        SaveDataMgr.S.TryBeginNewDay();
        UnlockFeatures();
        PastLessons.Learn(Level, UnseenLessons);
        Prepare?.Invoke();
        Preferences.Save();
    }

    /// <summary>What playing the levels before his would have unlocked.</summary>
    private void UnlockFeatures()
    {
        var features = PlayerArchitecture.S.GetSystem<FeatureSystem>();
        var passed = Level - 1;
        features.OnLevelPass();
        if (passed > LevelRun.LastLessonLevel) features.UnlockFeature(FeatureDefine.HowToPlay, isEnabled: true);
        if (passed > ScoutGiftSystem.LastLevelWithout) features.UnlockFeature(FeatureDefine.ScoutGift, isEnabled: true);
    }
}
