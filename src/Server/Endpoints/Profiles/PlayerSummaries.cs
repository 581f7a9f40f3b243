namespace Cardwise.Server;

/// <summary>Summaries of how players play are for those who balance the game. Here nobody does, so they are not kept.</summary>
internal sealed class PlayerSummaries() : Endpoint(HttpMethod.Post, "/api/user/info-record/")
{
    public override bool Writes => false;

    protected override string Owner => "userid";

    public override object Answer(ServerRequest request)
    {
        request.Body.GetJson("userInfo");
        return new { };
    }
}
