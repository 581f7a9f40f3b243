/*
 * Checks how gifts sent by the server are fetched, shown and credited, with the game running. The
 * first test writes a gift file and walks through the windows across restarts; the others swap
 * OutsideServices.Server for a scripted one and look at the resulting list or at the requests
 * made. Each test calls Begin first, because player data and systems are read from the started
 * game.
 */
using Cardwise.Host;
using Xunit;

namespace MainGame.Tests;

public sealed class PlayedGiftTests : PlayedTest
{
    private static CompensationSystem Gifts => PlayerArchitecture.S.GetSystem<CompensationSystem>();

    private static (int Coins, int Hammers) Goods => (Items.GetCoinNum(), Items.GetItemNum(ItemId.Hammer));

    [Fact]
    public void Gifts_of_the_server_come_one_after_another_and_only_once()
    {
        Begin(new(Level: 15));
        var before = Goods;
        // Of all this, 200 coins, one hammer and later 7 coins may arrive. The 9000 belong to
        // another user, and "news" has no reward at all.
        File.WriteAllText(Path.Combine(Game.Folder, "Server", "gifts.json"), $$$"""
            [{"id": "mine", "userId": "{{{Data<GameData>().uid}}}", "title": "<size=900>Sorry", "reward": {"1001": 200, "2002": 1, "77": 5, "2001": -3}},
             {"id": "his", "userId": "111111111", "reward": {"1001": 9000}},
             {"id": "news", "title": "News", "des": "New levels"},
             {"id": "last", "reward": {"1001": 7}}]
            """);
        Game.Restart();
        Game.Robot.GoOnUntil<SorryPanel>();
        // All 15 characters of the title must be drawn, so its tag is shown as text and cannot
        // enlarge the letters.
        Assert.Equal("<size=900>Sorry".Length, Game.Find<SorryPanel>()!.Node.Find("Sheet/Ribbon/Label")!.Get<Text>()!.GlyphCount);
        Game.Tap<SorryPanel>("RewardBtn");
        Game.WaitFor<RewardTipPanel>();
        Game.Tap<SorryPanel>("CloseBtn");
        // Killed right after the window closes: the gift must already be saved, and must not come
        // again.
        Game.KillAndStart();
        Assert.Equal((before.Coins + 200, before.Hammers + 1), Goods);

        Game.Robot.GoOnUntil<SorryPanel>();
        Assert.Equal("New levels", Game.Read<SorryPanel>("Des"));
        Assert.False(Game.Sees<SorryPanel>("RewardBtn"));
        Game.Tap<SorryPanel>("CloseBtn");
        // Closing the last gift without taking it still has to hand over its reward.
        Game.Tap<SorryPanel>("Sheet/Close");
        Game.WaitFor<RewardPanel>();

        Game.Restart();
        Game.Run(3);
        Assert.False(Game.IsOpen<SorryPanel>());
        Assert.Equal((before.Coins + 207, before.Hammers + 1), Goods);
    }

    /// <summary>
    /// An error status in the transport or the body, text that is not JSON and a malformed reward
    /// all leave the old list alone. A null result empties it. Entries that are null or have no id
    /// are dropped, and a type name in the reply is ignored.
    /// </summary>
    [Fact]
    public void Only_a_sound_reply_replaces_the_list()
    {
        (string Reply, int Status, string[] Listed)[] cases =
        [
            ("{'code':200,'result':[{'id':'new'}]}", 500, ["old"]),
            ("{'code':500,'result':[]}", 200, ["old"]),
            ("<html>", 200, ["old"]),
            ("{'code':200,'result':[{'id':'new','reward':{'coins':1}}]}", 200, ["old"]),
            ("{'code':200,'result':null}", 200, []),
            ("{'code':200,'result':[null,{'title':'nameless'},{'id':'new','title':null,'reward':null}]}", 200, ["new"]),
            ("{'code':200,'result':[{'$type':'System.IO.FileInfo, System.Runtime','id':'new'}]}", 200, ["new"]),
        ];
        Begin(new(Level: 15));
        Game.AllowError("json to obj error");
        foreach (var (reply, status, listed) in cases)
        {
            // Puts a known list in place before each case, so that no case depends on the one
            // before.
            Ask("{'code':200,'result':[{'id':'old'}]}", 200);
            Ask(reply, status);
            Assert.Equal(listed, Gifts.GetCompensationInfos().Select(gift => gift.id));
        }

        void Ask(string reply, int status)
        {
            OutsideServices.Server = new ScriptedServer(_ => ScriptedServer.Say(reply.Replace('\'', '"'), status));
            var check = Gifts.Check();
            Game.WaitUntil("the reply", () => check.IsCompleted);
            // Even a broken reply must end the check normally, not with an exception.
            Assert.True(check.IsCompletedSuccessfully);
        }
    }

    [Fact]
    public void The_server_is_asked_once_a_minute_until_the_system_ends()
    {
        Begin(new(Level: 15));
        var server = new ScriptedServer(_ => ScriptedServer.Say("{\"code\":200}"));
        OutsideServices.Server = server;
        Game.Run(60);
        Gifts.OnDeinit();
        Game.Run(60);
        // The first minute brings one request; one more after OnDeinit would make Single fail.
        Assert.Single(server.Asked, address => address.AbsolutePath == "/api/game/compensation/");
    }
}
