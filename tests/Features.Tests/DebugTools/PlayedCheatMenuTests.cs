/*
 * Presses each entry of the large developer menu in one run and checks its effect, then plays a
 * level to show that the game still works. The Try methods share one game and one save, so their
 * order matters: the account part expects level 90, the level part starts there and ends at 98,
 * and the records part resets the data last. Press notes each label, and the notes are compared
 * with the menu at the end. A second test covers how the menu is called up in the settings.
 */
using Cardwise.Host;
using SkiaSharp;
using Xunit;
using ZendaFramework;

namespace MainGame.Tests;

public sealed class PlayedCheatMenuTests : DebugMenuTest<UniversalTest>
{
    private static LevelsData Levels => Data<LevelsData>();

    private static int Coins => Items.GetItemNum(ItemId.Coin);

    [Fact]
    public void Every_entry_does_its_work_and_the_game_plays_on()
    {
        Begin(new(Level: 90)
        {
            Prepare = () => Data<GameData>().showInter = true,
            BeforeStart = () => (AppConfig.S.debugToolMode, AdSettings.S.houseInterstitials) = (AppConfig.DebugTool_MODE.Open, true),
        });
        TryAccount();
        TryScreens();
        TryAds();
        TryTopTask();
        TryChallenge();
        TryLevels();
        TryRecords();

        // Two empty lists would be equal too, so this comes first.
        Assert.NotEmpty(Pressed);
        // An entry that is added to the menu but not pressed here fails the test, and so does a
        // label used twice.
        Assert.Equal(Pressed.Order(), Labels.Order());
        using var font = new SKFont(SKTypeface.FromFile(PackageFolder.Combine("fonts/debug-regular.ttf")));
        // Glyph 0 is what a font gives for a sign it lacks. The added words cover labels of the
        // save tool, which is not open here.
        Assert.All(string.Concat(Labels) + Menu.abText.Value.ReplaceLineEndings("") + "导入导出清除数据", sign => Assert.NotEqual(0, font.GetGlyph(sign)));

        var level = Levels.GetCurLevel();
        Game.Robot.GoToLevel();
        var play = Game.Find<GamePanel>()!;
        // Names the word to be played, as the board need not have a real solution at hand.
        play.TESTLostWord = "STANDIN";
        Assert.True(Game.Robot.TryPlayWord());
        Game.WaitUntil("the word", () => play.Run.Progress.submitWordList is ["STANDIN"]);
        play.FullPassLevel();
        Game.WaitFor<SettlePanel>();
        Assert.Equal((level + 1, 3), (Levels.GetCurLevel(), Levels.GetLevelData(level).Star));
    }

    /// <summary>
    /// It takes a test device, release mode and twenty taps in one visit to the settings. Each of
    /// the first three visits lacks one of these.
    /// </summary>
    [Fact]
    public void Twenty_taps_on_the_version_bring_one_menu_to_a_test_device_and_none_to_a_player()
    {
        Begin(new(Level: 30));
        TapVersion(25);
        Assert.Null(ABTestBase.Find<UniversalTest>());

        ReportSettings.S.testDevices = NativeHelper.GetDeviceId();
        TapVersion(19);
        AppConfig.S.appMode = AppConfig.APP_MODE.DebugMode;
        TapVersion(20);
        // Answers for both visits before it: 19 taps in release mode and 20 in debug mode.
        Assert.Null(ABTestBase.Find<UniversalTest>());

        AppConfig.S.appMode = AppConfig.APP_MODE.ReleaseMode;
        TapVersion(20);
        // With the menu already there, reaching twenty again must not add a second.
        TapVersion(21);
        Assert.Single(Game.Host.Root.AllBelow<UniversalTest>());

        void TapVersion(int times)
        {
            Game.Tap<HomePanel>("SettingBtn");
            for (var tap = 0; tap < times; tap++) Game.Tap<SettingPanel>("debug_Button");
            Game.Robot.GoHome();
        }
    }

