namespace Cardwise.Server;

internal sealed class ServerTime() : Endpoint(HttpMethod.Get, "/api/common/timestamp/")
{
    /// <summary>Whoever has the wrong time needs this answer most.</summary>
    protected override bool NeedsFreshStamp => false;

    public override object Answer(ServerRequest request) => new { timestamp = request.Server.Now.ToUnixTimeSeconds() };
}
