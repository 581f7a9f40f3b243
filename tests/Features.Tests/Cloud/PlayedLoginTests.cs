/*
 * Plays the account login from the outside: Begin starts a game, the tests press buttons of its
 * panels, and the results are read from the game's data, its log, its files or the copies that a
 * LoopbackServer keeps. BeforeStart puts a server or the Line in place before the game speaks to
 * anybody, and Line then loses, holds or swallows requests that contain a given text. Data, Items,
 * Level and IsLoggedIn speak of the game begun last, so values of an earlier machine have to be
 * taken before the next Begin. Days go by through Game.Pass, with the game open or closed. A test
 * that sets ServerAccess.Current.Address empties it again in a finally, because that object is
 * shared.
 */
using System.Text;
using Cardwise.Host;
using Cardwise.Server;
using Xunit;
using ZendaFramework;

namespace MainGame.Tests;

public sealed class PlayedLoginTests : CloudTest
{
    private static bool IsLoggedIn => OutsideServices.Login.IsLoggedIn;

    /// <summary>
    /// Compares whole texts, in the language of the running game. It presumes that Find returns a
    /// DialogPanel; without one it throws instead of answering false.
    /// </summary>
    private bool IsToldOfItsEnd => Game.Find<DialogPanel>()!.Node.AllBelow<Text>().Any(text => text.Value == Say(LanguageDefine.login_ended));

    [Fact]
    public void A_second_machine_goes_on_from_the_first_and_a_stranger_gets_nothing()
    {
        using var server = new LoopbackServer();
        // Language, level and the seven hammers differ from those of the second machine, so that
        // the checks there can tell whose save is in use.
        var first = Begin(new(Level: 5) { BeforeStart = server.Connect, Language = AllLanguage.Portuguese, Prepare = () => Items.AddItem(ItemId.Hammer, 7) });
        Log.CurLogFlag = Log.LogFlag.ALL;
        MakeAccount("Ana");
        Game.Robot.GoToLevel();
        Game.Robot.WinLevel();
        Game.WaitUntil("the next level", () => Level == 6);
        Game.Minimise();
        Game.Step(5);
        // Taken now, because the next Begin makes the same expressions answer for the second
        // machine.
        var (player, account, items) = (Data<GameData>().uid, OutsideServices.Login.Account!, Data<ItemData>().itemMaps.ToList());
        // Single also checks that there is exactly one copy on the server.
        var copyPath = Directory.GetFiles(Path.Combine(server.Folder, "copies")).Single();

        var second = Begin(new(Level: 14) { BeforeStart = server.Connect });
        Log.CurLogFlag = Log.LogFlag.ALL;
        Game.OpenLogin();
        // The account was made as "Ana". The lower-case name opens it too, and the spelling it was
        // made with is the one that returns below.
        Game.EnterAccount("ana", Password);
        // A level of one language says nothing about those of another.
        Assert.StartsWith("This computer EN 14 ", Game.Read<ChangeSaveDataPanel>("Left"));
        Assert.StartsWith("Your account PT 6 " + player, Game.Read<ChangeSaveDataPanel>("Right"));
        LookAway();
        Game.Tap<ChangeSaveDataPanel>("Right");
        Game.Tap<ChangeSaveDataPanel>("SaveBtn");
        // Taking the account's save leads through the logo again. Its coming is awaited before its
        // closing, so that the checks below do not read the save that is being replaced.
        Game.WaitFor<LogoPanel>();
        Game.WaitUntilClosed<LogoPanel>();
        Assert.Equal((6, "Ana", AllLanguage.Portuguese), (Level, Data<GameData>().userName, I18NMgr.S.language));
        Assert.All(items, item => Assert.Equal(item.Value, Items.GetItemNum(item.Key)));
        Game.Robot.GoToLevel();

        // Read before the stranger's first try, to show at the end that none of his tries changed
        // a byte.
        var copy = File.ReadAllBytes(copyPath);
        // The stranger's save already names Ana's account, but he has not logged in. Knowing the
        // id must not be enough.
        Begin(new(Level: 30) { BeforeStart = server.Connect, Prepare = () => Data<GameData>().SetLoginId(account.AccountId) });
        Game.OpenLogin();
        Game.EnterAccount("Ana", "a good guess");
        Assert.Equal(Say(LanguageDefine.login_wrong), Game.Read<LoginPanel>("Problem"));
        // Making an account under a name in use gets another answer than a wrong password does.
        Game.EnterAccount("Ana", "a good guess", isNew: true);
        Game.WaitUntil("the refusal", () => Game.Read<LoginPanel>("Problem") == Say(LanguageDefine.login_taken));
        // Now the game takes itself for logged in, with the right account but its id in place of
        // the token. The four calls below must still bring nothing.
        OutsideServices.Login = new Claimed(account with { AccessToken = account.AccountId });
        Assert.False(Finish(DataHelper.GetLoginId(player)));
        Assert.False(Finish(DataHelper.TryUpLoad()));
        Assert.False(Finish(DataHelper.SaveToS3(player)));
        Assert.Null(Finish(DataHelper.GetDownloadUrl(player)).url);
        Assert.Equal(copy, File.ReadAllBytes(copyPath));

        var logs = first.LogLines.Concat(second.LogLines).ToList();
        // Shows that requests are in the log at all. Without this, the two checks for absence
        // would also pass on an empty log.
        Assert.Contains(logs, line => line.Contains("/files/copy/"));
        Assert.DoesNotContain(logs, line => line.Contains(Password));
        Assert.All(logs, line => Assert.DoesNotMatch("[0-9a-f]{64}", line));
    }

