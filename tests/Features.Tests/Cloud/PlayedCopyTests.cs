/*
 * Plays whole sessions in which the save on this computer and its copy on the server drift apart,
 * and checks which of them survives. A test usually makes an account with a copy, advances one
 * side with SetLevel or PlayElsewhere, disturbs the requests through Line, and then looks away,
 * restarts or kills the game. Level and CopyLevel tell the two sides apart afterwards. If both
 * sides have something to lose, ChangeSaveDataPanel asks the player, with this computer's save on
 * the left and the account's on the right.
 */
using System.Security.Cryptography;
using System.Text;
using Cardwise.Host;
using Cardwise.Server;
using Xunit;
using ZendaFramework;

namespace MainGame.Tests;

/// <summary>Neither the save nor its copy is lost, whatever happens between them.</summary>
public sealed class PlayedCopyTests : CloudTest
{
    /// <summary>
    /// The three rows break the way to the copy at a different step each: the login, the request
    /// for the address, and the download itself.
    /// </summary>
    [Theory]
    [InlineData("login")]
    [InlineData("download-url")]
    [InlineData("GET /files/copy/")]
    public void A_copy_that_is_further_on_outlives_a_failed_download_and_is_restored_at_the_next_start(string lost)
    {
        BeginWithCopy();
        var coins = Items.GetCoinNum() + 5;
        PlayElsewhere(18, coins: 5);
        Line.Loses = lost;
        Game.Restart();
        LookAway();
        Line.Loses = null;
        // The line works again, but the save at 14 must not be uploaded over the copy at 18.
        LookAway();
        Assert.Equal((14, 18), (Level, CopyLevel));

        Game.Close();
        Game.Launch();
        Game.WaitFor<LogoPanel>();
        // Only a new start takes the copy over.
        Game.WaitUntil("the restore", () => Level == 18);
        Assert.Equal(coins, Items.GetCoinNum());
        // The kill shows that the restored save has reached the disk and does not live only in
        // memory.
        Game.KillAndStart();
        Assert.Equal((18, coins), (Level, Items.GetCoinNum()));
    }

    /// <summary>A single answer may always get lost, and then the copy is taken all the same.</summary>
    [Theory]
    [InlineData("/login/")]
    [InlineData("GET /files/copy/")]
    public void Whoever_plays_on_without_his_account_hears_it_once_on_the_free_home_screen(string lost)
    {
        // The copy is at 18, so a game that goes on at 14 shows that the account was not reached.
        BeginWithCopy();
        PlayElsewhere(18);
        var told = 0;
        Line.Loses = lost;
        StartAndListen();
        Assert.Equal((14, 1), (Level, told));
        Game.Robot.GoToLevel();
        Game.Robot.GoHome();
        // The way into a level and back to the home screen must not repeat the notice.
        Assert.Equal(1, told);

        (Line.Loses, Line.LosesOnce) = (null, lost);
        StartAndListen();
        // Only one request is lost this time, so a second attempt brings the copy. The count stays
        // at 1 because there is nothing to tell.
        Assert.Equal((18, 1), (Level, told));

        // Another login is another story.
        OutsideServices.Login.LogOut();
        Line.Loses = lost;
        Game.OpenLogin();
        Game.EnterAccount("Ana", Password);
        Game.Run(3);
        Assert.Equal(2, told);

        void StartAndListen()
        {
            Game.Close();
            Game.Launch();
            // The listener is registered right after the launch, before a notice can come, and
            // told goes on counting over all the starts.
            EnumEventSystem.S.Register<DialogTxt>(notice => told += notice.Text == Say(LanguageDefine.account_unreached) ? 1 : 0);
            Game.WaitFor<LogoPanel>();
            Game.WaitUntilClosed<LogoPanel>();
            // It says nothing to the home screen when it closes.
            UIMgr.S.OpenPanel<SettingPanel>();
            Game.Run(3);
            // While the settings cover the home screen nothing may be shown yet. The notice is due
            // only after GoHome.
            Assert.False(Game.Find<DialogPanel>()!.IsShowing);
            Game.Robot.GoHome();
            Game.Run(2);
        }
    }

