/*
 * Tries the base of the developer menus on a menu with three entries: how attributes become
 * buttons and lines, and that an entry which throws is logged without stopping the next.
 */
using Xunit;
using ZendaFramework;

namespace MainGame.Tests;

public sealed class MenuFrameTests : DebugMenuTest<MenuFrameTests.SmallMenu>
{
    public MenuFrameTests() => Begin(new(Level: 30) { BeforeStart = () => ABTestBase.Create<SmallMenu>() });

    [Fact]
    public void Marks_make_buttons_and_lines_and_an_entry_that_throws_spoils_nothing()
    {
        // An empty mark falls back to the method's name. Of two marks on one method only the first
        // makes a button.
        Assert.Equal(["Fail", "first"], Labels);
        Game.AllowError("on purpose");
        Expect("on purpose", "Fail");

        Expect("worked", "first");
        Game.Step(2);
        // Only the labelled headId gives a line; the repeated field and the unknown one add
        // nothing.
        Assert.Equal("own\r\nHead : 4711\r\n", Menu.abText.Value);
    }

    public sealed class SmallMenu : ABTestBase
    {
        protected override IReadOnlyList<Delegate> Entries => [Fail, Lines, Work];

        protected override void RefreshABText() => abText.Value = "own";

        [ABTestBtn("")]
        private static void Fail() => throw new InvalidOperationException("on purpose");

        [ABTestText("headId", "Head"), ABTestText("headId"), ABTestText("nothing")]
        private static void Lines()
        {
        }

        [ABTestBtn("first"), ABTestBtn("second")]
        private static void Work()
        {
            Data<GameData>().SetHeadId(4711);
            Log.i("worked");
        }
    }
}
