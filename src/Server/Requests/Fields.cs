using System.Globalization;
using System.Net;
using System.Text;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Cardwise.Server;

/// <summary>The named values of an address or a body. Asking for one that is missing or wrong refuses the request.</summary>
internal sealed class Fields
{
    /// <summary>The id of a player who has none yet.</summary>
    public const string Nobody = "0";

    private const int IdDigits = 9;

    private static readonly UTF8Encoding StrictUtf8 = new(encoderShouldEmitUTF8Identifier: false, throwOnInvalidBytes: true);
    private static readonly JsonLoadSettings NoRepeats = new() { DuplicatePropertyNameHandling = DuplicatePropertyNameHandling.Error };

    private readonly Dictionary<string, string> values = [];

    public IReadOnlyDictionary<string, string> All => values;

    public static Fields FromQuery(string query)
    {
        var fields = new Fields();
        foreach (var pair in query.TrimStart('?').Split('&', StringSplitOptions.RemoveEmptyEntries))
        {
            var parts = pair.Split('=', 2);
            fields.Add(WebUtility.UrlDecode(parts[0]), WebUtility.UrlDecode(parts.ElementAtOrDefault(1) ?? ""));
        }
        return fields;
    }

    /// <summary>A member that is no text is taken as its JSON; one that is null is missing.</summary>
    public static Fields FromJson(byte[] json)
    {
        try
        {
            var members = Parse(StrictUtf8.GetString(json)) as JObject ?? throw new JsonException();
            var fields = new Fields();
            foreach (var member in members.Properties().Where(member => member.Value.Type != JTokenType.Null))
                fields.Add(member.Name, member.Value is JValue { Value: string text } ? text : member.Value.ToString(Formatting.None));
            return fields;
        }
        catch (Exception exception) when (exception is JsonException or DecoderFallbackException)
        {
            throw new Refusal(Refusal.BadRequest, "the body is no JSON object");
        }
    }

    /// <summary>One value and nothing after it. A text that looks like a date stays as it is.</summary>
    public static JToken Parse(string json)
    {
        using var reader = new JsonTextReader(new StringReader(json)) { DateParseHandling = DateParseHandling.None };
        var value = JToken.ReadFrom(reader, NoRepeats);
        return reader.Read() ? throw new JsonException() : value;
    }

    public static bool IsPlayer(string id) => id.Length == IdDigits && id.All(char.IsAsciiDigit);

    /// <summary>Null when it is missing.</summary>
    public string? Find(string name, int longest = int.MaxValue) =>
        values.TryGetValue(name, out var text) && text.Length > longest ? throw Wrong(name, "is too long") : text;

    public string GetText(string name, int longest = int.MaxValue) => Find(name, longest) ?? throw Wrong(name, "is missing");

    /// <summary>Others read it as somebody's name, so it has one line.</summary>
    public void CheckName(string name, int longest)
    {
        if (Find(name, longest)?.Any(char.IsControl) == true) throw Wrong(name, "holds a line break");
    }

    public void Require(params string[] names)
    {
        foreach (var name in names) GetText(name);
    }

    /// <summary>A whole number that is not negative.</summary>
    public int GetNumber(string name) =>
        int.TryParse(GetText(name), NumberStyles.None, CultureInfo.InvariantCulture, out var number) ? number : throw Wrong(name, "is no number");

    public string GetPlayer(string name) => GetText(name) is var id && IsPlayer(id) ? id : throw Wrong(name, "is no player's id");

    public string GetPlayerOrNobody(string name) => GetText(name) == Nobody ? Nobody : GetPlayer(name);

    public DateOnly GetDay(string name) =>
        DateOnly.TryParseExact(GetText(name), "yyyyMMdd", CultureInfo.InvariantCulture, DateTimeStyles.None, out var day)
            ? day
            : throw Wrong(name, "is no day");

    /// <summary>A text that is JSON itself.</summary>
    public string GetJson(string name)
    {
        try
        {
            Parse(GetText(name));
            return GetText(name);
        }
        catch (JsonException)
        {
            throw Wrong(name, "is no JSON");
        }
    }

    private static Refusal Wrong(string name, string problem) => new(Refusal.BadRequest, $"{name} {problem}");

    private void Add(string name, string value)
    {
        if (!values.TryAdd(name, value)) throw new Refusal(Refusal.BadRequest, "a parameter is repeated");
    }
}
