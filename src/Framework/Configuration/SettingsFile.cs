using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace ZendaFramework;

/// <summary>
/// A file of settings. What it lacks is taken from the file that the program was built with, so a save outlives the loss of its key.
/// What cannot be read is refused in one sentence, which names the line but never a value: it may be a key.
/// </summary>
public sealed class SettingsFile
{
    private readonly JsonSerializer serializer = new()
    {
        NullValueHandling = NullValueHandling.Ignore,
        ObjectCreationHandling = ObjectCreationHandling.Replace,
    };

    private readonly string path;
    private readonly Action<string> refuse;
    private readonly JObject sections;

    public SettingsFile(string path, Action<string> refuse)
    {
        (this.path, this.refuse) = (path, refuse);
        sections = Read() ?? [];
        using var builtWith = Open(typeof(SettingsFile).Assembly.GetManifestResourceStream(Settings.FileName)!);
        Complete(sections, JObject.Load(builtWith));
    }

    /// <summary>A section as an object; the defaults of its class when no file has it or it was refused.</summary>
    public T Section<T>(string name) where T : class, new()
    {
        if (sections[name] is not { } section) return new T();
        using var reader = section.CreateReader();
        try
        {
            return serializer.Deserialize<T>(reader) ?? new T();
        }
        catch (Exception exception) when (exception is JsonException or ArgumentException or FormatException or OverflowException)
        {
            Refuse(((IJsonLineInfo)reader).LineNumber, $"\"{reader.Path}\" cannot have this value");
            return new T();
        }
    }

    private static JsonTextReader Open(Stream text) => new(new StreamReader(text)) { DateParseHandling = DateParseHandling.None };

    /// <remarks>The library's merge copies the values, which then no longer know their lines.</remarks>
    private static void Complete(JObject given, JObject defaults)
    {
        foreach (var (name, standard) in defaults)
        {
            var own = given.Property(name, StringComparison.OrdinalIgnoreCase);
            if (own is null or { Value.Type: JTokenType.Null }) given[own?.Name ?? name] = standard;
            else if (own.Value is JObject inner && standard is JObject innerDefaults) Complete(inner, innerDefaults);
        }
    }

    private JObject? Read()
    {
        if (!File.Exists(path)) return null;
        try
        {
            using var reader = Open(File.OpenRead(path));
            var read = JObject.Load(reader);
            // The reader objects to anything but comments behind the last brace.
            while (reader.Read()) continue;
            return read;
        }
        catch (JsonReaderException exception)
        {
            Refuse(exception.LineNumber, "the text is cut short or is no JSON");
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Refuse(1, "the file does not open");
        }
        return null;
    }

    private void Refuse(int line, string reason) => refuse($"The settings in {path} cannot be read at line {Math.Max(line, 1)}: {reason}.");
}
