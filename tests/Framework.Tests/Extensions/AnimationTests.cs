/*
 * Checks that sampling a pose stops a clip that is playing, and that playing it again reaches the
 * call added at its end.
 */
using Cardwise.Host;

namespace ZendaFramework.Tests;

public sealed class AnimationTests : EngineTest
{
    private int ends;

    [Fact]
    public void A_sampled_pose_is_held_until_the_clip_is_played_to_the_call_at_its_end()
    {
        var animator = new Node("Door", Engine.Root).Add(new Animator { States = [new("open", 1)], Receiver = this });
        animator.AddAnimationEventAndPlay("open", nameof(OnOpened));
        animator.SampleAnim("open", 0.5f);
        // Twenty frames of 0.1 seconds make 2 seconds, time enough for a clip still running to
        // move on from 0.5.
        Frames(20);
        Assert.Equal((0.5f, 0), (animator.NormalisedTime, ends));

        animator.PlayAnim("open");
        Frames(20);
        Assert.Equal(1, ends);
    }

    private void OnOpened() => ends++;
}
