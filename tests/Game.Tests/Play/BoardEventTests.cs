using System.Globalization;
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
        foreach (var id in Enum.GetValues<EventID>().Where(id => id is >= EventID.CardEvent_Select and <= EventID.CardEvent_Hammer or EventID.LeftScoreRefresh or EventID.SelectGridChange))
            EnumEventSystem.S.Register(id, (_, args) => heard.Add(string.Join(' ', args.Select(Say).Prepend(id.ToString().Split('_')[^1]))));

        // The first play of a stacked card is a copy, which speaks for the card itself.
        Spell("DO");
        Assert.Equal(["Select D", "SelectGridChange 0", "Select O", "SelectGridChange 1"], heard);

        heard.Clear();
        Host.Tap(View("O").Node);
        Host.Run(1);
        Assert.Equal(["UnSelect O", "UnSelectOnce", "SelectGridChange 0"], heard);

        Spell("OG");
        heard.Clear();
        Host.Tap(Screen.Submit.Node);
        Host.Run(3);
        Assert.Equal(
            ["CardSubmit D", "CardSubmit O", "CardSubmit G", "SelectGridChange -1", "Recycle D", "LeftScoreRefresh 5", "Recycle O", "LeftScoreRefresh 4", "Recycle G"],
            heard);

        heard.Clear();
        Run.Board.Grid.Hammer(View("X").card);
        Host.Run(1);
        Assert.Equal(["Hammer X", "Recycle X"], heard);
    }

    private static string Say(object? value) => value switch
    {
        BaseCard card => card.data.word,
        CardData data => data.word,
        _ => Convert.ToString(value, CultureInfo.InvariantCulture)!,
    };
}
