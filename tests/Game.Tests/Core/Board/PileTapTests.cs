/*
 * Plays the extra pile through the real game panel, with taps on the nodes of cards and time that
 * the host advances. It opens level 30, waits until the panel takes touches, turns cards until six
 * are open and then takes them all. The waits between taps matter, because a quick second tap must
 * not turn another card.
 */
using Xunit;
using ZendaFramework;

namespace MainGame.Tests;

public class PileTapTests : PlayerTest
{
    [Fact]
    public void A_double_click_turns_one_card_and_every_open_one_can_be_taken_in_turn()
    {
        Data<LevelsData>().SetCurLevel(30);
        KnownLessons.Learn();
        GameUIHelper.OpenGamePanel(PlayerArchitecture.S.GetSystem<LevelSystem>().GetLevelConfig(30));
        Assert.True(Host.RunUntil(() => UIMgr.S.FindPanel<GamePanel>() is { Run: not null } panel && panel.CanTouch()));
        var (board, view) = (UIMgr.S.FindPanel<GamePanel>()!.Run.Board, UIMgr.S.FindPanel<GamePanel>()!.Board);
        for (var open = board.Extra.rightCardStack.Count + 1; open <= 6; open++)
        {
            // The second tap comes 0.15 seconds later and aims at whatever card is then on top of
            // the stock, yet the count may rise by one only.
            Host.Tap(view.GetMono(board.Extra.leftCardStack[^1]).Node);
            Host.Run(0.15f);
            Tap(board.Extra.leftCardStack[^1]);
            Assert.Equal(open, board.Extra.rightCardStack.Count);
        }
        for (var taken = 1; taken <= 6; taken++)
        {
            Tap(board.Extra.rightCardStack[^1]);
            Assert.Equal(taken, board.Grid.selectCards.Count);
        }

        void Tap(BaseCard card)
        {
            // Half a second lets the move finish, so the next tap counts as a new one.
            Host.Tap(view.GetMono(card).Node);
            Host.Run(0.5f);
        }
    }
}