    [Fact]
    public void A_disk_that_is_held_up_for_a_moment_is_no_more_worrying_because_the_account_is_silent()
    {
        BeginWithCopy();
        Game.AllowError("save data error");
        Line.Loses = "/login/";
        Game.Close();
        Game.Launch();
        var told = new List<string>();
        EnumEventSystem.S.Register<DialogTxt>(notice => told.Add(notice.Text));
        Game.WaitFor<LogoPanel>();
        Game.WaitUntilClosed<LogoPanel>();
        UIMgr.S.OpenPanel<SettingPanel>();
        Game.Run(3);
        // A folder stands where the unfinished file of this record would be written, so saving it
        // fails. The next line changes the record so that it has to be saved.
        Directory.CreateDirectory(Path.Combine(SaveDataMgr.Folder, "unfinished", "MainGame.ShopData"));
        Data<ShopData>().AddConsumptionAmount(1);
        Game.Tap<SettingPanel>("Close");
        Game.Run(4);
        // All notices are collected, not just those about the account, so neither of the two
        // troubles may have been reported by now.
        Assert.Empty(told);
    }

    [Fact]
    public void A_kill_in_the_middle_of_a_restore_does_not_mix_the_two_saves()
    {
        BeginWithCopy();
        // Level 10 and five more coins make this save differ from its copy in two records, so a
        // mixture of both would be noticed.
        SetLevel(10);
        Items.AddItem(ItemId.Coin, 5);
        // One step lets the changes be saved before the restore begins.
        Game.Step();
        var (coins, replaced) = (Items.GetCoinNum(), 0);
        // The listener counts lines of the log, which have to be written for that. Dispose sets
        // the flags back.
        Log.CurLogFlag = Log.LogFlag.ALL;
        HostLog.Written += DieAtTheSecond;
        DataHelper.RecoverData(File.ReadAllBytes(CopyPath));
        HostLog.Written -= DieAtTheSecond;
        // Without a login the next start can't fetch the copy again, which would hide a half
        // restored save.
        Line.Loses = "login";
        Game.KillAndStart();
        // Both records had been replaced in memory when the program died, yet the old level and
        // the old coins are back together.
        Assert.Equal((2, 10, coins, 14), (replaced, Level, Items.GetCoinNum(), CopyLevel));

        void DieAtTheSecond(HostLogLevel level, string line)
        {
            // The restore logs each record that it replaces. At the second of the two records
            // saving is abandoned, so nothing after it reaches the disk.
            if (line.Contains("注入") && (line.Contains(".LevelsData ") || line.Contains(".ItemData ")) && ++replaced == 2) SaveDataMgr.S.Abandon();
        }
    }

    [Fact]
    public void A_copy_at_the_same_level_is_not_restored_but_replaced_in_time_also_after_days()
    {
        BeginWithCopy();
        // The hammers are only here, not in the copy, so a restore at the same level would lose
        // them.
        Items.AddItem(ItemId.Hammer, 40);
        var hammers = Items.GetItemNum(ItemId.Hammer);
        Game.Restart();
        Assert.Equal(hammers, Items.GetItemNum(ItemId.Hammer));
        Game.Pass(TimeSpan.FromDays(2));
        SetLevel(15);
        // The flag only names the round in a failure. In the first 300 seconds the changed save is
        // uploaded, which makes two uploads with the one for the new account. In the second round
        // nothing has changed, and there must be no third.
        foreach (var isIdle in new[] { false, true })
        {
            for (var second = 0; second < 300; second++)
                for (var third = 0; third < 3; third++) Game.Host.Engine.Frame(1f / 3);
            Assert.Equal((isIdle, 2, 15), (isIdle, Line.Uploads, CopyLevel));
        }
    }

