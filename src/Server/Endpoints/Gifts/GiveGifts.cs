using Cardwise.Host;
using Newtonsoft.Json;

namespace Cardwise.Server;

/// <summary>The gifts in <c>gifts.json</c> that are for a player or for all. The file is read at every request, so no restart is needed.</summary>
internal sealed class GiveGifts() : Endpoint(HttpMethod.Get, "/api/game/compensation/")
{
    private readonly Lock reading = new();
    private string? lastText;
    private Gift[] gifts = [];

    protected override string Owner => "userId";

    public override object Answer(ServerRequest request)
    {
        request.Query.Require("platform");
        var player = request.Query.GetPlayer(Owner);
        return Read(System.IO.Path.Combine(request.Server.Folder, "gifts.json"))
            .Where(gift => gift.userId == "" || gift.userId == player).Select(gift => gift with { userId = player }).ToList();
    }

    /// <summary>The file is written by hand. A slip in it is told once, and the gifts from before stay on offer.</summary>
    private Gift[] Read(string file)
    {
        var text = File.Exists(file) ? File.ReadAllText(file) : "[]";
        lock (reading)
        {
            if (text == lastText) return gifts;
            lastText = text;
            try
            {
                gifts = [.. (JsonConvert.DeserializeObject<Gift?[]>(text) ?? []).OfType<Gift>()];
            }
            catch (JsonException slip)
            {
                HostLog.Error($"{file} cannot be read: {slip.Message}");
            }
            return gifts;
        }
    }

    /// <summary>The names are those of the reply and of the file.</summary>
    private sealed record Gift(string id)
    {
        public string userId { get; init; } = "";

        public int minBundleId { get; init; }

        public string title { get; init; } = "";

        public string des { get; init; } = "";

        public Dictionary<int, int>? reward { get; init; }
    }
}
