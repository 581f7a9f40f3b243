using Newtonsoft.Json;

namespace ZendaFramework;

/// <summary>The texts of one language: a list of rows with a key and a text.</summary>
public static class StringsFile
{
    /// <summary>Looking a name up in the enumeration itself takes as long as it has members.</summary>
    private static readonly Dictionary<string, LanguageDefine> Keys = Enum.GetValues<LanguageDefine>().ToDictionary(key => key.ToString());

    /// <summary>The logo waits for its words, and the library is slow with the first rows that it binds: this has them behind it.</summary>
    public static void Prepare() => Task.Run(() => Read("""[{"key":"","data":""}]"""u8.ToArray()));

    /// <summary>Rows with unknown keys are left out. A damaged file throws a <see cref="JsonException"/>.</summary>
    public static Dictionary<LanguageDefine, string> Read(byte[] json)
    {
        var texts = new Dictionary<LanguageDefine, string>();
        using var reader = new JsonTextReader(new StreamReader(new MemoryStream(json)));
        foreach (var row in new JsonSerializer().Deserialize<LocalizationString?[]>(reader) ?? [])
            if (row?.key != null && Keys.TryGetValue(row.key, out var known)) texts.TryAdd(known, row.data ?? "");
        return texts;
    }
}
