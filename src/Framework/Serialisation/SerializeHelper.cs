using System.Text;
using System.Xml.Serialization;

namespace ZendaFramework;

/// <summary>Objects to files and back. What this part has does not throw: a failure is logged and gives false or the type's default.</summary>
public static partial class SerializeHelper
{
    private static readonly Lazy<SaveFileSettings> Keys = new(() => Settings.Section<SaveFileSettings>("saveFiles"));

    /// <summary>
    /// Writes the object as JSON, scrambled if wanted; true when the file stands. The copy before it is kept in the folder
    /// "previous" beside it.
    /// </summary>
    public static bool SerializeJson(string path, object? obj, bool encry)
    {
        if (string.IsNullOrEmpty(path) || obj == null)
        {
            Log.w($"SerializeJson needs a path and an object: '{path}'");
            return false;
        }

        try
        {
            var text = JsonHelper.ToJson(obj);
            if (text.Length == 0) return false;
            if (encry) text = EncryptUtil.AesStr(text, Keys.Value.keyText, Keys.Value.ivText);
            return IOHelper.WriteFile(path, text, PreviousCopy(path));
        }
        catch (Exception exception)
        {
            Log.e($"SerializeJson {path}: {exception}");
            return false;
        }
    }

    /// <summary>
    /// Reads what <see cref="SerializeJson"/> wrote; the default when there is no file. One that cannot be read is set aside
    /// under the ending ".bad", so that no later save destroys it, and the copy before it takes its place.
    /// </summary>
    public static M? DeserializeJson<M>(string path, bool encry)
    {
        if (string.IsNullOrEmpty(path))
        {
            Log.w("DeserializeJson needs a path");
            return default;
        }

        if (!File.Exists(path)) return File.Exists(PreviousCopy(path)) ? DeserializeJson<M>(PreviousCopy(path), encry) : default;
        if (DeserializeJsonByConnect<M>(ReadText(path), encry) is { } read) return read;
        return TakePreviousCopy(path) ? DeserializeJson<M>(path, encry) : default;
    }

    /// <summary>Reads a text in memory, such as a copy of a save that came over the network.</summary>
    public static M? DeserializeJsonByConnect<M>(string? context, bool encry)
    {
        if (string.IsNullOrEmpty(context)) return default;
        try
        {
            return JsonHelper.ToObject<M>(encry ? EncryptUtil.UnAesStr(context, Keys.Value.keyText, Keys.Value.ivText) : context);
        }
        catch (Exception exception)
        {
            Log.e("DeserializeJson: " + exception);
            return default;
        }
    }

    /// <summary>The same for a stream, which is read to its end and closed.</summary>
    public static M? DeserializeJson<M>(Stream? stream, bool encry)
    {
        if (stream == null) return default;
        using var reader = new StreamReader(stream, Encoding.UTF8);
        return DeserializeJsonByConnect<M>(reader.ReadToEnd(), encry);
    }

    /// <summary>The same for a file below the search folders or the package.</summary>
    public static M? DeserializeJsonRelativePath<M>(string path, bool encry) =>
        FileMgr.S.ReadSync(path) is { } bytes ? DeserializeJson<M>(new MemoryStream(bytes), encry) : default;

    public static bool SerializeXML(string path, object obj)
    {
        try
        {
            using var text = new StringWriter();
            new XmlSerializer(obj.GetType()).Serialize(text, obj);
            return IOHelper.WriteFile(path, text.ToString());
        }
        catch (InvalidOperationException exception)
        {
            Log.w($"SerializeXML {path}: {exception.Message}");
            return false;
        }
    }

    public static M? DeserializeXML<M>(string path)
    {
        try
        {
            using var file = File.OpenRead(path);
            return (M?)new XmlSerializer(typeof(M)).Deserialize(file);
        }
        catch (Exception exception)
        {
            Log.w($"DeserializeXML {path}: {exception.Message}");
            return default;
        }
    }

    private static string ReadText(string path)
    {
        try
        {
            return File.ReadAllText(path);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Log.e($"read {path}: {exception.Message}");
            return "";
        }
    }

    private static bool TakePreviousCopy(string path)
    {
        try
        {
            File.Move(path, $"{path}.{DateTime.UtcNow.Ticks}.bad");
            if (!File.Exists(PreviousCopy(path))) return false;
            File.Move(PreviousCopy(path), path);
            return true;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Log.e($"set aside {path}: {exception.Message}");
            return false;
        }
    }

    private static string PreviousCopy(string path) =>
        Path.Combine(Path.GetDirectoryName(path) ?? "", "previous", Path.GetFileName(path));
}
