/*
 * Checks the tree of nodes: finding by path, the order of component callbacks, dead nodes, copies,
 * and waits bound to a node. Witness components write each callback into the shared list, and
 * Expect compares and empties it, so each expectation covers only what came since the last one.
 * Some effects come at once and others only with the next host step, which is why the places of
 * host.Step matter. Holder serves the copy test with several ways to refer to a node.
 */
using System.Numerics;

namespace Cardwise.Host.Tests;

public sealed class NodeTests : IDisposable
{
    private readonly HeadlessHost host = new();
    private readonly List<string> calls = [];

    public void Dispose() => host.Dispose();

    [Theory]
    [InlineData("+SafeArea/Top/Coins", "plain")]
    [InlineData("SafeArea/Top/Coins", "plain")]
    [InlineData("SafeArea/Top/+Coins", "marked")]
    [InlineData("SafeArea/Top/TaskItem", "#+TaskItem#")]
    [InlineData("SafeArea/Top/Image (1)", "Image (1)")]
    [InlineData("SafeArea/Coins", null)]
    [InlineData("Top", null)]
    public void Paths_ignore_marks_but_prefer_exact_names(string path, string? tag)
    {
        // Top is inactive and must be found all the same. "+Coins" comes first, yet the path
        // "Coins" must give the node with exactly that name. Every node that a path can reach here
        // has a tag, so null means that nothing was found: a path starts at the direct children
        // and skips no level.
        var top = new Node("Top", new Node("+SafeArea", host.Root)) { Active = false };
        _ = new Node("+Coins", top) { Tag = "marked" };
        _ = new Node("Coins", top) { Tag = "plain" };
        _ = new Node("#+TaskItem#", top) { Tag = "#+TaskItem#" };
        _ = new Node("Image (1)", top) { Tag = "Image (1)" };
        Assert.Equal(tag, host.Root.Find(path)?.Tag);
    }

    [Fact]
    public void Components_live_in_a_fixed_order()
    {
        var panel = new Node("panel");
        panel.Add(new Witness("panel", calls));
        new Node("part", panel).Add(new Witness("part", calls));
        var late = new Witness("off", calls) { Enabled = false };
        panel.Add(late);
        Assert.Empty(calls);

        // Nothing is called until the tree hangs on the root. Then a node's own components come
        // before its children, and a disabled component is created but not enabled.
        panel.SetParent(host.Root);
        Expect("panel create, panel enable, off create, part create, part enable");
        // Start and frame wait for the step. All starts come before the first frame.
        host.Step();
        Expect("panel start, part start, panel frame, part frame");
        // Enabling and disabling are reported at once. The late component never starts, because
        // its node is inactive again before the step.
        late.Enabled = true;
        panel.Active = false;
        host.Step();
        Expect("off enable, panel disable, off disable, part disable");
        panel.Active = true;
        // The node can no longer be found right after Destroy, but its components hear of it only
        // in the next step. The list is emptied before that to drop the calls from the
        // reactivation.
        panel.Destroy();
        Assert.Null(host.Root.Find("panel"));
        Assert.False(panel.IsAlive || panel.ActiveInHierarchy);
        calls.Clear();
        host.Step();
        Expect("panel disable, panel destroy, off disable, off destroy, part disable, part destroy");
    }

    [Fact]
    public void Code_that_goes_on_with_a_dead_node_does_no_harm()
    {
        var node = new Node("dead", host.Root);
        _ = new Node("old child", node);
        node.Destroy();
        node.DestroyChildren();
        // The step finishes the destruction. All that follows works on a node that is already
        // gone: nothing may throw, no component may be called, and the root must not get the node
        // back.
        host.Step();
        node.Add(new Witness("late", calls));
        node.Active = false;
        node.Active = true;
        node.SetParent(host.Root);
        node.MoveToFront();
        node.LocalPosition = new(5, 5);
        _ = new Node("child", node).Add(new Witness("child", calls));
        node.Destroy();
        host.Step();
        Assert.Empty(calls);
        Assert.Empty(host.Root.Children);
    }

    [Fact]
    public void A_copy_is_a_picture_of_its_own()
    {
        var template = new Node("#Item#");
        var icon = new Node("icon", template) { LocalPosition = new(3, 4) };
        var holder = template.Add<Holder>();
        holder.Fill(icon);
        // Subscribers do not come along into a copy, otherwise raising the event on the copy would
        // write "original".
        holder.Clicked += () => calls.Add("original");
        template.Add<Shape>().Notches = [10, 20];

        var copy = template.Copy(host.Root, "Item 1");
        var copied = copy.Get<Holder>()!;
        Assert.Equal(("Item 1", new Vector2(3, 4)), (copy.Name, copy.Find("icon")!.LocalPosition));
        Assert.All(copied.Icons, node => Assert.Same(copy.Find("icon"), node));
        // Assert.All says nothing about missing elements, so the count makes sure that the list,
        // dictionary and set were copied with their content.
        Assert.Equal(4, copied.Icons.Count());
        // Changes the collections of the copy only. The last check would fail if both holders
        // shared one of them.
        copied.Fill(copy);
        copied.Raise();
        Assert.Empty(calls);
        Assert.All(holder.Icons, node => Assert.Same(icon, node));
    }

    [Fact]
    public void Waits_end_with_their_node_and_run_what_must_be_released()
    {
        var node = new Node("panel", host.Root);
        // Play runs up to its first await before it returns, so "begin" is already there without a
        // step.
        Play().Forget();
        Expect("begin");
        host.Run(0.5f);
        node.Destroy();
        host.Run(1);
        Expect("released");

        async Task Play()
        {
            calls.Add("begin");
            try
            {
                // Destroying the node after 0.5 seconds makes this await throw. So the finally
                // block runs while the line after the wait does not.
                await Wait.Seconds(1, node);
                calls.Add("never");
            }
            finally
            {
                calls.Add("released");
            }
        }
    }

    private void Expect(string expected)
    {
        Assert.Equal(expected, string.Join(", ", calls));
        calls.Clear();
    }

    private sealed class Witness(string name, List<string> calls) : Component
    {
        protected override void OnCreate() => calls.Add($"{name} create");

        protected override void OnEnable() => calls.Add($"{name} enable");

        protected override void OnStart() => calls.Add($"{name} start");

        protected override void OnFrame() => calls.Add($"{name} frame");

        protected override void OnDisable() => calls.Add($"{name} disable");

        protected override void OnDestroy() => calls.Add($"{name} destroy");
    }

    private sealed class Holder : Component
    {
        private readonly List<Node> list = [];
        private readonly Dictionary<string, Node> byName = [];
        private readonly HashSet<Node> set = [];
        private Node? single;

        public event Action? Clicked;

        /// <summary>
        /// One entry for each way of holding a node, four in all. Fill must have been called
        /// before, because single is taken as present.
        /// </summary>
        public IEnumerable<Node> Icons => [single!, .. list, .. byName.Values, .. set];

        public void Fill(Node node)
        {
            single = node;
            list.Clear();
            list.Add(node);
            byName["icon"] = node;
            set.Clear();
            set.Add(node);
        }

        public void Raise() => Clicked?.Invoke();
    }
}
