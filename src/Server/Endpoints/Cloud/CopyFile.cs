namespace Cardwise.Server;

/// <summary>A copy of a save. The server never looks into it.</summary>
internal abstract class CopyFile(HttpMethod method) : TicketEndpoint(method, Place)
{
    private const string Place = "/files/copy/";
    private const string Ending = ".zip";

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
    private static string PathOf(GameServer server, string owner) => System.IO.Path.Combine(FolderOf(server), owner + Ending);

    private static string FolderOf(GameServer server) => System.IO.Path.Combine(server.Folder, "copies");

    private sealed class Take() : CopyFile(HttpMethod.Put)
    {
        private BoundedFolder? copies;

        /// <summary>An account that has a copy may replace it when the room is full, too.</summary>
        protected override object Answer(ServerRequest request, string owner)
        {
            if (request.GetHeader(CopyMark.Header) is { } replaced && replaced != GetMark(request.Server, owner))
                throw new Refusal(Refusal.Taken, "another copy has been put there");
            copies ??= new(FolderOf(request.Server), request.Server.Settings.CopyMegabytes, ChooseLeavers);
            if (!AccountPlaces.Allow(request.Server, owner, request.Bytes.Length) || !copies.TryStore(owner + Ending, request.Bytes))
                throw new Refusal(Refusal.Full, "there is no room for another copy");
            File.SetLastWriteTimeUtc(PathOf(request.Server, owner), request.Server.Now.UtcDateTime);
            return new { };
        }

        /// <summary>Those of players without an account, the longest unused first.</summary>
        private static IEnumerable<FileInfo> ChooseLeavers(IEnumerable<FileInfo> all) => all
            .Where(copy => Fields.IsPlayer(System.IO.Path.GetFileNameWithoutExtension(copy.Name))).OrderBy(copy => copy.LastWriteTimeUtc);

        private static string GetMark(GameServer server, string owner) =>
            Exists(server, owner) ? CopyMark.Of(File.ReadAllBytes(PathOf(server, owner))) : CopyMark.None;
    }

    private sealed class Give() : CopyFile(HttpMethod.Get)
    {
        protected override object Answer(ServerRequest request, string owner) =>
            Exists(request.Server, owner) ? File.ReadAllBytes(PathOf(request.Server, owner)) : throw new Refusal(Refusal.Unknown, "there is no copy");
    }
}
