using System.Text.Json;

namespace ZendaFramework;

/// <summary>The texts of one language: a list of rows with a key and a text.</summary>
public static class StringsFile
{
    /// <summary>Looking a name up in the enumeration itself takes as long as it has members.</summary>
    private static readonly Dictionary<string, LanguageDefine> Keys = Enum.GetValues<LanguageDefine>().ToDictionary(key => key.ToString());

    /// <summary>Rows with unknown keys are left out. A damaged file throws a <see cref="JsonException"/>.</summary>
    public static Dictionary<LanguageDefine, string> Read(byte[] json)
    {
        var texts = new Dictionary<LanguageDefine, string>();
        var reader = new Utf8JsonReader(json);
        string key = "", text = "";
        var isKey = false;
        while (reader.Read())
        {
            if (reader.TokenType == JsonTokenType.StartObject) key = text = "";
            else if (reader.TokenType == JsonTokenType.PropertyName) isKey = reader.ValueTextEquals("key"u8);
            else if (reader.TokenType == JsonTokenType.String && isKey) key = reader.GetString()!;
            else if (reader.TokenType == JsonTokenType.String) text = reader.GetString()!;
            else if (reader.TokenType == JsonTokenType.EndObject && Keys.TryGetValue(key, out var known)) texts.TryAdd(known, text);
        }
        return texts;
    }
}
