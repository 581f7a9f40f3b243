/*
 * Checks that Continue on the result screen lies where the submit button was, in windows from wide
 * to tall. The submit button is measured in each shape during play, then the result is opened and
 * the same shapes are gone through again. Both passes use Shapes in the same order, which lets Zip
 * pair them.
 */
using System.Numerics;
using Cardwise.Host;
using SkiaSharp;
using Xunit;
using ZendaFramework;

namespace MainGame.Tests;

/// <summary>The hand that has submitted the last word, or skips the result, stays where it is and clicks on.</summary>
public sealed class ResultPlacesTests : LateLevelTest
{
    private static readonly SettlePanelData Won = new(Late, 500, 0, 3, true, 40, 2, "5_3", 0, false, false, [], ["DOG"]);

    /// <summary>From 1920 x 1200 to 1080 x 2400.</summary>
    private static readonly Vector2[] Shapes = [.. Enumerable.Range(0, 81).Select(step => new Vector2(1080, 675 + step * 21.6f))];

    public static TheoryData<string, SettlePanelData> Results() => new()
    {
        { "all there is", Won },
        { "first levels", Won with { level = 7, star = 1, bonusType = 0 } },
        { "challenge", Won with { bonusType = 0, dcData = new("20250806") { oldRank = 200, newRank = 140 } } },
    };

    [Theory]
    [MemberData(nameof(Results))]
    public void It_goes_on_in_a_window_of_any_shape(string what, SettlePanelData result)
    {
        Open("DOG");
        // Has to be measured now, before the result covers the board.
        var submit = Array.ConvertAll(Shapes, shape => PlaceIn(shape, Screen.Submit.Node));
        SettlePanel.Open(result);
        WaitFor(IsOpen<SettlePanel>);
        var hint = Find("TabSkip");
        Assert.True(hint.ActiveInHierarchy, what);
        // Lets the result come in completely, so that resting places are compared and not moving
        // ones.
        Host.Run(10);
        foreach (var (shape, place) in Shapes.Zip(submit))
        {
            // The order counts: PlaceIn comes first and resizes the window, and the other three
            // places are then read in that same shape.
            var (goesOn, more, sheet, window) = (PlaceIn(shape, Find("ContinueBtn")), Place(Find("More")), Place(Find("Sheet")), Place(Host.Root));
            Assert.True(goesOn.Contains(place) && goesOn.Contains(Place(hint).MidX, Place(hint).MidY), $"{shape}: Continue lies elsewhere.");
            Assert.True(window.Contains(more) && window.Contains(Place(Find("Ribbon"))), $"{shape}: not all is in the window.");
            Assert.False(goesOn.IntersectsWith(more) || goesOn.IntersectsWith(sheet), $"{shape}: Continue lies over something.");
        }
    }

    private static Node Find(string part) => UIMgr.S.FindPanel<SettlePanel>()!.Node.FindBelow("SettleBase")!.FindBelow(part)!;

    private SKRect PlaceIn(Vector2 shape, Node node)
    {
        Host.Engine.Resize(shape);
        // The new size needs steps to reach the layout before places are read.
        Host.Step(2);
        return Place(node);
    }

    private static SKRect Place(Node node)
    {
        var (from, to) = (node.ToWorldPoint(node.Rect.Min), node.ToWorldPoint(node.Rect.Max));
        return new(from.X, from.Y, to.X, to.Y);
    }
}