    [Fact]
    public void Beginning_another_language_does_not_put_the_save_behind_its_copy()
    {
        BeginWithCopy();
        I18NMgr.S.ChangeLanguage(AllLanguage.Spanish);
        Data<LevelsData>().InitConfigLanguage();
        // Spanish is at 5 while the copy has English at 14. The lower number does not mean that
        // the save is older, so the start must not restore the copy.
        SetLevel(5);
        Items.AddItem(ItemId.Coin, 5);
        var coins = Items.GetCoinNum();
        Game.Step();
        Game.KillAndStart();
        Assert.Equal((AllLanguage.Spanish, 5, coins), (WordHelper.GetConfigLanguage(), Level, Items.GetCoinNum()));
        LookAway();
        // The copy may be replaced here, although its level goes from 14 down to 5.
        Assert.Equal(5, CopyLevel);
    }

    [Fact]
    public void A_copy_that_comes_too_late_replaces_nothing_under_the_running_game_but_is_offered_on_the_free_home_screen()
    {
        BeginWithCopy();
        PlayElsewhere(18);
        // The download is held over the whole start, so the game begins with the old save.
        Line.Holds = "GET /files/copy/";
        Game.Restart();
        UIMgr.S.OpenPanel<SettingPanel>();
        Game.WaitFor<SettingPanel>();
        Line.LetGo();
        Game.Run(3);
        LookAway();
        // The copy has arrived, but the settings are open: nothing is restored or uploaded, and
        // the question waits as well.
        Assert.Equal((14, 18, false), (Level, CopyLevel, Game.IsOpen<ChangeSaveDataPanel>()));
        Game.Tap<SettingPanel>("Close");
        // He clicks on the level in the very moment.
        Game.WaitUntil("the question's beginning", UIMgr.S.IsOpenOrLoading<ChangeSaveDataPanel>);
        Game.Find<HomePanel>()!.StartBtn.Node.FindBelow("Btn")!.Get<MyButton>()!.Click();
        Game.WaitFor<ChangeSaveDataPanel>();
        // The question wins, and the click must not open the level's panel behind it.
        Assert.False(UIMgr.S.IsOpenOrLoading<SelectLevelPanel>());
    }

    [Fact]
    public void Whoever_waits_for_the_accounts_copy_does_so_until_it_has_come_whatever_else_arrives()
    {
        BeginWithCopy();
        PlayElsewhere(18);
        // Looking away lets the game notice the newer copy. The download is held only after that,
        // which leaves the player in front of the loading panel.
        LookAway();
        Line.Holds = "GET /files/copy/";
        Game.WaitFor<LoadingPanel>();
        // Another request ends meanwhile, and its end must not close the loading panel that
        // belongs to the copy.
        Finish(PlayerArchitecture.S.GetSystem<DailyChallengeSystem>().TryGetAllData(showLoading: false));
        Game.Run(1);
        Assert.True(Game.IsOpen<LoadingPanel>());
        // Even if the panel is closed by other hands, the answer still leads to the question once
        // it arrives.
        UIMgr.S.ClosePanel<LoadingPanel>();
        Game.Run(3);
        Line.LetGo();
        Game.WaitFor<ChangeSaveDataPanel>();
    }

    /// <summary>
    /// SaveBtn with the left side keeps this computer's save and uploads it. Close decides nothing,
    /// so the copy stays at 18 whether the save here is at 15 or already at 20.
    /// </summary>
    [Theory]
    [InlineData("SaveBtn", 15, 15)]
    [InlineData("Close", 15, 18)]
    [InlineData("Close", 20, 18)]
    public void Nothing_is_uploaded_until_the_player_has_chosen_and_no_choice_gives_up_the_save_that_is_further_on(string button, int level, int copyLevel)
    {
        BeginWithCopy();
        PlayElsewhere(18);
        SetLevel(level);
        FaceBookHelper.OfferCloudCopy();
        Game.WaitFor<ChangeSaveDataPanel>();
        // Looking away would normally upload, but not while the question is open.
        LookAway();
        Assert.Equal(18, CopyLevel);
        if (button == "SaveBtn") Game.Tap<ChangeSaveDataPanel>("Left");
        Game.Tap<ChangeSaveDataPanel>(button);
        Game.WaitUntilClosed<ChangeSaveDataPanel>();
        Assert.Equal((level, copyLevel), (Level, CopyLevel));

        if (button != "Close") return;
        // An undecided question holds back uploads even after it was closed, and the next start
        // asks again.
        LookAway();
        Game.Restart();
        Game.WaitFor<ChangeSaveDataPanel>();
        Assert.Equal((level, copyLevel), (Level, CopyLevel));
    }

