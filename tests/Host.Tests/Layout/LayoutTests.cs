/*
 * Builds screens from layout texts and checks the nodes, clips and references that come out, as
 * well as the messages about wrong lines. Each test hands its text to the library, which already
 * knows the shared templates, and then looks nodes up by their path. The constructor listens to
 * the log, so whatever is written while a test runs ends up in the list of problems.
 */
using System.Numerics;
using Xunit;

namespace Cardwise.Host.Tests;

public sealed class LayoutTests : IDisposable
{
    private const string Shared = """
        template big-button label= size=50 : Shape radius=44
          with Group
          Label: Text value=$label font-size=$size fill=10
          Badge: node at=0,0,20,20 off slot

        template green-button label=OK : big-button label=$label tint=#00FF00
        """;

    private readonly HeadlessHost host = new();
    /// <summary>
    /// Layouts here name Signpost, a component of the tests, so a type from the tests is passed
    /// next to Node.
    /// </summary>
    private readonly LayoutLibrary library = new(new LayoutTypes(typeof(Node), typeof(LayoutTests)));
    private readonly List<string> problems = [];

    public LayoutTests()
    {
        HostLog.Written += Note;
        library.AddShared("shared", Shared);
    }

    public void Dispose()
    {
        // The event is static and would otherwise keep this instance and go on filling its list
        // after the test.
        HostLog.Written -= Note;
        host.Dispose();
    }

    [Fact]
    public void A_screen_is_built_from_templates_with_its_own_changes()
    {
        var screen = library.Create("Screen", """
            # A comment, and a node whose name holds a blank
            Screen: node fill
              Play: green-button label="Play now" at=100,1500,400,120 pin=bottom
                "Image (1)": Image at=2,3,10,10
                Label: same font-size=60
              clip Open
                Play y 0:60 0.2:0/linear
                call 0.1:Ring
            """);
        screen.SetParent(Engine.Current.Root, keepPlace: false);

        // The label passes through both templates, and "same" changes the size of the inherited
        // text from 50 to 60. The image lands in the badge because the template marks that as its
        // slot. The text's box is the button's 400 by 120 less 10 on every side.
        var play = screen.Find("Play")!;
        Assert.Empty(problems);
        Assert.Equal("Play now", play.Find<Text>("Label")!.Value);
        Assert.Equal(60, play.Find<Text>("Label")!.FontSize);
        Assert.Equal(new Color(0, 1, 0), play.Get<Shape>()!.Tint);
        Assert.NotNull(play.Find("Badge/Image (1)"));
        Assert.Equal(new Vector2(380, 100), play.Find("Label")!.Size);
        // Pinned to the lower edge: 1920 - 1500 - 120 = 300 above it, whatever the height.
        Assert.Equal(360 - screen.Size.Y / 2, play.LocalPosition.Y, 3);

        var clip = Assert.Single(screen.Get<Animator>()!.States);
        // The last key, at 0.2, sets the length. Layouts count y downwards, so a key of 60 lies 60
        // below the resting place.
        Assert.Equal(0.2f, clip.Length);
        Assert.Equal(play.AnchoredPosition.Y - 60, clip.Tracks[0].At(0));
        Assert.Equal(new ClipMark(0.1f, "Ring"), Assert.Single(clip.Marks));
    }

    [Theory]
    [InlineData("Screen: node\n  A: nothing-known", "Screen:2", "nothing-known")]
    [InlineData("Screen: node\n  A: Text font-size=big", "Screen:2", "FontSize")]
    [InlineData("Screen: node\n  A: Text glow=3", "Screen:2", "glow")]
    [InlineData("Screen: node\n  with Signpost target=Away", "Screen:2", "Away")]
    [InlineData("Screen: node\n  clip Open\n    Away y 0:1", "Screen:3", "Away")]
    [InlineData("Screen: node\n  A: big-button label=$none", "Screen:2", "none")]
    [InlineData("Screen: node text=\"open", "Screen:1", "quote")]
    public void A_wrong_line_is_named_and_the_screen_still_opens(string text, string place, string about)
    {
        // A place is the layout's name and its line, counted from 1. A bad value is reported under
        // the property's name, FontSize, not as it was written in the layout.
        var screen = library.Create("Screen", text);

        screen.SetParent(Engine.Current.Root, keepPlace: false);
        Assert.True(screen.ActiveInHierarchy);
        Assert.Contains(place, problems[0], StringComparison.Ordinal);
        Assert.Contains(about, problems[0], StringComparison.Ordinal);
    }

    [Fact]
    public void References_lead_to_nodes_of_the_same_piece()
    {
        library.AddShared("shared", """
            template field : node
              with Signpost target=Inner/List
              Inner: node
                List: node
            """);

        // The template is used twice, so a path that was looked up from the screen, or only once,
        // would lead at least one signpost to the wrong list.
        var screen = library.Create("Screen", "Screen: node\n  One: field\n  Two: field");

        foreach (var field in new[] { "One", "Two" })
            Assert.Same(screen.Find($"{field}/Inner/List"), screen.Find<Signpost>(field)!.Target);
    }

    /// <summary>
    /// The level is ignored: even a harmless message counts as a problem.
    /// </summary>
    private void Note(HostLogLevel level, string text) => problems.Add(text);
}