    [Fact]
    public void A_login_pays_once_and_lasts_for_whoever_comes_back_within_sixty_days()
    {
        Begin(new(Level: 14) { BeforeStart = Line.Install });
        var (coins, avatar) = (Items.GetCoinNum(), Data<GameData>().headId);
        MakeAccount("Ana");
        // Set in the data directly, this name gives way to "Ana" after the kill. One typed into
        // ProfileNamePanel stays, as a later test shows.
        Data<GameData>().SetUserName("Typed");
        Game.KillAndStart();
        Assert.Equal((true, coins + 150, "Ana", avatar), (IsLoggedIn, Items.GetCoinNum(), Data<GameData>().userName, Data<GameData>().headId));
        Assert.False(Game.Sees<HomePanel>("FBBtn"));
        var file = PrivateFolder.Combine("account.json");
        Assert.DoesNotContain(Password, File.ReadAllText(file));
        // Equality means that neither the group nor others have any right to the file. Windows has
        // no such modes, and asking for them there throws.
        if (!OperatingSystem.IsWindows()) Assert.Equal(UnixFileMode.UserRead | UnixFileMode.UserWrite, File.GetUnixFileMode(file));

        // The second start gets no answer, which is no refusal.
        foreach (var (days, lost) in ((double, string?)[])[(59, null), (59, "login"), (0.9, null), (59, null)])
        {
            // The sixty days count from the last start that got an answer. The lost one does not
            // renew them, so the third start comes 59 + 0.9 = 59.9 days after the first, just in
            // time, and the fourth has 59 days of its own again.
            ComeBackAfter(days, lost);
            // Days and lost stand on both sides so that a failure names its case.
            Assert.Equal((days, lost, true, false), (days, lost, IsLoggedIn, IsToldOfItsEnd));
        }

        ComeBackAfter(60.1);
        Game.WaitUntil("the word of its end", () => IsToldOfItsEnd);
        Game.Run(2);
        Assert.Equal((false, true), (IsLoggedIn, Game.Sees<HomePanel>("FBBtn")));
        // The end is told once: a day later the player is still logged out, but hears nothing more
        // of it.
        ComeBackAfter(1);
        Assert.Equal((false, false), (IsLoggedIn, IsToldOfItsEnd));
        // Counted anew, because the second login must not pay the 150 coins again.
        coins = Items.GetCoinNum();
        Game.OpenLogin();
        Game.EnterAccount("Ana", Password);
        Game.WaitUntilClosed<SavePanel>();
        Assert.Equal((true, coins), (IsLoggedIn, Items.GetCoinNum()));
    }

    [Fact]
    public void A_login_that_is_refused_during_a_level_ends_with_a_word_on_the_home_screen_also_after_a_kill()
    {
        BeginWithCopy();
        Game.Robot.GoToLevel();
        Game.Pass(TimeSpan.FromDays(61));
        LookAway();
        Game.Run(3);
        Assert.False(IsToldOfItsEnd);
        // The kill comes before the player has been told, so the word has to outlast the process.
        Game.KillAndStart();
        Game.Robot.GoHome();
        Game.WaitUntil("the word of its end", () => IsToldOfItsEnd);
        Assert.False(IsLoggedIn);
    }

