/*
 * Feeds Pace with seconds and arrivals and checks the frame rate it chooses: still playing after 6
 * seconds, resting after 12.
 */
using Xunit;

namespace Cardwise.Host.Tests;

public sealed class PaceTests
{
    [Fact]
    public void A_ticking_clock_lets_the_window_rest_and_the_player_or_a_new_screen_wakes_it()
    {
        var pace = new Pace();
        Assert.Equal(Pace.Playing, After(seconds: 6));
        Assert.Equal(Pace.Resting, After(seconds: 6));
        // Forty arrivals at once end the rest, which two a second did not.
        pace.Pass(0.03f, arrivals: 40);
        Assert.Equal(Pace.Playing, After(seconds: 1));
        Assert.Equal(Pace.Dozing, After(seconds: 600));
        pace.Wake();
        Assert.Equal(Pace.Playing, pace.FramesPerSecond);

        int After(int seconds)
        {
            for (var i = 0; i < seconds; i++) pace.Pass(1, arrivals: 2);
            return pace.FramesPerSecond;
        }
    }
}
