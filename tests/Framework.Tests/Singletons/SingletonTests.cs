/*
 * Checks the life of services reached through their static S, both plain objects and components on
 * scene nodes. The nested classes count how often they are made or set up, and two of them name
 * the same path. As S is static, the order of calls within a test matters.
 */
using Cardwise.Host;

namespace ZendaFramework.Tests;

public class SingletonTests : EngineTest
{
    [Fact]
    public void A_plain_service_is_made_once_and_can_read_itself_while_it_is_set_up()
    {
        // The counter is static, so it starts anew here.
        Plain.Made = 0;
        var seen = new Plain[20];
        Parallel.For(0, seen.Length, i => seen[i] = Plain.S);

        Assert.Equal(1, Plain.Made);
        Assert.All(seen, plain => Assert.Same(Plain.S, plain));
        // Reading S during set-up gives the instance being set up, instead of starting another.
        Assert.Same(Plain.S, Plain.S.SeenInSetUp);

        var old = Plain.S;
        old.ReleaseInstance();
        Assert.NotSame(old, Plain.S);
    }

    [Fact]
    public void A_component_service_lives_at_its_path_until_its_node_dies_or_the_program_quits()
    {
        var first = Placed.S;
        Assert.Same(first, Engine.Root.Find("[Tests]/Shared")!.Get<Placed>());
        // Both name the same path and so share one node.
        Assert.Same(Neighbour.S.Node, first.Node);

        first.Node.Destroy();
        Assert.NotSame(first, Placed.S);
        Assert.Equal(1, Placed.S.SetUps);

        Engine.Quit();
        // After quitting, an instance that lives is still given, but one first asked for now is
        // not made.
        Assert.NotNull(Placed.S);
        Assert.Null(Late.S);
    }

    [Fact]
    public void A_component_that_stands_in_the_scene_is_taken()
    {
        var placed = new Node("anywhere", Engine.Root).Add<Placed>();
        Assert.Same(placed, Placed.S);
        Assert.Equal(1, placed.SetUps);
    }

    private sealed class Plain : TSingleton<Plain>
    {
        public static int Made;

        public Plain() => Interlocked.Increment(ref Made);

        public Plain? SeenInSetUp { get; private set; }

        public override void OnSingletonInit()
        {
            // Keeps the set-up open long enough for other threads to ask for S meanwhile.
            Thread.Sleep(5);
            SeenInSetUp = S;
        }
    }

    [TBehaviourSingletonName("[Tests]/Shared")]
    private sealed class Placed : TBehaviourSingleton<Placed>
    {
        public int SetUps { get; private set; }

        public override void OnSingletonInit() => SetUps++;
    }

    [TBehaviourSingletonName("[Tests]/Shared")]
    private sealed class Neighbour : TBehaviourSingleton<Neighbour>;

    private sealed class Late : TBehaviourSingleton<Late>;
}
