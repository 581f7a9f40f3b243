namespace Cardwise.Server;

/// <summary>Devices say where notifications reach them. This server sends none, so it keeps nothing.</summary>
internal sealed class PushAddresses() : Endpoint(HttpMethod.Post, "/api/fcm/collect/")
{
    public override bool Writes => false;

    public override object Answer(ServerRequest request)
    {
        request.Body.Require("uuid", "fcm_token");
        return "ok";
    }
}
