using Newtonsoft.Json;

namespace Cardwise.Server;

/// <summary>The gifts in <c>gifts.json</c> that are for a player or for all. The file is read at every request, so no restart is needed.</summary>
internal sealed class GiveGifts() : Endpoint(HttpMethod.Get, "/api/game/compensation/")
{
    protected override string Owner => "userId";

    public override object Answer(ServerRequest request)
    {
        request.Query.Require("platform");
        var player = request.Query.GetPlayer(Owner);
        var file = System.IO.Path.Combine(request.Server.Folder, "gifts.json");
        var gifts = File.Exists(file) ? JsonConvert.DeserializeObject<Gift[]>(File.ReadAllText(file)) : null;
        return (gifts ?? []).Where(gift => gift.userId == "" || gift.userId == player).Select(gift => gift with { userId = player }).ToList();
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
