using System.Globalization;
using System.Runtime.CompilerServices;
using Newtonsoft.Json;

namespace MainGame;

/// <summary>
/// Writes the results of a language. Thousands of them go into every save and hardly one has changed since the last, so each
/// keeps its text: that is what makes a long save ready before the next one.
/// </summary>
internal sealed class ResultTexts : JsonConverter<Dictionary<int, LevelData>>
{
    private static readonly ConditionalWeakTable<LevelData, Kept> Texts = [];

    public override bool CanRead => false;

    public override void WriteJson(JsonWriter writer, Dictionary<int, LevelData>? value, JsonSerializer serializer)
    {
        writer.WriteStartObject();
        foreach (var (level, result) in value!)
        {
            writer.WritePropertyName(level.ToString(CultureInfo.InvariantCulture), escape: false);
            writer.WriteRawValue(GetText(result, serializer));
        }
        writer.WriteEndObject();
    }

    public override Dictionary<int, LevelData> ReadJson(
        JsonReader reader, Type objectType, Dictionary<int, LevelData>? existingValue, bool hasExistingValue, JsonSerializer serializer) =>
        throw new NotSupportedException();

    private static string GetText(LevelData result, JsonSerializer serializer)
    {
        if (Texts.TryGetValue(result, out var kept) && kept.Result == result) return kept.Text;
        using var text = new StringWriter(CultureInfo.InvariantCulture);
        serializer.Serialize(text, result);
        Texts.AddOrUpdate(result, new(result with { }, text.ToString()));
        return text.ToString();
    }

    private sealed record Kept(LevelData Result, string Text);
}
