/*
 * Records what the game plays while the sound switch is turned off and on again, and measures the
 * stretches between. The steps given to the recorder note its position at each switch, and these
 * positions cut the recording into three parts.
 */
using Cardwise.Host.Tests;
using Xunit;

namespace MainGame.Tests;

public sealed class SoundSwitchTests : PlayerTest
{
    [Fact]
    public void The_switch_silences_what_sounds_loads_or_is_due_and_lets_the_next_sound_be_heard()
    {
        var (off, on) = (0, 0);
        using var recorder = new Recorder(Host);
        var heard = recorder.Listen(
            () => AudioHelper.PlaySoundByName("competition_win"),
            () =>
            {
                // Started right before the switch goes off, so this sound may still be loading
                // when it has to fall silent.
                AudioHelper.PlaySoundByName("ir_settle_success");
                AudioHelper.SetSound(false);
                off = recorder.Recorded;
                AudioHelper.PlaySoundByName("awardCi_full");
            },
            () =>
            {
                on = recorder.Recorded;
                AudioHelper.SetSound(true);
                AudioHelper.PlaySoundByName("sound_14");
            });

        // The device is a little ahead of what is heard.
        Assert.InRange(heard[..off].Max(), 0.05f, 1);
        // Leaves out the first 10,000 values after the switch, which may have been on their way
        // already. Math.Abs makes negative swings count as sound too.
        Assert.Equal(0, heard[(off + 10_000)..on].Max(Math.Abs));
        Assert.InRange(heard[on..].Max(), 0.05f, 1);
    }
}
