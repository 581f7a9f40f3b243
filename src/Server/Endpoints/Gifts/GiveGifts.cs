using System.Text.Json;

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
        var gifts = File.Exists(file) ? JsonSerializer.Deserialize<Gift[]>(File.ReadAllText(file), JsonSerializerOptions.Web) : null;
        return (gifts ?? []).Where(gift => gift.userId == "" || gift.userId == player).Select(gift => gift with { userId = player }).ToList();
    }

    /// <summary>The names are those of the reply and of the file.</summary>
    private sealed record Gift(
        string id, string userId = "", int minBundleId = 0, string title = "", string des = "", Dictionary<int, int>? reward = null);
}