    [Fact]
    public void Of_two_saves_that_lack_something_of_each_other_neither_goes_before_the_player_has_chosen()
    {
        BeginWithCopy();
        PlayElsewhere(18);
        // This save has a purchase and many coins, the copy has the higher level. Neither contains
        // all of the other, so no side may be replaced without being asked about.
        Data<ItemData>().TryAddPurchase("paid");
        Items.AddItem(ItemId.Coin, 40_000);
        var coins = Items.GetCoinNum();
        FaceBookHelper.OfferCloudCopy();
        // Two rounds show that closing the question once does not settle it for later starts.
        foreach (var start in new[] { "the first", "another" })
        {
            Game.Tap<ChangeSaveDataPanel>("Close");
            Game.WaitUntilClosed<ChangeSaveDataPanel>();
            LookAway();
            Game.Restart();
            Assert.Equal((start, 14, coins, 18), (start, Level, Items.GetCoinNum(), CopyLevel));
        }

        // The player chooses his own save, but the upload fails. The choice has to outlast the
        // restart, because the last LookAway uploads level 14 over 18 without another answer from
        // him.
        Line.Loses = "PUT";
        Game.Tap<ChangeSaveDataPanel>("Left");
        Game.Tap<ChangeSaveDataPanel>("SaveBtn");
        Game.WaitUntilClosed<ChangeSaveDataPanel>();
        Game.Restart();
        Game.Robot.GoHome();
        Assert.Equal(18, CopyLevel);
        Line.Loses = null;
        LookAway();
        Assert.Equal(14, CopyLevel);
    }

    [Fact]
    public void A_save_that_has_lost_its_items_does_not_replace_the_copy_that_still_has_them()
    {
        BeginWithCopy();
        Items.AddItem(ItemId.Coin, 40_000);
        var coins = Items.GetCoinNum();
        // The coins reach the copy before the local records are damaged.
        LookAway();
        Game.AllowError("load MainGame.ItemData");
        Game.Close();
        // The last good version is damaged together with the current one, or the game could repair
        // itself from that and nothing would be lost.
        foreach (var folder in new[] { "cache", "cache/last-good" }) File.WriteAllText(Path.Combine(Game.Folder, folder, "MainGame.ItemData"), "?");
        Game.Start();
        foreach (var start in new[] { "the first", "another" })
        {
            Game.Tap<ChangeSaveDataPanel>("Close");
            Game.WaitUntilClosed<ChangeSaveDataPanel>();
            LookAway();
            // The items are still missing here, and the copy must not be replaced by this poorer
            // save in either round.
            Assert.True(Items.GetCoinNum() < coins, start);
            Game.Restart();
        }
        Game.Tap<ChangeSaveDataPanel>("Right");
        Game.Tap<ChangeSaveDataPanel>("SaveBtn");
        // Taking the account's save leads through the logo again, so the coins are compared only
        // after that.
        Game.WaitFor<LogoPanel>();
        Game.WaitUntilClosed<LogoPanel>();
        Assert.Equal(coins, Items.GetCoinNum());
    }