    private void TryAccount()
    {
        // The signed-out answers come first, as they cannot be had once the account is entered.
        Expect("初始化状态: True", "FB初始化状态");
        Expect("未登录 FB", "FBINFO");
        Expect("fb 还未登录", "退出登录");
        Expect("loginId: False", "LG");
        Expect("data:  0", "下载");
        Press("FBLimit");
        Game.EnterAccount("Tester", "a long password", isNew: true);
        // The reward for signing in changes the coins, so it has to arrive before they are
        // counted.
        Game.WaitUntil("the reward", () => Data<GameData>().claimedFbReward);
        Game.Robot.GoHome();
        var account = OutsideServices.Login.Account!;
        Expect("fb UserId: " + account.AccountId, "FBINFO");
        Expect("过期时间", "过期");
        Expect("loginId: True", "LG");
        Expect("上载结果: True", "上载");

        // The count at the time of the upload. The 5,000 added next exist only on the device and
        // must vanish when the downloaded save is chosen.
        var uploaded = Coins;
        Press("来财");
        Assert.Equal(uploaded + 5000, Coins);
        Expect($"data: {Data<GameData>().uid} 90", "下载");
        Game.Tap<ChangeSaveDataPanel>("Right");
        Game.Tap<ChangeSaveDataPanel>("SaveBtn");
        // The chosen save takes effect through a new start, seen as the logo screen coming and
        // going.
        Game.WaitFor<LogoPanel>();
        Game.WaitUntilClosed<LogoPanel>();
        Game.Robot.GoHome();
        Assert.Equal(uploaded, Coins);

        Expect("fb 已登出", "退出登录");
        Press("FBRead");
        Game.WaitFor<LoginPanel>();
        Game.Robot.GoHome();
        Data<GameData>().SetUserName("Renamed");
        Press("proP");
        Game.Run(1);
        // Reads the profile back from the service, so the new name must really have been sent.
        var profile = PlayerArchitecture.S.GetSystem<ProfileSystem>().TryGetProfileData(Data<GameData>().uid);
        Game.WaitUntil("the profile", () => profile.IsCompleted);
        Assert.Equal("Renamed", profile.Result?.name);
        Press("test");
        Expect("8min上传成功", "test2");
        // The full log may hold neither the access token nor the query part of an address.
        Assert.DoesNotContain(Game.LogLines, line => line.Contains(account.AccessToken) || (line.Contains("url: ") && line.Contains('?')));
    }

    private void TryScreens()
    {
        Opens<SharePanel>("分享1");
        Opens<RatePanel>("要好评");
        Opens<WeekSubscribePanel>("音频");
        Opens<VirbrateTestPanel>("震动测试界面");
    }

    private void TryAds()
    {
        // The full log tells that this machine has no remote values.
        Game.AllowError("NewUserAdLTVTOP");
        Press("广告价值");
        // The lower bound is the smallest positive double, which rules out zero. The range after
        // it starts higher, so the two entries cannot be confused.
        Assert.InRange(AdsMgr.S.m_LifeTimeValue, double.Epsilon, 0.16);
        Press("广告价值高");
        Assert.InRange(AdsMgr.S.m_LifeTimeValue, 0.6, 1.96);
        Expect("interstitials True", "广告状态");
        Press("去广告");
        Assert.Equal(1, Items.GetItemNum(ItemId.NoAds));
        Press("恢复去广告");
        Assert.Equal(0, Items.GetItemNum(ItemId.NoAds));
        foreach (var label in new[] { "愚人节", "展示插页", "展示插页1" })
        {
            Game.Pass(TimeSpan.FromMinutes(10));
            Opens<HouseCardPanel>(label);
        }
    }

    private void TryTopTask()
    {
        // The same object is read throughout, so the second figure builds on the first: 50 and
        // then 200 more under the double item.
        var race = Data<TopTaskData>();
        Press("增加任务进度");
        Assert.Equal(50, race.Collections);
        Game.Robot.GoHome();
        Press("双倍道具");
        var stars = Items.GetItemNum(ItemId.Star);
        Press("增加星星和任务");
        Assert.Equal((250, stars + 6), (race.Collections, Items.GetItemNum(ItemId.Star)));
        Game.Robot.GoHome();
        Press("任务顶级");
        Assert.InRange(race.Stage, 25, 26);
        Game.Robot.GoHome();
    }

