namespace Cardwise.Strangers;

/// <summary>Tries passwords for somebody else's account, which must not keep its owner out.</summary>
public sealed class Guesser : Stranger
{
    private const int Logins = 16;
    private const int GuessesBetween = 6;

    protected override async Task<List<Finding>> Play(Terms terms, string folder)
    {
        using var server = new ServerProcess(terms.Program, folder, limits: true);
        using var stranger = Sender.CreateClient(Sender.Stranger, server.Address);
        using var owner = Sender.CreateClient(Sender.Neighbour, server.Address);
        await owner.Enter("Ana", "open sesame", isNew: true);
        var refused = 0;
        for (var login = 0; login < Logins; login++)
        {
            for (var guess = 0; guess < GuessesBetween; guess++) await TryEnter(stranger, $"guess no. {login} {guess}");
            if (!await TryEnter(owner, "open sesame")) refused++;
        }
        return [new($"{Name}: right passwords refused, of {Logins}", refused, 0)];
    }

    private static async Task<bool> TryEnter(PlainClient client, string password)
    {
        try
        {
            await client.Enter("Ana", password);
            return true;
        }
        catch (HttpRequestException)
        {
            return false;
        }
    }
}
