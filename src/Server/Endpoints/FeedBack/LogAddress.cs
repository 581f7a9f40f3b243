namespace Cardwise.Server;

/// <summary>Tells a player where the log that goes with his feedback is put.</summary>
internal sealed class LogAddress() : Endpoint(HttpMethod.Get, "/api/user/logs/uploads/")
{
    /// <summary>Each address has a new ticket.</summary>
    public override bool Writes => true;

    protected override string Owner => "user";

    public override object Answer(ServerRequest request)
    {
        var user = request.Query.GetPlayer(Owner);
        return new { user, url = TakeLog.MakeAddress(request.Server, user) };
    }
}
