/*
 * Answers with the level info, an address of rows for each group and the enciphered boards, taken
 * from one PublishedLevels.
 */
namespace Cardwise.Server;

/// <summary>Gives the new boards, and the address of each test group's rows.</summary>
internal sealed class HotFixBoards() : Endpoint(HttpMethod.Get, "/api/game/hot_fix/data/")
{
    public override object Answer(ServerRequest request)
    {
        var levels = new PublishedLevels(request.Server);
        var info = levels.Describe(request.Query);
        // Describe also clears Opened when the asking build is below MinBundleIdVersion, so such a
        // game gets 404.
        if (!info.Opened) throw new Refusal(Refusal.Unknown, "there are no new levels");
        return new
        {
            HotFixLevelInfo = info,
            GridUrlMap = PublishedLevels.Groups.ToDictionary(group => group, group => HotFixRows.AddressOf(request.Server, group)),
            BoardData = levels.GetBoards(),
        };
    }
}
