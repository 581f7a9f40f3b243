using System.Web;
using ZendaFramework;

namespace Cardwise.Server;

/// <summary>What somebody asks of the server.</summary>
public sealed class ServerRequest(HttpMethod method, Uri address, string body)
{
    public HttpMethod Method => method;

    public string Path => address.AbsolutePath;

    public Dictionary<string, string> Query { get; } = ReadQuery(address.Query);

    /// <summary>A parameter of the address. Without it the request is refused.</summary>
    public string GetText(string name) => Query.GetValueOrDefault(name) ?? throw new Refusal(Refusal.BadRequest, $"{name} is missing");

    /// <summary>The JSON object that was sent. Without a readable one the request is refused.</summary>
    public T ReadBody<T>() where T : class => JsonHelper.ToObject<T>(body) ?? throw new Refusal(Refusal.BadRequest, "the body cannot be read");

    private static Dictionary<string, string> ReadQuery(string text)
    {
        var query = HttpUtility.ParseQueryString(text);
        return query.AllKeys.OfType<string>().ToDictionary(key => key, key => query[key] ?? "");
    }
}
