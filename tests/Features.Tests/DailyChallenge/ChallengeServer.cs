using System.Web;
using ZendaFramework;

namespace MainGame.Tests;

/// <summary>Answers the three requests of the daily challenge as a test wants, and leaves all others to the game's own server.</summary>
internal sealed class ChallengeServer
{
    public const string Today = "20250806", Yesterday = "20250805";

    /// <summary>As in "level 20250805" or "push 20250806 500"; today's pulls name no day.</summary>
    public List<string> Asked { get; } = [];

    /// <summary>Whole replies in place of the usual ones, by the start of a line of <see cref="Asked"/>.</summary>
    public Dictionary<string, string> Replies { get; } = [];

    public DailyChallengeServerConfig Day { get; set; } = new()
    {
        gridDataJson = LayoutText.Write(new() { data = [.. "WORD".Select((letter, i) => new CardData(1, 130 * i, 0, $"{letter}", CardType.Normal, "", i, LetterRule.Fixed))] }),
        rewardRank = [10, 1000], rankshowType = [0, 0.15f], rewardValue = [[[ItemId.Coin, 300]], [[ItemId.Coin, 50]]],
    };

    public CurrentUserRankData? Own { get; set; }

    public List<RankingItem?> Listed { get; set; } = [];

    public void Install() => HTTPRequest.OwnServer = new Handler(this) { InnerHandler = HTTPRequest.OwnServer };

    private string Answer(Uri address)
    {
        var query = HttpUtility.ParseQueryString(address.Query);
        var path = address.Segments[^1].TrimEnd('/');
        var line = $"{path} {query["date"]} {query["score"]}".Trim();
        Asked.Add(line);
        if (Replies.FirstOrDefault(reply => line.StartsWith(reply.Key)).Value is { } scripted) return scripted;
        var date = query["date"] is { Length: > 0 } named ? named : Today;
        return JsonHelper.ToJson(new Respond<object>
        {
            code = MirthNetHelper.Success,
            result = path switch
            {
                "level" => Day with { date = Day.date == "" ? date : Day.date },
                "push" => new SetScoreServerData(7, 0),
                _ => new DailyChallengeRankServerData { rankingInfo = new() { date = date }, currentUser = Own, rankingList = Listed },
            },
        });
    }

    private sealed class Handler(ChallengeServer script) : DelegatingHandler
    {
        protected override Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellationToken) =>
            request.RequestUri!.AbsolutePath.Contains("daily_challenge")
                ? ScriptedServer.Say(script.Answer(request.RequestUri))
                : base.SendAsync(request, cancellationToken);
    }
}
