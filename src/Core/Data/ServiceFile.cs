using Cardwise.Host;
using Newtonsoft.Json;

namespace MainGame;

/// <summary>The JSON files of the package that configure an outside service, each named without its ending.</summary>
public static class ServiceFile
{
    public static bool Exists(string name) => File.Exists(PathOf(name));

    /// <param name="refuse">Hears why there is null: the file, the line and the reason, but no value, which may be a key.</param>
    public static T? Read<T>(string name, Action<string> refuse) where T : class
    {
        try
        {
            if (JsonConvert.DeserializeObject<T>(File.ReadAllText(PathOf(name))) is { } content) return content;
            refuse($"{PathOf(name)} is empty.");
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            refuse($"{PathOf(name)} does not open: {exception.Message}");
        }
        catch (JsonReaderException exception)
        {
            Refuse(exception.LineNumber);
        }
        catch (JsonSerializationException exception)
        {
            Refuse(exception.LineNumber);
        }
        return null;

        void Refuse(int line) =>
            refuse($"{PathOf(name)} cannot be read at line {Math.Max(line, 1)}: it is cut short, no JSON or has a value of another kind.");
    }

    private static string PathOf(string name) => PackageFolder.Combine(name + ".json");
}
