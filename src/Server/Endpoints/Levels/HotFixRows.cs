/*
 * Serves rows at the address that AddressOf builds, once Admit has let the request through.
 */
namespace Cardwise.Server;

/// <summary>Gives the rows of one test group's new levels to whoever asks.</summary>
internal sealed class HotFixRows() : RawEndpoint(HttpMethod.Get, Place)
{
    private const string Place = "/files/levels/";

    public static string AddressOf(GameServer server, string group) => $"{server.Address}{Place}?group={group}";

    public override void Admit(ServerRequest request)
    {
        // The group becomes part of a file name, so it must be a listed one; Exist checks the rows
        // of group A, which GetRows falls back on.
        if (!PublishedLevels.Groups.Contains(request.Query.GetText("group")) || !new PublishedLevels(request.Server).Exist)
            throw new Refusal(Refusal.Unknown, "there are no such rows");
    }

    public override object Answer(ServerRequest request) =>
        new { GridDataMap = new PublishedLevels(request.Server).GetRows(request.Query.GetText("group")) };
}
