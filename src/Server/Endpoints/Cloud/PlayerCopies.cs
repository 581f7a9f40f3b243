namespace Cardwise.Server;

/// <summary>The copy of a player without an account. It is filed by his id, which is public and opens nothing without his token.</summary>
internal abstract class PlayerCopies(HttpMethod method, string step) : Endpoint(method, $"/api/user/data-archive/{step}/")
{
    /// <summary>Each address has a new ticket.</summary>
    public override bool Writes => true;

    protected override string Owner => "user";

    private static long GetTime(ServerRequest request, string user) =>
        CopyFile.GetTime(request.Server, user) ?? throw new Refusal(Refusal.Unknown, "there is no copy");

    private sealed class Upload() : PlayerCopies(HttpMethod.Get, "uploads-pre")
    {
        public override object Answer(ServerRequest request)
        {
            var user = request.Query.GetPlayer(Owner);
            return new { user, url = CopyFile.MakeAddress(request.Server, HttpMethod.Put, user) };
        }

        public override void Forget(GameServer server, string player) => CopyFile.Delete(server, player);
    }

    /// <summary>Says since when the copy has been here.</summary>
    private sealed class Confirmation() : PlayerCopies(HttpMethod.Post, "uploads-ok")
    {
        public override object Answer(ServerRequest request)
        {
            request.CheckAgreement(Owner);
            var user = request.Query.GetPlayer(Owner);
            return new { user, url = request.Body.GetText("url"), time = GetTime(request, user) };
        }
    }

    private sealed class Download() : PlayerCopies(HttpMethod.Get, "download-url")
    {
        public override object Answer(ServerRequest request)
        {
            var user = request.Query.GetPlayer(Owner);
            return new { user, time = GetTime(request, user), url = CopyFile.MakeAddress(request.Server, HttpMethod.Get, user) };
        }
    }
}