    private void TryChallenge()
    {
        var days = Data<DailyChallengeData>();
        Press("DCT");
        // The days hold 1 and 2 completions, and 12 in all.
        Assert.Equal((1, 2, 12), (days.completeMap["20250604"], days.completeMap["20250605"], days.completeMap.Values.Sum()));
        foreach (var (label, day) in new[] { ("DC今", "20250806"), ("DC昨", "20250805") })
        {
            Press(label);
            // The score is handled over later frames, so the day's entry is awaited before the
            // date is checked.
            Game.WaitUntil($"the score of {day}", () => days.completeMap.ContainsKey(day));
            Assert.Equal(day, days.lastChallengeDate);
        }
        Press("DC测", "20250901");
        Assert.True(Game.WaitFor<GamePanel>().Run.IsDailyChallenge);
        Assert.Equal("20250901", PlayerArchitecture.S.GetSystem<DailyChallengeSystem>().todayChallengeConfig!.date);
        LeaveBoard();
    }

    private void TryLevels()
    {
        Game.AllowError("no_such_board");
        // An unknown board is logged and opens nothing, not even a screen that is still loading.
        Press("定制关卡测试", "no_such_board");
        Assert.False(UIMgr.S.IsOpenOrLoading<GamePanel>());
        Press("定制关卡测试", "Level_16_A");
        Assert.Equal("Level_16_A", Game.WaitFor<GamePanel>().config.levelConfigName);
        LeaveBoard();
        // Makes a save first, as otherwise the check after clearing would hold without any work
        // done.
        PlayerArchitecture.S.GetSystem<LevelSystem>().GetAndTrySaveGridData(90);
        Press("清关卡存档");
        Assert.Null(Levels.GetSaveData());

        // No number, a lower level, a huge number and one past the last level leave the player at
        // 90. Only 95 is taken.
        foreach (var (typed, level) in new[] { ("ninety", 90), ("50", 90), ("2000000000", 90), ($"{Levels.GetMaxLevel() + 1}", 90), ("95", 95) })
        {
            Press("裸跳", typed);
            Assert.Equal(level, Levels.GetCurLevel());
        }
        var coins = Coins;
        // The second press must change nothing: the 96 levels before 97 pay 40 coins each, 3,840
        // in all, and only once.
        Press("满跳", "97");
        Press("满跳", "97");
        Assert.Equal((97, 3, coins + 96 * 40), (Levels.GetCurLevel(), Levels.GetLevelData(96).Star, Coins));
        Press("下一关");
        Assert.Equal(98, Levels.GetCurLevel());
        Expect("自检 结束", "自检");
    }

    private void TryRecords()
    {
        Press("设置组号", "7");
        Expect("组号不合法", "设置组号", "10");
        // The menu text is renewed as frames pass, not by the press itself. Group 7 stays, as 10
        // was refused.
        Game.Step(2);
        Assert.Contains("关卡分组:B\r\n关卡组号:7\r\n", Menu.abText.Value);
        PlayerArchitecture.S.GetModel<BookShelfModel>().UnlockAllBook();
        Press("书架L");
        Assert.Equal(0, PlayerArchitecture.S.GetSystem<BookShelfSystem>().GetBookLackLostWordCount(4));
        Press("旅行日记补偿");
        Assert.True(Data<JournalData>().isParticipatingInCompensation);
        // Raises the count above zero, so that the reset has something to undo.
        Data<HalloweenData25>().AddBuyCount();
        Press("复活节重置");
        Assert.Equal(0, Data<HalloweenData25>().buyCount);
        Press("TopGuide");
        Assert.False(Data<GuideData>().IsComplete("guide_topTask"));
        Press("清除profile");
        // Comes last because it wipes the player's name and pictures, which earlier steps rely on.
        Press("重置数据");
        Assert.True(Data<GameData>() is { userName: null, headId: -1, headFrameId: -1, fullStarLevels: 1, lastFullStarLevel: 0 });
    }

    private void Opens<T>(string label) where T : AbstractPanel
    {
        Press(label);
        Game.WaitFor<T>();
        Game.Robot.GoHome();
    }

    /// <summary>
    /// Closes the board directly, after a second in which it can settle, and so does not depend on
    /// its buttons.
    /// </summary>
    private void LeaveBoard()
    {
        Game.Run(1);
        UIMgr.S.ClosePanel<GamePanel>();
        Game.Robot.GoHome();
    }
}
