namespace Cardwise.Server;

/// <summary>Takes or gives a file at an address with a ticket, which is good for one owner, this method and ten minutes.</summary>
internal abstract class TicketEndpoint(HttpMethod method, string path) : RawEndpoint(method, path)
{
    private const string Ticket = "ticket";

    private static readonly TimeSpan Life = TimeSpan.FromMinutes(10);

    /// <summary>A download waits for its turn too: not every system lets a file be replaced while it is read.</summary>
    public sealed override bool Writes => true;

    public sealed override void Admit(ServerRequest request) => GetOwner(request);

    public sealed override object Answer(ServerRequest request) =>
        Method == HttpMethod.Put.Method && request.Bytes.Length == 0
            ? throw new Refusal(Refusal.BadRequest, "the upload is empty")
            : Answer(request, GetOwner(request));

    protected abstract object Answer(ServerRequest request, string owner);

    protected static string MakeAddress(GameServer server, HttpMethod method, string path, string owner) =>
        $"{server.Address}{path}?{Ticket}={TicketsOf(method.Method, path).Issue(server, owner).Pass}";

    private static Passes TicketsOf(string method, string path) => new($"{method} {path}", Life);

    private string GetOwner(ServerRequest request) =>
        TicketsOf(Method, Path).FindOwner(request.Server, request.Query.Find(Ticket)) ?? throw new Refusal(Refusal.Forbidden, "the ticket is not good");
}
