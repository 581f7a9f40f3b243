/*
 * Checks the helpers that walk, copy and delay on scene nodes. Each test builds a small tree,
 * mostly under the engine's root, and compares visiting order, positions or the calls made. The
 * delayed calls depend on frames and on the scale of the game clock, which the test sets itself.
 */
using System.Numerics;
using Cardwise.Host;

namespace ZendaFramework.Tests;

public class SceneHelperTests : EngineTest
{
    [Fact]
    public void Nodes_are_visited_by_level_and_found_near_before_far()
    {
        var root = new Node("root", Engine.Root);
        var a = new Node("a", root);
        // An inactive node is put in the way on purpose: it and its child must still be visited,
        // given the layer and found.
        var deep = new Node("x", new Node("a1", a) { Active = false });
        var b = new Node("b", root);
        var near = new Node("x", b);

        var visited = new List<string>();
        root.IterateGameObject(node => visited.Add(node.Name));
        Assert.Equal(["root", "a", "b", "a1", "x", "x"], visited);

        root.SetAllLayer(LayerDefine.LAYER_UI);
        Assert.Equal(LayerDefine.LAYER_UI, deep.Layer);
        // The search by name goes down the first branch before the next: it finds the x below a
        // and a1, although the one below b is a level higher. A path such as b/x picks the branch.
        Assert.Same(deep, root.FindFunc("x"));
        Assert.Same(near, b.FindFunc("x"));
        Assert.Same(near, root.FindFunc("b/x"));
    }

    [Fact]
    public void Copies_stand_at_their_parents_origin()
    {
        var parent = new Node("parent", Engine.Root) { LocalPosition = new(100, 50), Scale = new(2) };
        var template = new Node("template") { LocalPosition = new(7, 7), Scale = new(3) };

        var copy = GameObjectHelper.Instantiate(template, parent);
        Assert.Equal((Vector2.Zero, Vector2.One), (copy.LocalPosition, copy.Scale));
        copy.SetLocalX(5);
        // The parent's scale counts: 100 + 5 * 2 = 110, and y stays at the parent's 50.
        Assert.Equal(new Vector2(110, 50), copy.Position);

        GameObjectHelper.DestroyChilds(parent);
        Assert.Empty(parent.Children);
        Assert.Equal(new Vector2(3), template.Scale);
    }

    [Fact]
    public void A_delayed_call_waits_on_game_time_and_dies_with_its_node_or_when_that_sleeps()
    {
        var calls = new List<string>();
        var owner = new Node("owner", Engine.Root).Add<Group>();
        var doomed = new Node("doomed", Engine.Root).Add<Group>();
        Frames(1); // From its first frame on the engine itself resumes what waits.
        owner.CallWithDelay(0, () => calls.Add("next frame"));
        owner.CallWithDelay(0.25f, () => calls.Add("later"));
        doomed.CallWithDelay(0.25f, () => calls.Add("never"));
        doomed.Node.Destroy();
        var sleeper = new Node("sleeper", Engine.Root).Add<Group>();
        sleeper.CallWithDelay(0.25f, () => calls.Add("never"));
        // Switching the node off drops its call for good; it is active again below before the time
        // has run, and still nothing comes.
        sleeper.Node.Active = false;
        Assert.Empty(calls);

        Frames(1);
        Assert.Equal(["next frame"], calls);
        sleeper.Node.Active = true;
        // At scale 0 game time stands still, so nine frames bring the later call no nearer.
        Engine.Clock.Scale = 0;
        Frames(9);
        Assert.Single(calls);
        Engine.Clock.Scale = 1;
        Frames(3);
        Assert.Equal(["next frame", "later"], calls);
    }
}
