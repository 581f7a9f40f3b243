/*
 * Checks the way from path text to strokes, and from strokes to a graph of linked points.
 * ParsePathData turns text into groups of points, and GetAllPosNode joins those into nodes found
 * by key, adding the keys of the stroke ends to the caller's list.
 */
namespace Cardwise.Prototypes.Tests;

public sealed class PathTests : PrototypeTest
{
    private readonly SvgUtility svg = new();

    /// <summary>
    /// Entries read id:points. In the second case the first line has 31 points and the one
    /// continuing it 30. Ids need not start at 0: the fifth case leaves just group 2.
    /// </summary>
    [Theory]
    [InlineData("M8,217.94H155.16", "0:21")]
    [InlineData("M0,0 L10,0 L10,10", "0:31 1:30")]
    [InlineData("M0,0 L10,0 Z l7,7 V40", "0:31 1:20")]
    [InlineData("M0,0 L10,20,300,junk", "0:31")]
    [InlineData("M1,1 L3,3 M50,50 M9,9 C20,9 40,9 40,40", "2:22")]
    [InlineData("12 L50,0 L50,50", "0:30")]
    [InlineData(" ", "")]
    public void Every_stroke_that_goes_somewhere_is_a_group(string path, string idsAndPoints) =>
        Assert.Equal(idsAndPoints, string.Join(' ', svg.ParsePathData(path).Select(group => $"{group.id}:{group.nodes.Count}")));

    [Theory]
    [InlineData("M0,0 L10")]
    [InlineData("M0,0 L10,0 H1..5")]
    [InlineData("M0,0 L1e3,4")]
    [InlineData("C1,1 2,2 3,3")]
    public void A_malformed_text_is_an_error_and_leaves_the_figure_as_it_was(string path)
    {
        Assert.Throws<FormatException>(() => svg.ParsePathData(path));
        var figure = new LineFigure();
        // A good figure is loaded first, so that a parse failing halfway would show as changed
        // counts below.
        figure.ParsePathData(LineDraw.pathData);
        Assert.Throws<FormatException>(() => figure.ParsePathData(path));
        Assert.Equal([21, 31, 31, 21, 61, 21, 21, 21, 31, 43], figure.m_Positions.Select(points => points.Count));
    }

    /// <summary>
    /// Both numbers fit (17 * 23 + x) * 23 + y on the float bits, wrapped to 32 bits. Zeros of
    /// either sign add nothing, which leaves 17 * 23 * 23 = 8993.
    /// </summary>
    [Fact]
    public void Keys_are_the_same_in_every_run() =>
        Assert.Equal((8993, -192928991), (PosNode.GetHashKey(new(0, -0f)), PosNode.GetHashKey(new(1, 2))));

    /// <summary>
    /// In the first case three ends lie within about 7 units of each other and merge into one node
    /// with 3 links, leaving three outer ends with 1 each.
    /// </summary>
    [Theory]
    [InlineData("M20,20 H120 M123,22 V90 M118,17 L60,70", "1 1 1 3")]
    [InlineData("M20,20 C200,20 20,200 20,20", "2")]
    [InlineData("M0,0 H100 M0,0 V100", "1 1 1")]
    // The second stroke has no point of its own.
    [InlineData("M20,20 H120 M20,20 H120", "2 2")]
    public void Ends_that_touch_are_one_node_and_all_links_lead_somewhere(string path, string linksOfEnds)
    {
        List<int> ends = [];
        var graph = svg.GetAllPosNode(svg.ParsePathData(path), ends);
        Assert.Equal(linksOfEnds, string.Join(' ', ends.Select(key => graph[key].connectNodesKey.Count).Order()));
        Assert.All(graph.Values.SelectMany(node => node.connectNodesKey), key => Assert.True(graph.ContainsKey(key)));
        Assert.All(graph.Where(entry => !ends.Contains(entry.Key)), entry => Assert.Equal(2, entry.Value.connectNodesKey.Count));
    }
}
