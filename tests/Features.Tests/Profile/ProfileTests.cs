/*
 * Tests the player's profile: editing name, head and frame, buying heads, sending the profile to
 * the server and reading others, and the summary of what the player did. Some tests tap through
 * the panels on Host, others call ProfileSystem or HeadSystem directly. Data<T>() gives the saved
 * state that both ways change, so most checks compare it with what a panel or a server reply
 * shows.
 */
using Cardwise.Host;
using TableDataConfig;
using Xunit;
using ZendaFramework;

namespace MainGame.Tests;

public sealed class ProfileTests : PlayerTest
{
    private const string Me = "123456789";

    private static ProfileSystem Profiles => PlayerArchitecture.S.GetSystem<ProfileSystem>();

    private static HeadSystem Heads => PlayerArchitecture.S.GetSystem<HeadSystem>();

    [Fact]
    public void What_is_changed_in_the_profile_shows_at_once()
    {
        Data<LevelsData>().SetCurLevel(72);
        // Lessons for a player at this level could otherwise cover the buttons that are tapped
        // below.
        GuideHelper.ForceSkipGuide();
        Data<GameData>().SetHeadId(0);
        Arrive(72);
        TapOn<HomeWithSwitchPanel>("Profile");
        TapOn<ProfilePanel>("NameBtn");
        Host.Type("Zoë");
        TapOn<ProfileNamePanel>("ContinueBtn");
        Assert.Equal("Zoë", UIMgr.S.FindPanel<ProfilePanel>()!.Node.FindBelow("Name")!.Get<MyText>()!.Value);

        TapOn<ProfilePanel>("PlayerHeadItem");
        // The list of heads begins 999, 0, 1, 2, 3, so the item at index 4 is head 3.
        Host.Tap(UIMgr.S.FindPanel<EditProfilePanel>()!.Node.AllBelow<HeadItem>()[4].Node.Find("Head")!);
        Assert.Equal(3, Data<GameData>().headId);
        TapOn<EditProfilePanel>("FrameBtn");
        Host.Tap(UIMgr.S.FindPanel<EditProfilePanel>()!.Node.AllBelow<HeadFrameItem>()[2].Node.Find("Head")!);
        Assert.Equal(2, Data<GameData>().headFrameId);
    }

    [Theory]
    [InlineData("", "ic_fb")]
    [InlineData("http://127.0.0.1:9/me.png", "ic_head0")]
    public void A_picture_that_is_missing_or_not_behind_https_is_not_fetched(string address, string shown)
    {
        Data<GameData>().SetHeadId(GameData.FacebookHead);
        Data<GameData>().SetHeadUrl(address);
        UIMgr.S.OpenPanel<EditProfilePanel>();
        Host.Run(0.5f);
        var head = UIMgr.S.FindPanel<EditProfilePanel>()!.Node.FindBelow("PlayerHeadItem")!.Get<PlayerHeadItem>()!;
        // Another head comes first, so the picture checked below must come from the second call
        // and not from the opening of the panel.
        head.SetHeadById(2);
        head.SetHeadById(Data<GameData>().GetHeadId());
        Assert.Same(SpriteLoader.S.GetSpriteByName(shown), head.Node.FindBelow("Avatar")!.Get<Image>()!.Sprite);
    }

    [Fact]
    public void A_picture_that_cannot_be_fetched_becomes_a_plain_figure() =>
        Assert.NotNull(Await(() => SpriteLoader.S.LoadSpriteFromURL("https://127.0.0.1:9/me.png")));

    [Fact]
    public void Bought_pictures_come_first_and_are_worn_at_once()
    {
        var items = PlayerArchitecture.S.GetModel<ItemModel>();
        items.ModifyItem(ItemId.Coin, 600, sendEvent: false);
        // One row of the table is 999 itself, which comes first, so the others run from 0 to the
        // row count minus 2.
        Assert.Equal([999, .. Enumerable.Range(0, new HeadDataConfig().data.Count - 1)], Heads.GetHeadIds());
        Assert.Equal(Enumerable.Range(0, new HeadFrameDataConfig().data.Count).Except([HeadSystem.SubscriberFrame]), Heads.GetHeadFrameIds());

        // The 600 coins pay for heads 9 and 12 exactly, and nothing is left for 13. Clicking twice
        // must charge once, or the money would not reach for the second head.
        foreach (var id in new[] { 9, 12, 13 })
        {
            Assert.False(Heads.IsHeadUnlock(id));
            ProfileUnlockHeadPanel.Open(id);
            Host.Run(0.5f);
            var buy = UIMgr.S.FindPanel<ProfileUnlockHeadPanel>()!.Node.FindBelow("BuyBtn")!.Get<MyButton>()!;
            buy.Click();
            buy.Click();
            Host.Run(0.5f);
        }
        Assert.Equal((0, 12), (items.GetCoinNum(), Data<GameData>().headId));
        // The latest purchase comes first among the bought heads, ahead of the free ones.
        Assert.Equal([999, 12, 9, 0, 1], Heads.GetHeadIds().Take(5));
        Assert.False(Heads.IsHeadUnlock(13));
    }

