/*
 * Plays a game on a device whose clock differs by days from the server's, and expects it to get
 * its id and leave one copy on the server. FarServer sits between the game and the loopback server
 * and sets the shared clock to the server's time for the length of each request.
 */
using Cardwise.Host;
using Xunit;

namespace MainGame.Tests;

public sealed class WrongClockTests : CloudTest
{
    [Theory]
    [InlineData(-2)]
    [InlineData(90)]
    public void A_device_whose_clock_is_days_wrong_gets_its_id_and_keeps_a_copy(int daysAhead)
    {
        using var server = new LoopbackServer();
        Begin(new(Level: 14)
        {
            BeforeStart = () =>
            {
                server.Connect();
                // The wrapper passes requests on to whatever Network holds at this moment, so the
                // server has to be connected first.
                HTTPRequest.Network = new HttpMessageInvoker(new FarServer(HTTPRequest.Network, TimeSpan.FromDays(daysAhead)));
            },
        });
        Assert.True(ApplicationMgr.HasServerId);
        MakeAccount("Ana");
        LookAway();
        Assert.Single(Directory.GetFiles(Path.Combine(server.Folder, "copies")));
    }

    /// <summary>Has a clock of its own, and takes a second to tell its time.</summary>
    private sealed class FarServer(HttpMessageInvoker way, TimeSpan behind) : HttpMessageHandler
    {
        protected override async Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellationToken)
        {
            if (request.RequestUri!.AbsolutePath.Contains("timestamp")) await Wait.Seconds(1);
            var clock = Engine.Current.Clock;
            var device = clock.WallClock;
            // With 90 the server lives 90 days before the device, with -2 two days after it. The
            // device's own clock comes back once the answer is there, before the game reads it.
            clock.WallClock = new SetClock(device.GetUtcNow().UtcDateTime - behind);
            var response = await way.SendAsync(request, cancellationToken);
            clock.WallClock = device;
            return response;
        }
    }
}
