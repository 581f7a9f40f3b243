/*
 * Checks sharing a daily challenge result as text or picture, its reward and its failures. The
 * tests open the postcard from the result panel or through ShareSystem, tap a way to share, and
 * then look at the clipboard, the pictures folder, the opened addresses and the coins.
 * ShareSystem.InSharing has to be false again after a share has ended, whatever its result.
 */
using Cardwise.Host;
using SkiaSharp;
using Xunit;
using ZendaFramework;

namespace MainGame.Tests;

public sealed class PlayedSharingTests : PlayedTest
{
    private static ShareSystem Sharing => PlayerArchitecture.S.GetSystem<ShareSystem>();

    [Fact]
    public void Text_and_picture_leave_the_game_and_each_is_paid_once()
    {
        Begin(new(Level: 9));
        (ShareSettings.S.link, ShareSettings.S.picturePage) = ("https://game.example/", "https://pictures.example/");
        var coins = Items.GetCoinNum();
        // Rank 28 is better than 90, so the result offers the button with the reward.
        Game.ShowChallengeResult(score: 412, oldRank: 90, newRank: 28);
        Game.Tap<SettlePanel>("ShareBtnWithReward");

        ShareAndClaim("ShareFBBtn");
        Assert.Matches("^I scored 412 .* https://game.example/\n#\\w+\nhttps://game.example/$", Game.Host.Clipboard);
        // No page is set for texts in this test, so the text goes to the clipboard and no address
        // is opened.
        Assert.Empty(Game.Host.OpenedAddresses);
        // The reward sign goes from the way that was used and stays on the other: they are paid
        // separately.
        Assert.False(Game.Sees<SharePanel>("FbShareReward"));
        Assert.True(Game.Sees<SharePanel>("InsShareReward"));

        ShareAndClaim("ShareInsBtn");
        Assert.Equal(["https://pictures.example/"], Game.Host.OpenedAddresses);
        // The folder must lie inside the test's own, so that no picture lands among those of
        // whoever runs the test.
        Assert.StartsWith(Game.Folder, Device.PicturesFolder);
        using var picture = SKBitmap.Decode(Assert.Single(Directory.GetFiles(Device.PicturesFolder, "*.png", SearchOption.AllDirectories)));
        Assert.Equal((1024, 1024), (picture.Width, picture.Height));
        Assert.True(picture.GetPixel(512, 740) is { Red: > 240, Green: > 220 }, "The card's paper is missing.");
        // Looks for one dark pixel in row 820 from x 200 to 799, since the card must hold writing
        // and not just paper.
        Assert.Contains(Enumerable.Range(200, 600), x => picture.GetPixel(x, 820).Red < 80);
        // The three numbers are location, reward and medium: both shares left from the same place
        // with a reward, one by each medium.
        Assert.Equal(["0 1 0", "0 1 1"], Launches());
        Game.Tap<SharePanel>("Close");
        Game.WaitUntil("the plain button", () => Game.CanTap<SettlePanel>("ShareBtn"));

        // What was paid must outlive a kill, so the same two shares are tried again and bring no
        // reward panel.
        Game.KillAndStart();
        Sharing.TryOpenDCShare(ShareOpenWhere.DCSettle, 412, 28, RankText.OnCard(28, share: 0));
        Game.Tap<SharePanel>("ShareInsBtn");
        Game.Tap<SharePanel>("ShareFBBtn");
        Game.Run(1);
        Assert.Contains(": #28.", Game.Host.Clipboard);
        Assert.False(Game.IsOpen<RewardPanel>());
        // Four shares were made, but the coins have grown by 300 in all, which the first two
        // brought.
        Assert.Equal(coins + 300, Items.GetCoinNum());
        // The records begin anew with the start. Picture came before text this time, and the
        // middle 0 says that no reward was offered.
        Assert.Equal(["1 0 1", "1 0 0"], Launches());

        static IEnumerable<string> Launches() => EightReportHelper.GetRecentRecords().Where(report => report.eventName == "daily_challenge_share_launch")
            .Select(report => $"{report.args["location"]} {report.args["reward"]} {report.args["media"]}");
    }

