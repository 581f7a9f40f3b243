namespace Cardwise.Server;

/// <summary>There are no levels but those that ship.</summary>
internal sealed class HotFixLevels() : Endpoint(HttpMethod.Get, "/api/game/hot_fix/info/")
{
    public override object Answer(ServerRequest request) => new { Version = 0, Opened = false };
}