    [Theory]
    [InlineData(" Ann ", " Ann ")]
    [InlineData("Maximilian the Great", "Maximilian th")]
    [InlineData("   ", "Bob")]
    public void A_name_is_kept_as_typed(string typed, string expected)
    {
        Data<GameData>().SetUserName("Bob");
        UIMgr.S.OpenPanel<ProfileNamePanel>();
        Host.Run(0.5f);
        var panel = UIMgr.S.FindPanel<ProfileNamePanel>()!;
        // Confirming the empty field changes nothing and leaves the panel open, since the typing
        // below still reaches it.
        panel.Node.FindBelow("ContinueBtn")!.Get<MyButton>()!.Click();
        Assert.Equal("Bob", Data<GameData>().userName);
        Host.Type(typed);
        panel.Node.FindBelow("ContinueBtn")!.Get<MyButton>()!.Click();
        Host.Run(0.5f);
        // Null means that the panel has closed. Three spaces close it too, but the old name stays.
        Assert.Equal((expected, null), (Data<GameData>().userName, UIMgr.S.FindPanel<ProfileNamePanel>()));
    }

    [Fact]
    public void Others_see_the_profile_that_was_sent()
    {
        var player = Data<GameData>();
        Host.Step();
        // The player's id has to be known before the profile is pushed, as it is read back under
        // that id.
        Assert.True(PlayerIdentity.S.Ask().IsCompletedSuccessfully);
        // Quotation marks and a letter beyond ASCII test the escaping on the way to the server and
        // back.
        player.SetUserName("Zoë \"Z\"");
        player.AddWordStatisticalDic(4, 12);
        Data<DailyChallengeData>().SetBestRank("40%");
        Profiles.TryPushProfileData();

        ProfileDisplayData? seen = null;
        // The push does not finish at once, so the game is stepped until the server knows the
        // profile.
        Assert.True(StepUntil(() => (seen = Await(() => Profiles.TryGetProfileData(player.uid))) != null));
        Assert.Equal(JsonHelper.ToJson(Profiles.GetLocalProfileDisplayData()), JsonHelper.ToJson(seen));
        Assert.Null(Await(() => Profiles.TryGetProfileData("987654321")));
        Assert.Null(Await(() => Profiles.TryGetProfileData("../" + player.uid)));
    }

    [Theory]
    [InlineData("""{"level":7,"dcBestRank":null,"other":[1]}""", """{"3":5}""", true)]
    [InlineData("", "", true)]
    [InlineData("""{"level":"abc"}""", "", false)]
    [InlineData("{}", """{"x":5}""", false)]
    [InlineData("{", "", false)]
    public void A_profile_comes_whole_or_not_at_all(string card, string words, bool comes)
    {
        // The card and the words are JSON texts inside the JSON reply, so they are parsed
        // separately. Unknown fields and empty texts are accepted, but a wrong type, a key that is
        // no number or a cut-off text makes the whole profile null.
        var reply = JsonHelper.ToJson(new { code = 200, result = new { userid = Me, userinfo = card, wordDictionary = words } });
        OutsideServices.Server = new ScriptedServer(_ => ScriptedServer.Say(reply));
        var profile = Await(() => Profiles.TryGetProfileData(Me));
        Assert.Equal(comes, profile != null);
        // A rank that is null or absent in the reply arrives as an empty text.
        if (comes) Assert.Equal("", profile!.dcBestRank);
    }

    [Fact]
    public void The_summary_counts_what_the_player_did()
    {
        var empty = Profiles.GetUserInfo();
        Assert.Equal((new UserInfo.PurchasedPack(), 0, 0L), (empty.favoritePurchasedPack, empty.maxSinglePayment, empty.firstReportTime));

        // Packs 7 and 9 are each bought twice, and the tie goes to 7. The sum is 1.5 + 5 + 5 + 1.5
        // = 13 and the highest single payment is 5.
        foreach (var (id, price) in new[] { (7, 1.5f), (9, 5f), (9, 5f), (7, 1.5f) })
            Data<IAPSaveData>().AddChargeData(new ChargeData { id = id, price = price, time = DateTime.UnixEpoch.AddSeconds(5) });
        var summary = Profiles.GetUserInfo();
        Assert.Equal((new("7", 2), 13f, 5f), (summary.favoritePurchasedPack, summary.historicalPaymentAmount, summary.maxSinglePayment));
        // Compared as text because the names, their order and the null for a missing transaction
        // are part of what is sent.
        Assert.StartsWith("""{"userId":"0","platform":1,"lastWinLevel":1,""", JsonHelper.ToJson(summary));
        Assert.Contains("""{"paymentId":"9","amount":5.0,"currency":"USD","timestamp":5,"transactionID":null}""", JsonHelper.ToJson(summary));
    }

    [Theory]
    [InlineData(null, "-", false)]
    [InlineData("3", "3", true)]
    [InlineData("4", "4", false)]
    [InlineData("40%", "Top\n40%", false)]
    public void The_best_rank_is_a_medal_a_place_or_a_share(string? rank, string text, bool isMedal)
    {
        // Places up to 3 get a medal, 4 is a plain place, a percentage gets "Top" on a line above
        // it, and no rank gives a dash.
        var best = BestRank.GetBestRank(rank);
        Assert.Equal((text, isMedal), (best.Text, best.IsTopThree));
    }

    [Theory]
    [InlineData(0, 0, 100)]
    [InlineData(100, 0, 100)]
    [InlineData(100, 5, 130)]
    [InlineData(100, 50, 358)]
    public void Bars_are_as_long_as_their_share(int most, int count, float width) => Assert.Equal(width, TotalWordItem.GetNativeWidth(most, count));
}
