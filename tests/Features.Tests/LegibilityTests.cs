/*
 * Walks from the home screen through the shop, a book and the level choice into a level, and
 * searches the node tree for weak text at each stop. Finds are collected and checked at the end,
 * so one run lists them all.
 */
using Cardwise.Look;
using Xunit;
using ZendaFramework;

namespace MainGame.Tests;

public sealed class LegibilityTests : PlayedTest
{
    [Fact]
    public void Every_text_on_the_way_stands_out_from_what_is_behind_it()
    {
        var weak = new List<string>();
        Begin(new(Level: 72));
        Read();
        Game.Tap<HomeWithSwitchPanel>("Shop");
        Read();
        BookInfoPanel.Open(1);
        Read();
        Game.Robot.GoHome();
        Game.Tap<HomePanel>("StartBtn/Btn");
        Read();
        Game.Tap<SelectLevelPanel>("StartBtn");
        Game.WaitFor<GamePanel>();
        Read();
        Assert.True(weak.Count == 0, string.Join('\n', weak));

        void Read()
        {
            // Lets opening animations settle first.
            Game.Run(2);
            weak.AddRange(Legibility.FindWeak(Game.Host.Root));
        }
    }
}
