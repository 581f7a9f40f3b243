namespace Cardwise.Server;

/// <summary>An account's copy of a save. The server never looks into it, and it outlasts the deletion of the progress.</summary>
internal abstract class CopyFile(HttpMethod method) : TicketEndpoint(method, Place)
{
    private const string Place = "/files/copy/";

    public static string MakeAddress(GameServer server, HttpMethod method, string account) => MakeAddress(server, method, Place, account);

    public static bool Exists(GameServer server, string account) => File.Exists(PathOf(server, account));

    /// <param name="account">An id of the server's own making.</param>
    private static string PathOf(GameServer server, string account) => System.IO.Path.Combine(server.Folder, "copies", account + ".zip");

    private sealed class Take() : CopyFile(HttpMethod.Put)
    {
        protected override object Answer(ServerRequest request, string owner)
        {
            Uploads.Store(PathOf(request.Server, owner), request.Bytes);
            return new { };
        }
    }

    private sealed class Give() : CopyFile(HttpMethod.Get)
    {
        protected override object Answer(ServerRequest request, string owner) =>
            Exists(request.Server, owner) ? File.ReadAllBytes(PathOf(request.Server, owner)) : throw new Refusal(Refusal.Unknown, "there is no copy");
    }
}
