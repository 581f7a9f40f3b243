using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace ZendaFramework;

/// <summary>
/// Objects to compact JSON text and back. Failures are logged and give an empty text or the type's default.
/// </summary>
public static class JsonHelper
{
    private static readonly KnownTypeNames TypeNames = new();

    private static readonly JsonSerializerSettings Settings = new()
    {
        ContractResolver = new KnownSubtypesResolver(TypeNames),
        SerializationBinder = TypeNames,
    };

    private static readonly JsonSerializerSettings PlainTexts = new() { DateParseHandling = DateParseHandling.None };

    public static string ToJson(object? obj)
    {
        try
        {
            return JsonConvert.SerializeObject(obj, Settings);
        }
        catch (Exception exception)
        {
            Log.e("to json error:" + exception);
            return "";
        }
    }

    public static T? ToObject<T>(string json) => (T?)(ToObject(json, typeof(T)) ?? default(T));

    public static object? ToObject(string json, Type type) => Guard(() => JsonConvert.DeserializeObject(json, type, Settings));

    /// <summary>The text as a generic tree.</summary>
    public static JToken? ToObject(string json) => Guard(() => JsonConvert.DeserializeObject<JToken>(json, PlainTexts));

    /// <summary>
    /// The members of a JSON object: texts, longs, doubles, booleans, and trees for what is nested. A malformed text throws.
    /// </summary>
    public static Dictionary<string, object?> GetDictionary(string? json)
    {
        if (string.IsNullOrWhiteSpace(json)) return [];
        var oneLine = json.Replace("\r", "").Replace("\n", "");
        return JsonConvert.DeserializeObject<Dictionary<string, object?>>(oneLine, PlainTexts) ?? [];
    }

    private static T? Guard<T>(Func<T?> read) where T : class
    {
        try
        {
            return read();
        }
        catch (Exception exception)
        {
            Log.e("json to obj error :" + exception.Message);
            return null;
        }
    }
}
