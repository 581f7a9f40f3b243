/*
 * Takes a log sent to a ticketed address and files its bytes unread in an Inbox, under the owner
 * the address was made for.
 */
namespace Cardwise.Server;

/// <summary>Keeps a player's log as it comes.</summary>
internal sealed class TakeLog() : TicketEndpoint(HttpMethod.Put, Place)
{
    private const string Place = "/files/log/";

    private Inbox? inbox;

    public static string MakeAddress(GameServer server, string player) => MakeAddress(server, HttpMethod.Put, Place, player);

    public override void Forget(GameServer server, string player) => InboxOf(server).Forget(player);

    protected override object Answer(ServerRequest request, string owner)
    {
        // Without isOnce the name gets a random part, so a log sent twice is kept twice.
        InboxOf(request.Server).Add(owner, request.Server.Now, request.Bytes);
        return new { };
    }

    private Inbox InboxOf(GameServer server) => inbox ??= new(System.IO.Path.Combine(server.Folder, "logs"), ".zip", server.Settings.LogMegabytes);
}