    [Fact]
    public void Whoever_did_not_hear_that_his_account_was_made_gets_in_with_the_next_try()
    {
        Begin(new(Level: 14) { BeforeStart = Line.Install });
        // The request arrives and its answer is lost: the account exists, while the player reads
        // of a poor network. The same name and password must then let him in, although he asks for
        // a new account again.
        Line.LosesAnswer = "/account/password/";
        Game.OpenLogin();
        Game.EnterAccount("Ana", Password, isNew: true);
        Assert.Equal(Say(LanguageDefine.poor_network_toast), Game.Read<LoginPanel>("Problem"));
        Line.LosesAnswer = null;
        Game.EnterAccount("Ana", Password, isNew: true);
        Game.WaitUntil("the login", () => IsLoggedIn);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void An_id_that_the_start_did_not_get_comes_within_a_minute_or_with_the_login(bool logsIn)
    {
        // Set before Begin, because the start itself asks for the id.
        Line.Loses = "/deviceid/";
        Begin(new(Level: 14) { BeforeStart = Line.Install }).AllowError("player id");
        Game.AllowError("The line is down.");
        Game.Run(30);
        Assert.False(ApplicationMgr.HasServerId);
        // One request in the first 30 seconds, so a failure is not followed by a quick series of
        // tries. Without a login the next comes within the 31 seconds below, 61 in all.
        Assert.InRange(Line.Asked.Count(line => line.Contains("/deviceid/")), 1, 1);
        Line.Loses = null;
        if (logsIn)
        {
            MakeAccount("Ana");
            LookAway();
            Assert.Equal(14, CopyLevel);
        }
        else Game.Run(31);
        Assert.True(ApplicationMgr.HasServerId);
    }

    [Fact]
    public void A_token_that_the_server_did_not_renew_is_asked_for_again_when_it_is_needed()
    {
        Begin(new(Level: 14) { BeforeStart = Line.Install }).AllowError("player id");
        Game.AllowError("The line is down.");
        PlayerIdentity.S.ReleaseInstance();
        Data<GameData>().SetServerToken("");
        Line.Loses = "/deviceid/";
        // The gifts are asked for every minute, and need it.
        Game.Run(61);
        Assert.Equal("", Data<GameData>().serverToken);
        Line.Loses = null;
        // Long enough for two rounds of the request that comes every minute.
        Game.Run(121);
        Assert.NotEqual("", Data<GameData>().serverToken);
    }

    [Fact]
    public void A_name_that_the_player_has_typed_outlasts_that_of_his_account()
    {
        Begin(new(Level: 14));
        MakeAccount("Ana");
        ProfileNamePanel.Open(1);
        Game.WaitFor<ProfileNamePanel>();
        Game.Step();
        // Emptied first, so that the field holds nothing but what is typed next.
        Game.Host.Engine.Keyboard.Focus!.Value = "";
        Game.Host.Type("Mia");
        Game.Tap<ProfileNamePanel>("ContinueBtn");
        Game.Restart();
        Assert.Equal("Mia", Data<GameData>().userName);
    }

    /// <summary>
    /// The game is offline in all three cases, so they also show the order of the checks: a short
    /// password is told before the missing line, and so is an address without encryption.
    /// </summary>
    [Theory]
    [InlineData("", "short", LanguageDefine.login_incomplete)]
    [InlineData("", Password, LanguageDefine.poor_network_toast)]
    [InlineData("http://example.com", Password, LanguageDefine.login_not_secure)]
    public void A_login_that_fails_says_why_and_gives_nothing(string address, string password, LanguageDefine told)
    {
        Begin(new(Level: 14));
        UIMgr.S.OpenPanel<EditProfilePanel>();
        // Takes the first head that is marked as the reward of a login. Saving it without one
        // leads to LoginPanel.
        Game.Tap(Game.WaitFor<EditProfilePanel>().Node.AllBelow<HeadItem>().First(item => item.Node.Find("FBReward")!.Active).Node.Find("Head")!);
        Game.Tap<SavePanel>("SaveBtn");
        Game.IsOnline = false;
        ServerAccess.Current.Address = address;
        try
        {
            Game.EnterAccount("Ana", password, isNew: true);
            Assert.Equal(Say(told), Game.Read<LoginPanel>("Problem"));
        }
        finally
        {
            ServerAccess.Current.Address = "";
        }
        Game.Tap<LoginPanel>("Close");
        Game.Tap<SavePanel>("SaveBtn");
        Game.WaitFor<LoginPanel>();
        Assert.False(IsLoggedIn || Data<GameData>().claimedFbReward || Data<GameData>().headId == GameData.FacebookHead);
    }

    [Fact]
    public void A_server_that_does_not_know_the_token_ends_the_login()
    {
        BeginWithCopy();
        // The server's files lie in the game's folder and are removed while it is closed. The
        // player's own login file stays, so the game starts with a token that nobody knows.
        Game.Close();
        foreach (var file in Directory.GetFiles(Path.Combine(Game.Folder, "Server"))) File.Delete(file);
        Game.Start();
        Game.WaitUntil("the offer to log in", () => Game.Sees<HomePanel>("FBBtn"));
    }

    /// <summary>
    /// LookAway brings the copy up to date before 1200 coins are added. With a server that answers,
    /// the deletion sends these first and the copy has coins + 1200; with the upload held, it stays
    /// at coins and the deletion goes on all the same.
    /// </summary>
    [Theory]
    [InlineData(null, 1200)]
    [InlineData("uploads-pre", 0)]
    public void Deleting_the_progress_logs_out_and_leaves_all_of_it_on_another_server_that_answers(string? silent, int sent)
    {
        using var server = new LoopbackServer();
        Begin(new(Level: 14) { BeforeStart = Connect });
        MakeAccount("Ana");
        LookAway();
        var coins = Items.GetCoinNum();
        Items.AddItem(ItemId.Coin, 1200);
        Line.Holds = silent;
        Delete();
        // The limit matters for the silent server, which must not hold up the deletion for long.
        Game.WaitUntil("the restart", () => Engine.Current.IsRestarting, atMost: 8);
        Game.KillAndStart();
        var copy = DataHelper.GetDataFromS3(File.ReadAllBytes(Directory.GetFiles(Path.Combine(server.Folder, "copies")).Single()))!;
        Assert.Equal((false, 1, 14, coins + sent), (IsLoggedIn, Level, copy.curLevel, copy.itemDic[ItemId.Coin]));

        void Connect()
        {
            server.Connect();
            Line.Install();
        }
    }

    /// <summary>What was earned here may not get there.</summary>
    [Theory]
    [InlineData("", true)]
    [InlineData("the server is silent", false)]
    [InlineData("the server has become silent", false)]
    [InlineData("the player has not chosen", false)]
    public void Whoever_deletes_his_progress_is_consoled_with_his_account_only_if_that_gets_it(string trouble, bool isConsoled)
    {
        using var server = new LoopbackServer();
        Begin(new(Level: 14) { BeforeStart = Connect });
        MakeAccount("Ana");
        LookAway();
        // The words of the case choose the trouble: this one hits the login at the restart, the
        // next lets that pass and loses the upload after it.
        if (trouble.Contains("is silent")) Line.Loses = "/login/";
        Game.Restart();
        Items.AddItem(ItemId.Coin, 5);
        if (trouble.Contains("become silent")) Line.Loses = "uploads-pre";
        if (trouble.Contains("chosen"))
        {
            // Empty marks make the two saves count as parted, so the game offers the choice, and
            // closing the panel leaves it unmade.
            Data<GameData>().SetCopyMarks(OutsideServices.Login.Account!.AccountId, new());
            FaceBookHelper.OfferCloudCopy();
            Game.Tap<ChangeSaveDataPanel>("Close");
            Game.WaitUntilClosed<ChangeSaveDataPanel>();
        }
        UIMgr.S.OpenPanel<DeleteAccountPanel>();
        Game.Run(1);
        Assert.Equal(isConsoled, Game.Read<DeleteAccountPanel>("Warning").Contains("Your account on the server stays"));

        void Connect()
        {
            server.Connect();
            Line.Install();
        }
    }

    [Theory]
    [InlineData(0, true)]
    [InlineData(61, false)]
    public void Deleting_the_progress_leaves_no_trace_of_the_player_on_this_computer(int daysAway, bool isLoggedIn)
    {
        Begin(new(Level: 14));
        MakeAccount("Zenobia");
        LookAway();
        string[] traces = [Data<GameData>().uid, Device.Id, OutsideServices.Login.Account!.AccountId, "Zenobia"];
        Game.Close();
        // Proves that the search finds each trace while it is there; otherwise finding none after
        // the deletion would mean nothing.
        Assert.All(traces, trace => Assert.NotEmpty(FindFiles(trace)));
        Game.Pass(TimeSpan.FromDays(daysAway));
        Game.Start();
        Game.Run(2);
        Assert.Equal(isLoggedIn, IsLoggedIn);
        UIMgr.S.OpenPanel<DeleteAccountPanel>();
        Assert.Contains("including your account", Game.Read<DeleteAccountPanel>("Warning"));
        Delete();
        Game.WaitUntil("the restart", () => Engine.Current.IsRestarting);
        Game.Close();
        Assert.All(traces, trace => Assert.Empty(FindFiles(trace)));

        Game.Start();
        Assert.Equal((false, 1), (IsLoggedIn, Level));
    }

    /// <summary>The files that name it, or that hold it as plain text. Windows reads the server's only while the game is closed.</summary>
    private IEnumerable<string> FindFiles(string trace) => Directory.GetFiles(Game.Folder, "*", SearchOption.AllDirectories)
        .Where(file => file.Contains(trace, StringComparison.Ordinal) || File.ReadAllBytes(file).AsSpan().IndexOf(Encoding.UTF8.GetBytes(trace)) >= 0);

    [Theory]
    [InlineData("", false)]
    [InlineData("https://cards.example", true)]
    public void Help_is_promised_only_where_somebody_reads_the_message(string address, bool isPromised)
    {
        Begin(new(Level: 14));
        // Set before the panel opens, whose links depend on whether there is an address.
        ServerAccess.Current.Address = address;
        try
        {
            UIMgr.S.OpenPanel<DeleteAccountPanel>();
            Assert.Equal(isPromised, Game.Read<DeleteAccountPanel>("Links").Contains("Tell us"));
        }
        finally
        {
            ServerAccess.Current.Address = "";
        }
    }

    [Fact]
    public void A_deletion_that_fails_is_told_and_the_game_goes_on()
    {
        Begin(new(Level: 14)).AllowError("delete progress");
        // A folder in the place of the login file cannot be deleted as a file, which makes the
        // deletion fail.
        Directory.CreateDirectory(PrivateFolder.Combine("account.json"));
        Delete();
        Game.WaitUntilClosed<DeleteAccountPanel>();
        Assert.Contains(Game.Find<DialogPanel>()!.Node.AllBelow<Text>(), text => text.Value == Say(LanguageDefine.delete_account_failed));
        Assert.False(Engine.Current.IsRestarting);
        // A new level that outlasts a restart shows that the game still saves after the failure.
        SetLevel(15);
        Game.Restart();
        Assert.Equal(15, Level);
    }

    /// <summary>
    /// Goes through the three confirmations in their order and returns without awaiting the
    /// outcome. Callers wait for the restart, or for the panel to close if the deletion fails.
    /// </summary>
    private void Delete()
    {
        UIMgr.S.OpenPanel<DeleteAccountPanel>();
        foreach (var button in (string[])["DeleteBtn", "AcceptBtn", "ContinueBtn"]) Game.Tap<DeleteAccountPanel>(button);
    }

    /// <summary>
    /// The time passes while the game is closed, and the loss is set before the start so that it
    /// meets the login there. Leaving out lost also ends the loss of an earlier call.
    /// </summary>
    private void ComeBackAfter(double days, string? lost = null)
    {
        Game.Close();
        Game.Pass(TimeSpan.FromDays(days));
        Line.Loses = lost;
        Game.Start();
        Game.Robot.GoHome();
        Game.Run(2);
    }

    /// <summary>Says that it is somebody's.</summary>
    private sealed record Claimed(Account Account) : IPlayerLogin
    {
        public bool IsReady => true;

        public Task<string?> LogIn(string? nonce) => Task.FromResult<string?>(null);

        public void LogOut()
        {
        }
    }
}
