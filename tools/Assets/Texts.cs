using System.Text.RegularExpressions;
using Cardwise.Host;
using Newtonsoft.Json;
using ZendaFramework;

namespace Cardwise.Assets;

/// <summary>The interface texts in the source tree: a key in <see cref="LanguageDefine"/>, and a row in the file of each language.</summary>
internal static partial class Texts
{
    private const string English = nameof(AllLanguage.English);

    /// <summary>Adds a text, or changes some languages of one that is there.</summary>
    /// <param name="given">Each a language and its text, as in "German=Karte".</param>
    /// <returns>A sentence for the user. A <see cref="FormatException"/> holds one too, and nothing is changed then.</returns>
    public static string Set(string key, string[] given)
    {
        var files = Directory.GetDirectories(PackageFolder.Combine("Localization"))
            .ToDictionary(folder => Path.GetFileName(folder), folder => Path.Combine(folder, "strings.json"));
        var texts = new Dictionary<string, string>();
        foreach (var text in given.Select(text => text.Split('=', 2)))
        {
            if (text.Length < 2 || !files.ContainsKey(text[0])) throw new FormatException($"'{text[0]}' is none of: {string.Join(", ", files.Keys.Order())}.");
            texts[text[0]] = text[1].Replace("\\n", "\n");
        }

        var old = Read(files[English]).Find(row => row.key == key);
        var isNew = old == null;
        if (isNew && !Name().IsMatch(key)) throw new FormatException($"'{key}' is no name for a key.");
        if (isNew && !texts.ContainsKey(English)) throw new FormatException($"There is no text '{key}' yet, so it needs {English}=...");
        if (isNew) AddKey(key);
        foreach (var (language, path) in files)
            if (isNew || texts.ContainsKey(language)) Write(path, key, texts.GetValueOrDefault(language) ?? texts[English]);

        var missing = files.Keys.Except(texts.Keys).Order().ToList();
        var isReworded = !isNew && texts.TryGetValue(English, out var english) && english != old!.data;
        if (missing.Count == 0 || !(isNew || isReworded)) return $"{key} is written.";
        return $"{key} is {(isNew ? "English for now" : "written, but still translates the old English")} in {string.Join(", ", missing)}.";
    }

    private static void AddKey(string key)
    {
        var path = Path.Combine(PackageFolder.Path, "../src/Framework/Localisation/LanguageDefine.cs");
        var code = File.ReadAllText(path);
        File.WriteAllText(path, code.Insert(code.LastIndexOf('}'), $"    {key},\n"));
    }

    private static List<LocalizationString> Read(string path) => JsonConvert.DeserializeObject<List<LocalizationString>>(File.ReadAllText(path))!;

    private static void Write(string path, string key, string text)
    {
        var rows = Read(path);
        var row = rows.Find(row => row.key == key);
        if (row == null) rows.Add(row = new() { key = key });
        row.data = text;
        var lines = rows.Select(row => $$"""{"key": {{JsonConvert.ToString(row.key)}}, "data": {{JsonConvert.ToString(row.data)}}}""");
        File.WriteAllText(path, $"[\n{string.Join(",\n", lines)}\n]\n");
    }

    [GeneratedRegex("^[A-Za-z][A-Za-z0-9_]*$")]
    private static partial Regex Name();
}
