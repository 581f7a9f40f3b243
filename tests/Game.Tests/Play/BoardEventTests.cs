/*
 * Writes down the events of a small board as text, in the order they arrive, while cards are
 * taken, given back, played and hammered. The list is cleared between the steps, so each
 * comparison covers one action. Since whole lists are compared, an extra event or a changed order
 * fails as well.
 */
using Xunit;
using ZendaFramework;

namespace MainGame.Tests;

/// <summary>What the rest of the game hears of a board.</summary>
public sealed class BoardEventTests : SmallBoardTest
{
    [Fact]
    public void Cards_tell_when_they_are_taken_given_back_played_and_struck()
    {
        OpenCards("D:Enchanted:2 O G S X Y");
        var heard = new List<string>();
        var bus = EnumEventSystem.S;
        bus.Register<CardEvent_Select>(news => heard.Add($"Select {news.Card.data.word}"));
        bus.Register<CardEvent_UnSelect>(news => heard.Add($"UnSelect {news.Card.data.word}"));
        bus.Register(EventID.CardEvent_UnSelectOnce, (_, _) => heard.Add("UnSelectOnce"));
        bus.Register<CardEvent_CardSubmit>(news => heard.Add($"CardSubmit {news.Card.data.word}"));
        bus.Register<CardEvent_Recycle>(news => heard.Add($"Recycle {news.Card.word}"));
        bus.Register<CardEvent_Hammer>(news => heard.Add($"Hammer {news.Card.data.word}"));
        bus.Register<LeftScoreRefresh>(news => heard.Add($"LeftScoreRefresh {news.Remaining}"));
        bus.Register<SelectGridChange>(news => heard.Add($"SelectGridChange {news.LastSlot}"));

        // The first play of a stacked card is a copy, which speaks for the card itself.
        Spell("DO");
        // Slots count from 0, and each card is reported before the slot it fills.
        Assert.Equal(["Select D", "SelectGridChange 0", "Select O", "SelectGridChange 1"], heard);

        heard.Clear();
        Host.Tap(View("O").Node);
        Host.Run(1);
        Assert.Equal(["UnSelect O", "UnSelectOnce", "SelectGridChange 0"], heard);

        // D is still in the tray, so these two letters complete DOG.
        Spell("OG");
        heard.Clear();
        Host.Tap(Screen.Submit.Node);
        Host.Run(3);
        // All three cards are reported as submitted before the tray empties, which is slot -1.
        // Only then are they recycled one by one.
        Assert.Equal(
            ["CardSubmit D", "CardSubmit O", "CardSubmit G", "SelectGridChange -1", "Recycle D", "LeftScoreRefresh 5", "Recycle O", "LeftScoreRefresh 4", "Recycle G"],
            heard);

        heard.Clear();
        Run.Board.Grid.Hammer(View("X").card);
        Host.Run(1);
        // A hammered card was not played, so there is no CardSubmit, but it is recycled like the
        // others.
        Assert.Equal(["Hammer X", "Recycle X"], heard);
    }
}