    /// <param name="here">The level in each language of this computer's save, and what else was earned there.</param>
    [Theory]
    [InlineData("English:12", "English:75", true)]
    [InlineData("English:75", "English:12", false)]
    [InlineData("English:14", "English:14", false)]
    [InlineData("English:31", "English:154 Spanish:45", true)]
    [InlineData("English:31 Spanish:2", "Portuguese:45", true)]
    [InlineData("English:31 gains:100", "English:32 gains:7", false)]
    [InlineData("English:154", "English:31 chosen:1", false)]
    public void The_save_in_which_more_was_earned_is_chosen_beforehand(string here, string there, bool isTheirs)
    {
        Begin(new(Level: 14));
        // Each text gives languages with their levels, and gains or chosen besides. Thus
        // "English:31 gains:100" beats "English:32 gains:7" although its level is lower.
        var (local, cloud) = (Read(here), Read(there));
        // On the other machine, which may have been a mistake.
        if (there.Contains("chosen")) cloud.Outdo(local);
        // The answer starts as Closed, which neither row expects, so a callback that never comes
        // is noticed.
        var answer = ChangeSaveDataPanel.Closed;
        ChangeSaveDataPanel.Open(ChangeSaveDataPanelData.Of(local, cloud), ChangeSaveDataPanelData.Of(cloud, local), choice => answer = choice);
        // Neither side is tapped before, so SaveBtn takes the one that the panel has chosen. With
        // equal saves that is the local one.
        Game.Tap<ChangeSaveDataPanel>("SaveBtn");
        Assert.Equal(isTheirs ? ChangeSaveDataPanel.TakesCloud : ChangeSaveDataPanel.KeepsLocal, answer);

        static SaveContent Read(string save)
        {
            var parts = save.Split(' ').Select(part => part.Split(':')).ToDictionary(part => part[0], part => int.Parse(part[1]));
            // Remove gives 0 if there are no gains. Both extra names must go before the rest is
            // parsed as languages, or Enum.Parse would throw.
            parts.Remove("gains", out var gains);
            parts.Remove("chosen");
            var levels = parts.ToDictionary(level => Enum.Parse<AllLanguage>(level.Key), level => level.Value);
            return new(new(), new() { configLanguage = levels.Keys.First(), lanCurLevel = levels }, new() { gains = gains }, new());
        }
    }

    [Fact]
    public void A_copy_of_the_last_version_is_completed_before_its_times_are_looked_at()
    {
        BeginWithCopy();
        PlayElsewhere(18, change: copy =>
        {
            var player = copy.Find<GameData>()!;
            // The three times are emptied, as in a copy from before they were kept. After the
            // restore the day has to be filled in with today's date.
            player.deviceClockSeen = player.serverClockSeen = player.lastGivenDay = default;
        });
        Game.Restart();
        Assert.Equal((18, Game.Now.Date), (Level, Data<GameData>().lastGivenDay));
    }

    [Fact]
    public void Whoever_plays_on_while_another_machine_does_is_asked_once_when_he_comes_home()
    {
        BeginWithCopy();
        Game.Robot.GoToLevel();
        PlayElsewhere(18);
        LookAway();
        Items.AddItem(ItemId.Hammer, 1);
        // The second look away comes after a change that would be worth an upload. Within the
        // level there is still no question.
        LookAway();
        Game.Run(3);
        Assert.False(Game.IsOpen<ChangeSaveDataPanel>());
        // The copy moves on once more before the player comes home, so the question has to show
        // level 22 and not the 18 that was seen first.
        PlayElsewhere(22);
        Game.Robot.WinLevel();
        Game.Robot.GoOnUntil<ChangeSaveDataPanel>();
        Assert.StartsWith("Your account Level 22 ", Game.Read<ChangeSaveDataPanel>("Right"));
        Game.Tap<ChangeSaveDataPanel>("Close");

        Game.Robot.GoToLevel();
        LookAway();
        var isAskedAgain = false;
        // The check runs after each frame, so a question that opens and closes again on the way is
        // caught too.
        Game.Host.FrameEnded += () => isAskedAgain |= Game.IsOpen<ChangeSaveDataPanel>();
        Game.Robot.WinLevel();
        Game.Robot.GoHome();
        // Two levels were won from 14 on, which gives 16, and the copy keeps its 22. The closed
        // question returns only with the next start.
        Assert.Equal((false, 16, 22), (isAskedAgain, Level, CopyLevel));
        Game.Restart();
        Game.WaitFor<ChangeSaveDataPanel>();
    }

