/*
 * Plays the feedback form in the running game and checks that a message survives a lost
 * connection, a silent server and a closed window, and arrives once. Open brings up the panel and
 * returns its send button; the tests then type, tap and let game time pass. Some read what a
 * loopback server has stored in its folders. Others use Line, which can hold a request back or
 * lose its answer and lists what was asked; it has to be installed before the game starts.
 */
using System.Numerics;
using System.Text;
using Cardwise.Host;
using Newtonsoft.Json.Linq;
using Xunit;
using ZendaFramework;

namespace MainGame.Tests;

public sealed class FeedBackPanelTests : CloudTest
{
    [Fact]
    public void What_a_player_wrote_stays_until_it_has_arrived_and_his_log_follows()
    {
        using var server = new LoopbackServer();
        Begin(new(Level: 14) { BeforeStart = server.Connect }).AllowError("feedback err");
        Game.AllowError("ReportOther");
        var submit = Open();
        Assert.False(Game.Sees<FeedBackPanel>("Save"));
        // Nothing has been typed yet, so this click must send nothing; the single file expected
        // further down would otherwise have company.
        submit.Click();
        Game.Host.Type("More islands!");
        Game.IsOnline = false;
        submit.Click();
        Game.Run(1);
        Assert.True(Game.IsOpen<FeedBackPanel>());

        Game.IsOnline = true;
        // Two clicks in a row must lead to one message. Single throws if the folder holds two.
        submit.Click();
        submit.Click();
        Game.WaitUntilClosed<FeedBackPanel>();
        var message = JObject.Parse(File.ReadAllText(Directory.GetFiles(Path.Combine(server.Folder, "feedback")).Single()));
        // The 3 is the entry that Open hands to the panel, and 14 is the level the game began
        // with.
        Assert.Equal(
            ["3", "14", "More islands!", Data<GameData>().uid],
            ((string[])["comment_entry", "current_level", "review_content", "user_id"]).Select(name => $"{message[name]}"));
        var log = MemoryZip.Unpack(File.ReadAllBytes(Directory.GetFiles(Path.Combine(server.Folder, "logs")).Single())).Single();
        Assert.Contains("loading_page_finish", Encoding.UTF8.GetString(log.Content));
    }

    [Theory]
    [InlineData(false, 14)]
    [InlineData(true, 15)]
    public void The_save_goes_along_only_when_it_is_ticked(bool isTicked, int copyLevel)
    {
        // The copy is made at level 14 before the player moves to 15, so CopyLevel shows whether
        // the save went along: 15 when ticked, 14 when not.
        BeginWithCopy();
        SetLevel(15);
        Open();
        Assert.Equal((true, false), (Game.Sees<FeedBackPanel>("StaysHere"), Game.Sees<FeedBackPanel>("EmailField")));
        Game.Host.Type("Stuck");
        if (isTicked) Game.Tap<FeedBackPanel>("Save");
        Game.Tap<FeedBackPanel>("SubmitBtn");
        Game.WaitUntilClosed<FeedBackPanel>();
        Assert.Contains(Game.Find<DialogPanel>()!.Node.AllBelow<Text>(), text => text.Value == Say(LanguageDefine.feedback_toast_local));
        Assert.Equal(copyLevel, CopyLevel);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Who_does_not_wait_for_a_silent_server_loses_no_word_and_sends_none_twice(bool isAnswered)
    {
        Begin(new(Level: 14) { BeforeStart = Line.Install }).AllowError("feedback err");
        Line.Holds = "/feedback/";
        Open();
        Game.Host.Type("More islands!");
        Game.Tap<FeedBackPanel>("SubmitBtn");
        Assert.True(Game.Sees<FeedBackPanel>("Waiting"));
        Game.Tap<FeedBackPanel>("CloseBtn");
        Game.WaitUntilClosed<FeedBackPanel>();

        Open();
        Assert.True(Game.Sees<FeedBackPanel>("Waiting"));
        // The loss has to be arranged before the request is let go, and is lifted again before the
        // second attempt.
        if (!isAnswered) Line.LosesAnswer = "/feedback/";
        Line.LetGo();
        Game.Run(1);
        Line.LosesAnswer = null;
        if (!isAnswered) Game.Tap<FeedBackPanel>("SubmitBtn");
        Game.WaitUntilClosed<FeedBackPanel>();
        Assert.Contains("More islands!", File.ReadAllText(Directory.GetFiles(PrivateFolder.Combine("Server/feedback")).Single()));
        // After a lost answer the server is asked twice, yet the folder above holds one message:
        // sending again must not store a second.
        Assert.Equal(isAnswered ? 1 : 2, Line.Asked.Count(line => line.Contains("/feedback/")));

        Open();
        Assert.Equal("", Written);
    }

    [Fact]
    public void What_he_writes_while_the_message_is_sent_stays()
    {
        Begin(new(Level: 14) { BeforeStart = Line.Install });
        Line.Holds = "/feedback/";
        Open();
        Game.Host.Type("More islands!");
        Game.Tap<FeedBackPanel>("SubmitBtn");
        Game.Tap<FeedBackPanel>("Content/InputField");
        Game.Host.Type(" And a volcano.");
        Line.LetGo();
        Game.Run(2);
        // Written needs an open panel, so this also demands that the arrival of the first text
        // does not close the form over the newer one.
        Assert.Equal("More islands! And a volcano.", Written);
    }

    [Fact]
    public void A_slow_double_click_on_Send_does_not_ask_for_the_progress_below_it()
    {
        Begin(new(Level: 14) { BeforeStart = Line.Install });
        UIMgr.S.OpenPanel<SettingPanel>();
        var send = Open().Node;
        // A point on the button, off its middle by a quarter of its height, where the settings
        // have their own button underneath.
        var place = send.ToWorldPoint(send.Rect.Middle - new Vector2(0, send.Height / 4));
        Game.Host.Type("More islands!");
        Game.Host.Tap(place);
        Game.WaitUntilClosed<FeedBackPanel>();
        // The second tap comes 0.2 seconds after closing and must have no effect. The third, half
        // a second later, must work, which proves that there was something to hit.
        Game.Run(0.2f);
        Game.Host.Tap(place);
        Game.Run(0.5f);
        Assert.False(Game.IsOpen<DeleteAccountPanel>());
        Game.Host.Tap(place);
        Game.WaitFor<DeleteAccountPanel>();
    }

    private string Written => Game.Find<FeedBackPanel>()!.Node.Find<InputField>("Content/InputField")!.Value;

    private MyButton Open()
    {
        FeedBackPanel.Open(3);
        Game.Run(1);
        return Game.Find<FeedBackPanel>()!.Node.Find<MyButton>("Content/SubmitBtn")!;
    }
}
