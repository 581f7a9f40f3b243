/*
 * Checks how UI animations run over frames of a tenth of a second: one that is replaced on its
 * way, and one that goes back and forth with a delay. Values are compared frame by frame, so the
 * tests depend on the exact timing.
 */
using Cardwise.Host;
using Xunit;

namespace ZendaFramework.Tests;

public sealed class UIAnimationTests : EngineTest
{
    [Fact]
    public void An_animation_asked_for_again_turns_to_its_new_goal_and_goes_when_it_is_there()
    {
        var node = new Node("Thing", Engine.Root);
        var ends = 0;
        UIAnimation.PositionX(node, 100, 1).Play();
        Frames(5);
        var animation = UIAnimation.PositionX(node, 0, 1);
        animation.OnAnimationFinished += _ => ends++;
        animation.Play();
        Assert.Single(node.Components.OfType<UIAnimation>());
        Frames(5);
        // The second animation starts where the first had come to, about 50, and is halfway to 0
        // after five frames: about 25.
        Assert.InRange(node.AnchoredPosition.X, 20, 30);
        Frames(6);
        Assert.Equal((0, 1, 0), (node.AnchoredPosition.X, ends, node.Components.OfType<UIAnimation>().Count()));
    }

    [Fact]
    public void A_reversing_one_waits_before_every_round()
    {
        var node = new Node("Thing", Engine.Root);
        node.Add(new UIAnimation
        {
            type = UIAnimation.Type.Alpha, loopType = UIAnimation.LoopType.Reverse, startDelay = 0.3f, duration = 0.2f, fromValue = 0, toValue = 1, playOnStart = true,
        });
        var shown = new List<float>();
        for (var i = 0; i < 11; i++)
        {
            Frames(1);
            // -1 stands for a node that has no Group yet. The delay takes three frames and a fade
            // two, so the value waits at 1 for three frames before it goes back.
            shown.Add(MathF.Round(node.Get<Group>()?.Alpha ?? -1, 1));
        }
        Assert.Equal([-1, -1, -1, 0.5f, 1, 1, 1, 1, 0.5f, 0, 0], shown);
    }
}
