/*
 * Taps through the vibration test panel as a player would: Pick opens the list and chooses an
 * entry, Play fires it and returns what the device felt last.
 */
using Cardwise.Host;
using MainGame.Playing;
using Xunit;
using ZendaFramework;

namespace MainGame.Tests;

public sealed class PlayedVibrationTests : PlayedTest
{
    [Fact]
    public void An_edited_pulse_stays_edited_and_what_is_no_number_changes_nothing()
    {
        Begin(new(Level: 30) { Prepare = () => Data<SettingData>().isVibrate = true });
        UIMgr.S.OpenPanel<VirbrateTestPanel>();
        Pick(0);
        Assert.Equal(new(0, 0, 0), Play());

        Pick(3);
        var seconds = Sight.Find(Game.Find<VirbrateTestPanel>()!.Node, "time").Single().Get<InputField>()!;
        seconds.Value = "0.6";
        // Text that is no number leaves the 0.6 in force. Entry 5 is played in between to show
        // that the edit belongs to entry 3 and is still there on return.
        seconds.Value = "soon";
        Pick(5);
        Assert.Equal(new(0.4f, 1, 0.4f), Play());
        Pick(3);
        Assert.Equal(("0.6", new Vibration(0.1f, 1, 0.6f)), (seconds.Value, Play()));
    }

    private void Pick(int index)
    {
        Game.Tap<VirbrateTestPanel>("select");
        Game.Tap<VirbrateTestPanel>($"Choice{index}");
    }

    private Vibration Play()
    {
        Game.Tap<VirbrateTestPanel>("testBtn");
        return Assert.IsType<Vibration>(Device.LastVibration);
    }
}
