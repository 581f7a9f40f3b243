using Xunit;

namespace MainGame.Tests;

public sealed class LostWordListTests : PlayedTest
{
    [Fact]
    public void The_list_lies_over_the_cards_in_the_tray_and_no_tap_on_it_reaches_them()
    {
        Begin(new(Level: 30));
        Game.Robot.GoToLevel();
        var (board, grid) = (Game.Find<GamePanel>()!.Board, Game.Find<GamePanel>()!.Run.Board.Grid);
        while (grid.selectCards.Count < 4)
        {
            Game.Tap(board.GetMono(grid.GetShowCards()[0]).Node);
            Game.Run(0.5f);
        }
        Game.Tap<GamePanel>("LostWordBtn");
        Game.Run(0.5f);
        foreach (var card in grid.selectCards.ToArray()) Game.Host.Tap(board.GetMono(card).Node);
        Assert.Equal((4, true), (grid.selectCards.Count, Game.Sees<GamePanel>("LostWords")));
        foreach (var way in new[] { "CloseLostWordBtn", "SubmitBtn" })
        {
            if (!Game.Sees<GamePanel>("LostWords")) Game.Tap<GamePanel>("LostWordBtn");
            Game.Tap<GamePanel>(way);
            Assert.False(Game.Sees<GamePanel>("LostWords"), way);
        }
    }

    [Fact]
    public void A_double_click_on_its_button_counts_once()
    {
        Begin(new(Level: 30));
        Game.Robot.GoToLevel();
        foreach (var isOpen in new[] { true, false, true })
        {
            Game.Tap<GamePanel>("LostWordBtn");
            Game.Run(0.2f);
            Game.Host.Tap(Game.Host.Engine.Pointer.Position);
            Assert.Equal(isOpen, Game.Sees<GamePanel>("LostWords"));
            Game.Run(0.5f);
        }
    }
}
