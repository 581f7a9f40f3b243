namespace Cardwise.Server;

/// <summary>Says whether there are newer levels than those that ship.</summary>
internal sealed class HotFixInfo() : Endpoint(HttpMethod.Get, "/api/game/hot_fix/info/")
{
    public override object Answer(ServerRequest request) => new PublishedLevels(request.Server).Describe(request.Query);
}
