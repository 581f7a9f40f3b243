namespace Cardwise.Server;

/// <summary>A copy of a save. The server never looks into it, and an account's outlasts the deletion of the progress.</summary>
internal abstract class CopyFile(HttpMethod method) : TicketEndpoint(method, Place)
{
    private const string Place = "/files/copy/";

    public static string MakeAddress(GameServer server, HttpMethod method, string owner) => MakeAddress(server, method, Place, owner);

    public static bool Exists(GameServer server, string owner) => File.Exists(PathOf(server, owner));

    /// <summary>When it was stored, in Unix seconds; null when there is none.</summary>
    public static long? GetTime(GameServer server, string owner) =>
        Exists(server, owner) ? new DateTimeOffset(File.GetLastWriteTimeUtc(PathOf(server, owner))).ToUnixTimeSeconds() : null;

    public static void Delete(GameServer server, string owner)
    {
        if (Exists(server, owner)) File.Delete(PathOf(server, owner));
    }

    /// <param name="owner">The id of an account or a player, both of the server's own making and never alike.</param>
    private static string PathOf(GameServer server, string owner) => System.IO.Path.Combine(server.Folder, "copies", owner + ".zip");

    private sealed class Take() : CopyFile(HttpMethod.Put)
    {
        protected override object Answer(ServerRequest request, string owner)
        {
            Uploads.Store(PathOf(request.Server, owner), request.Bytes);
            File.SetLastWriteTimeUtc(PathOf(request.Server, owner), request.Server.Now.UtcDateTime);
            return new { };
        }
    }

    private sealed class Give() : CopyFile(HttpMethod.Get)
    {
        protected override object Answer(ServerRequest request, string owner) =>
            Exists(request.Server, owner) ? File.ReadAllBytes(PathOf(request.Server, owner)) : throw new Refusal(Refusal.Unknown, "there is no copy");
    }
}