    [Fact]
    public void A_new_account_gets_its_copy_at_once_and_the_player_hears_of_it_when_he_has_taken_his_reward()
    {
        Begin(new(Level: 14));
        var told = 0;
        EnumEventSystem.S.Register<DialogTxt>(notice => told += notice.Text == Say(LanguageDefine.save_toast) ? 1 : 0);
        Game.OpenLogin();
        Game.EnterAccount("Ana", Password, isNew: true);
        Game.WaitFor<RewardPanel>();
        Game.Run(2);
        // The copy is already stored while the reward is still open, but the notice about it
        // waits.
        Assert.Equal((14, 0), (CopyLevel, told));
        Game.Tap<RewardPanel>("ClaimBtn");
        Game.Run(1);
        LookAway();
        // A further look away must not repeat the notice.
        Assert.Equal(1, told);
    }

    [Fact]
    public void A_copy_that_another_machine_has_stored_meanwhile_is_looked_at_before_it_is_replaced()
    {
        BeginWithCopy();
        SetLevel(15);
        LookAway();
        // As long as nobody else has written, the copy follows the save without a question.
        Assert.Equal(15, CopyLevel);
        PlayElsewhere(20);
        LookAway();
        Assert.Equal(20, CopyLevel);
        SetLevel(21);
        LookAway();
        // The save is now ahead with 21, but it has never taken in what the other machine stored.
        // The higher level alone does not allow it to replace that copy.
        Assert.Equal(20, CopyLevel);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void What_was_earned_last_is_in_the_copy_when_the_closed_window_lets_the_program_end(bool isMinimised)
    {
        BeginWithCopy();
        Game.WaitUntil("an ad", GameAdMgr.S.HasRewardAd);
        // Level 15 comes only from the reward's callback, and the window is closed without anyone
        // tapping the ad's Close button.
        GameAdMgr.S.ShowReward(_ => SetLevel(15));
        Game.WaitUntil("its end", () => Game.CanTap<HouseCardPanel>("Close"));
        if (isMinimised) Game.Minimise();
        var end = Game.Host.Engine.Close();
        // Closing gives a task that ends only after the last upload, and the frames have to go on
        // until then. In the second row the window is minimised before.
        Game.WaitUntil("the end", () => end.IsCompleted);
        Assert.Equal(15, CopyLevel);
        OutsideServices.Login.LogOut();
        // Without an account there is nothing to upload, so closing is done at once.
        Assert.True(Game.Host.Engine.Close().IsCompleted);
    }

    [Fact]
    public void Uploads_go_one_at_a_time_and_never_to_a_former_account()
    {
        BeginWithCopy();
        Line.Holds = "PUT";
        foreach (var level in (int[])[15, 16, 17])
        {
            SetLevel(level);
            LookAway();
        }
        // One upload belongs to the new account and one is held. The other two wait and send no
        // request of their own yet.
        Assert.Equal(2, Line.Uploads);
        Line.LetGo();
        Game.Step(5);
        // After the release a single upload follows, with the latest level 17. Level 16 is never
        // sent by itself.
        Assert.Equal((3, 17), (Line.Uploads, CopyLevel));

        // This time the request that goes before the file is held, and the player logs out in
        // between. The upload must not go on afterwards, so the copy stays at 17.
        Line.Holds = "uploads-pre";
        LookAway();
        OutsideServices.Login.LogOut();
        SetLevel(18);
        Line.LetGo();
        LookAway();
        Assert.Equal(17, CopyLevel);
    }

    [Fact]
    public void Only_records_are_read_from_an_archive_and_rubbish_stays_until_the_player_has_seen_it()
    {
        BeginWithCopy();
        Game.AllowError("load MainGame.ItemData");
        var levels = MemoryZip.Unpack(File.ReadAllBytes(CopyPath)).Single(file => file.Name == "MainGame.LevelsData").Content;
        // The first name still counts as MainGame.LevelsData in spite of its path, its small
        // letters and its ending. The items can't be read, and MainGame.LevelData is no known
        // record although its content is good, so both are left out.
        var copy = DataHelper.GetDataFromS3(MemoryZip.Pack(
            [("../maingame.levelsdata.json", levels), ("MainGame.ItemData", Encoding.UTF8.GetBytes("?")), ("MainGame.LevelData", levels)]))!;
        Assert.Equal(("", 14, 0, "MainGame.LevelsData"), (copy.uid, copy.curLevel, copy.itemDic.Count, copy.result.Keys.Single()));

        File.WriteAllText(CopyPath, "no zip");
        SetLevel(10);
        Game.Restart();
        Assert.Contains(Say(LanguageDefine.save_unreadable), Game.Read<ChangeSaveDataPanel>("Right"));
        Game.Tap<ChangeSaveDataPanel>("Right");
        LookAway();
        // The player has seen that the copy can't be read but has not answered yet, so it still
        // stays as it is.
        Assert.Equal("no zip", File.ReadAllText(CopyPath));
        Game.Tap<ChangeSaveDataPanel>("SaveBtn");
        Game.WaitUntilClosed<ChangeSaveDataPanel>();
        // The unreadable side was tapped, yet the save here is kept at level 10 and takes the
        // place of the rubbish.
        Assert.Equal((10, 10), (Level, CopyLevel));

        Game.AllowError("the save has no levels");
        // A save without its levels must not replace the copy. The upload call ends with true, and
        // the copy still has level 10.
        File.Delete(Path.Combine(SaveDataMgr.Folder, "MainGame.LevelsData"));
        Assert.True(Finish(DataHelper.TryUpLoad()));
        Assert.Equal(10, CopyLevel);
    }

    [Fact]
    public void A_player_is_told_once_that_the_server_has_no_room_for_his_copy()
    {
        // With no megabytes allowed the server refuses each copy, beginning with the one for the
        // new account.
        var settings = ServerSettings.Read() with { CopyMegabytes = 0 };
        using var server = new LoopbackServer(settings);
        Begin(new(Level: 14) { BeforeStart = server.Connect });
        var told = 0;
        EnumEventSystem.S.Register<DialogTxt>(notice => told += notice.Text == Say(LanguageDefine.save_refused) ? 1 : 0);
        MakeAccount("Ana");
        LookAway();
        LookAway();
        // Two more attempts follow the first refusal, but the player has heard of it only once.
        Assert.Equal((1, 0), (told, CountCopies()));
        // The server gets room again and is restarted. The next look away stores the copy without
        // a further notice.
        settings.CopyMegabytes = 1024;
        server.Restart();
        LookAway();
        Assert.Equal((1, 1), (told, CountCopies()));

        int CountCopies() => Directory.GetFiles(server.Folder, "*.zip", SearchOption.AllDirectories).Length;
    }

    [Fact]
    public void A_player_is_told_that_his_save_has_become_too_large_for_a_copy()
    {
        BeginWithCopy();
        // Random bytes can't be packed any smaller, and their hex digits carry just as much, so
        // this record alone fills the largest archive that is allowed.
        Data<GameData>().SetFCMToken(Convert.ToHexString(RandomNumberGenerator.GetBytes(MemoryZip.MostPacked)));
        var isTold = false;
        EnumEventSystem.S.Register<DialogTxt>(notice => isTold |= notice.Text == Say(LanguageDefine.save_refused));
        LookAway();
        // Not on top of the word about the first copy.
        Assert.False(isTold);
        Game.Run(3);
        // The notice comes a little later, and the older copy at level 14 stays.
        Assert.Equal((true, 14), (isTold, CopyLevel));
    }
}
