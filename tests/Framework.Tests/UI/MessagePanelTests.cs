/*
 * Drives notices, tips and dialogs through the real panel manager and checks their place, their
 * lifetime and the order of their callbacks. Each test opens its panel through Open, which steps
 * tiny frames until the panel reports that it has opened, then steps longer frames to let time
 * pass. Nodes are looked up by path, so renaming one in a layout breaks the test that reads it.
 */
using System.Numerics;
using Cardwise.Host;
using Xunit;

namespace ZendaFramework.Tests;

/// <summary>Notices, tips and dialogs with the layouts that ship.</summary>
public sealed class MessagePanelTests : EngineTest
{
    public MessagePanelTests() => ResMgr.S.Init();

    [Fact]
    public void A_new_notice_takes_the_place_of_the_one_before_and_stays_its_own_time()
    {
        var bubble = Open<DialogPanel>(() => UIMgr.S.OpenPanel<DialogPanel>()).Node.Find("Bg")!.Get<Group>()!;
        new DialogTxt("First").Send();
        Frames(5);
        Assert.Equal(1, bubble.Alpha, 2);

        new DialogTxt("Second", 5f).Send();
        // Read before a frame has passed: the new text has to replace the old one inside Send.
        Assert.Equal("Second", bubble.Node.Find("Plate/Txt")!.Get<MyText>()!.Value);
        // The notice asked for 5 seconds. It is still opaque after 50 frames and has faded out 8
        // frames later.
        Frames(50);
        Assert.Equal(1, bubble.Alpha, 2);
        Frames(8);
        Assert.Equal(0, bubble.Alpha, 2);
    }

    [Theory]
    [InlineData(0, true, 80, 0)]
    [InlineData(0, false, -80, 0)]
    [InlineData(500, true, 80, -1)]
    [InlineData(-500, true, 80, 1)]
    public void A_tip_keeps_its_distance_and_stays_in_the_window(float x, bool isAbove, float distance, int shift)
    {
        var tip = Open<GameTipPanel>(() => GameTipPanel.Open(new(x, 100), "A few words about it", isAbove, distance: 50));
        Frames(3);
        var bubble = tip.Node.Find(isAbove ? "SafeArea/Down" : "SafeArea/Root")!;
        Assert.Equal(1, bubble.Get<Group>()!.Alpha);
        // The bubble keeps the x it was given, even near an edge. With distance 50 its centre lies
        // 80 away, at y 180 above or y 20 below.
        Assert.Equal(new Vector2(x, 100 + distance), bubble.Position);

        var back = bubble.Find(isAbove ? "DownBg" : "Bg")!;
        // Only the background gives way: at x 500 it moves left (-1), at -500 right (1), and in
        // the middle not at all. Neither of its sides may pass 540 from the centre.
        Assert.Equal(shift, MathF.Sign(back.Position.X - x));
        Assert.InRange(MathF.Abs(back.Position.X) + back.Width / 2, 0, 540.01f);
    }

    [Fact]
    public void A_tip_goes_at_the_next_tap_or_after_a_while()
    {
        Open<GameTipPanel>(() => GameTipPanel.Open(Vector2.Zero, "Gone soon"));
        Engine.Pointer.Press();
        Engine.Pointer.Release();
        Frames(2);
        Assert.Null(UIMgr.S.FindPanel<GameTipPanel>());

        Open<GameTipPanel>(() => GameTipPanel.Open(Vector2.Zero, "Gone later"));
        Frames(27);
        Assert.Null(UIMgr.S.FindPanel<GameTipPanel>());

        // Longer words stay longer: this tip outlasts 38 frames, while the short one above has
        // gone within 27.
        Open<GameTipPanel>(() => GameTipPanel.Open(Vector2.Zero, "Gone when somebody who reads slowly has come to its end, too"));
        Frames(38);
        Assert.NotNull(UIMgr.S.FindPanel<GameTipPanel>());
        Frames(4);
        Assert.Null(UIMgr.S.FindPanel<GameTipPanel>());
    }

    [Fact]
    public void A_question_is_closed_before_its_one_answer_is_told()
    {
        // Each entry holds the answer and whether the panel could still be found when it came.
        // "False False" means refused, with the dialog already gone, and the second click adds no
        // entry.
        var answers = new List<string>();
        var dialog = Open<PublicConfirmDialogPanel>(() => PublicConfirmDialogPanel.Open(
            "Title", "Words", yes => answers.Add($"{yes} {UIMgr.S.FindPanel<PublicConfirmDialogPanel>() != null}")));
        var cancel = dialog.Node.Find("Sheet/Buttons/btnCancel")!.Get<MyButton>()!;
        cancel.Click();
        cancel.Click();
        Assert.Equal(["False False"], answers);
    }

    [Fact]
    public void A_dialog_about_time_goes_on_only_while_some_is_left()
    {
        var (calls, left) = (0, 900);
        var dialog = Open<PublicDialogPanel>(() => PublicDialogPanel.Open("Title", "Words", () => left, () => calls++));
        // The dialog asks the callback again while it is open, so changing the local is enough. A
        // negative rest is shown as 0m 0s.
        left = -5;
        Frames(1);
        Assert.Equal("0<color=#FFEA2E>m</color> 0<color=#FFEA2E>s</color>", dialog.Node.Find("Sheet/Time/TimeTxt")!.Get<MyText>()!.Value);
        var button = dialog.Node.Find("Sheet/GotitBtn")!;
        button.Get<MyButton>()!.Click();
        Assert.Equal((0, "button grey"), (calls, button.Get<Shape>()!.StyleName));
    }

    private T Open<T>(Action open) where T : AbstractPanel
    {
        open();
        // Steps of 0.001 let loading go on while the panel's own timers hardly move. It gives up
        // after 20 frames, and the result may then be null in spite of the "!".
        for (var i = 0; i < 20 && UIMgr.S.FindPanel<T>() is not { hasOpen: true }; i++) Frames(1, 0.001f);
        return UIMgr.S.FindPanel<T>()!;
    }
}
