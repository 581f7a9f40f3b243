/*
 * Checks the upload of push tokens: a token goes to the server once, with the reminder setting and
 * time zone of that moment. Service stands for the messaging service and hands out tokens, while
 * Listener sits in front of the current server, keeps the body of each upload and passes the
 * request on.
 */
using Newtonsoft.Json.Linq;
using Xunit;

namespace MainGame.Tests;

public sealed class PushTokenTests : PlayedTest
{
    [Fact]
    public void Each_new_token_is_uploaded_once_with_the_setting_of_that_moment()
    {
        // A negative offset with a half hour shows whether the sign and the minutes both survive:
        // -05:30:00.
        Begin(new(Level: 5) { Zone = TimeZoneInfo.CreateCustomTimeZone("west", new TimeSpan(-5, -30, 0), "", "") });
        var (service, server) = (new Service(), new Listener(OutsideServices.Server));
        (OutsideServices.PushMessages, OutsideServices.Server) = (service, server);
        FirebaseMessageMgr.S.Init();
        // GetToken already gives "first", so this announces the same token again, and one upload
        // is expected for both.
        service.Tell("first");
        Game.WaitUntil("the upload", () => server.Bodies.Count > 0);
        Data<SettingData>().SetReminders(false);
        service.Tell("second");
        Game.WaitUntil("the next upload", () => server.Bodies.Any(body => (string?)body["fcm_token"] == "second"));
        // Leaves time for a surplus upload to arrive before the bodies are counted.
        Game.Run(1);

        Assert.Equal(["first 1 -05:30:00", "second 0 -05:30:00"], server.Bodies.Select(body => $"{body["fcm_token"]} {body["push_flag"]} {body["utc_offset"]}"));
        Assert.All(server.Bodies, body => Assert.Equal(JTokenType.Null, body["location_info"]!.Type));
    }

    private sealed class Service : IPushMessages
    {
        public event Action<string>? TokenReceived;

        public event Action<string>? MessageReceived { add { } remove { } }

        public Task<string?> GetToken() => Task.FromResult<string?>("first");

        /// <summary>
        /// Raises the event on a pool thread, as a service might, and waits for the handlers to
        /// return. Somebody must have subscribed before, or the call throws.
        /// </summary>
        public void Tell(string token) => Task.Run(() => TokenReceived!(token)).Wait();
    }

    private sealed class Listener(HttpMessageHandler server) : DelegatingHandler(server)
    {
        /// <summary>
        /// Requests may be sent from other threads while the test reads the list.
        /// </summary>
        public System.Collections.Concurrent.ConcurrentQueue<JObject> Bodies { get; } = [];

        protected override async Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellationToken)
        {
            // Reading the content buffers it, so the request can still be sent on afterwards.
            if (request.RequestUri!.AbsolutePath == "/api/fcm/collect/") Bodies.Enqueue(JObject.Parse(await request.Content!.ReadAsStringAsync(cancellationToken)));
            return await base.SendAsync(request, cancellationToken);
        }
    }
}
