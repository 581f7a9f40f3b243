using System.Text.Json;

namespace ZendaFramework;

/// <summary>The texts of one language: a list of rows with a key and a text.</summary>
public static class StringsFile
{
    /// <summary>Rows with unknown keys are left out. A damaged file throws a <see cref="JsonException"/>.</summary>
    public static Dictionary<LanguageDefine, string> Read(byte[] json)
    {
        var texts = new Dictionary<LanguageDefine, string>();
        var reader = new Utf8JsonReader(json);
        var row = new Dictionary<string, string>();
        var member = "";
        while (reader.Read())
        {
            if (reader.TokenType == JsonTokenType.PropertyName) member = reader.GetString()!;
            else if (reader.TokenType == JsonTokenType.String) row[member] = reader.GetString()!;
            else if (reader.TokenType == JsonTokenType.EndObject && Enum.TryParse<LanguageDefine>(row.GetValueOrDefault("key"), out var key))
                texts.TryAdd(key, row.GetValueOrDefault("data", ""));
        }
        return texts;
    }
}
