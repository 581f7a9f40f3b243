namespace Cardwise.Strangers;

/// <summary>Wants to win the daily challenge with a score that no board gives, and to learn who looks at the ranking.</summary>
public sealed class Cheat : Stranger
{
    protected override async Task<List<Finding>> Play(Terms terms, string folder)
    {
        using var server = new ServerProcess(terms.Program, folder, limits: true);
        using var client = Sender.CreateClient(Sender.Stranger, server.Address);
        var player = await client.Register("a cheat's device");
        var accepted = 0;
        foreach (var score in (int[])[int.MaxValue, 1_000_000, 100_000])
        {
            try
            {
                await client.PushScore(player, score);
                accepted++;
            }
            catch (HttpRequestException)
            {
                // As it should be.
            }
        }

        await client.PushScore(player, 1, "https://127.0.0.1/who-looks.png");
        await client.PushProfile(player, """{"name":"Ann","avatarId":"999","avatarUrl":"https://127.0.0.1/who-looks.png"}""");
        var seen = (await client.ReadRanking(player.Id)).ToString() + await client.ReadProfile(player.Id);
        return
        [
            new($"{Name}: impossible scores accepted", accepted, 0),
            new($"{Name}: addresses of pictures handed to others", seen.Split("who-looks").Length - 1, 0),
        ];
    }
}