    [Fact]
    public void Only_a_better_rank_is_offered_for_sharing()
    {
        Begin(new(Level: 9));
        // Against an old rank of 90, 89 is better, 90 is equal and 91 is worse. 0 is a smaller
        // number but must not pass for a better rank.
        foreach (var (newRank, isOffered) in new[] { (89, true), (90, false), (91, false), (0, false) })
        {
            Game.ShowChallengeResult(score: 412, oldRank: 90, newRank);
            // Gives the button time to show, since its absence cannot be waited for.
            Game.Run(0.5f);
            Assert.Equal(isOffered, Game.Sees<SettlePanel>("ShareBtnWithReward"));
            UIMgr.S.ClosePanel<SettlePanel>();
            Game.WaitUntilClosed<SettlePanel>();
        }
    }

    [Theory]
    [InlineData("clipboard", "ShareFBBtn")]
    [InlineData("page", "ShareFBBtn")]
    [InlineData("pictures", "ShareInsBtn")]
    [InlineData("data folder", "ShareInsBtn")]
    public void A_step_that_fails_pays_nothing_and_says_so(string broken, string button)
    {
        Begin(new(Level: 9));
        Game.AllowError("Error: ");
        if (broken == "clipboard") Device.Clipboard = _ => false;
        if (broken == "page") ShareSettings.S.textPage = "no address";
        // An empty file takes the place of the folder, so no folder can be made there and saving
        // the picture fails. The data folder case blocks "share" in the same way.
        if (broken == "pictures") File.WriteAllText(Device.PicturesFolder, "");
        if (broken == "data folder") File.WriteAllText(PrivateFolder.Combine("share"), "");
        var coins = Items.GetCoinNum();
        Sharing.TryOpenDCShare(ShareOpenWhere.DCPass, 412, 28, "");

        Game.Tap<SharePanel>(button);
        Game.Tap<PublicMessageIconPanel>("OkBtn");

        Assert.Equal(coins, Items.GetCoinNum());
        // The failed share must not count as the first one, so its reward can still be earned.
        Assert.True(Sharing.HasNeverSharedOnDC());
        Assert.False(ShareSystem.InSharing);
    }

    [Fact]
    public void A_share_gets_one_result_which_is_the_first_that_names_it()
    {
        // A bad end counts when the answer is the pending id and one more part: "ID|" fails
        // because that part is empty. A third part, a missing second one or a foreign id leaves
        // the share a success.
        Begin(new(Level: 9));
        (string Answer, ShareResult Result)[] cases =
        [
            ("ID|cancelled", ShareResult.Cancelled), ("ID|failed", ShareResult.Failed), ("ID|", ShareResult.Failed),
            ("ID|failed|again", ShareResult.Success), ("ID", ShareResult.Success), ("other|failed", ShareResult.Success),
        ];
        foreach (var (answer, expected) in cases)
        {
            List<ShareResult> heard = [];
            Sharing.ShareToInstagram("words", heard.Add);
            Assert.True(ShareSystem.InSharing);
            // The pending id belongs to the share just begun, so it is read after
            // ShareToInstagram.
            InstagramStoriesHelper.S.OnShareResultFromCallback(answer.Replace("ID", InstagramStoriesHelper.S.PendingCallbackId));
            Game.Step(2);
            // Comparing the whole list also catches a second result for the same share.
            Assert.Equal([expected], heard);
            Assert.False(ShareSystem.InSharing);
        }
    }

    private void ShareAndClaim(string button)
    {
        Game.Tap<SharePanel>(button);
        Game.Tap<RewardPanel>("ClaimBtn");
        Game.WaitUntilClosed<RewardPanel>();
        // The next share can start once the postcard takes taps again; without this wait the
        // reward panel could still be in the way.
        Game.WaitUntil("the postcard", () => Game.CanTap<SharePanel>(button));
    }
}
