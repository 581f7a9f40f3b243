namespace ZendaFramework;

/// <summary>Binary files: the name of the record's class, then the record.</summary>
public static partial class SerializeHelper
{
    /// <summary>True when the file stands.</summary>
    public static bool SerializeBinary<T>(string path, T obj) where T : IBinaryRecord<T>
    {
        var bytes = new MemoryStream();
        using var file = new BinaryWriter(bytes);
        file.Write(typeof(T).FullName!);
        obj.Write(file);
        return IOHelper.WriteFile(path, bytes.ToArray());
    }

    /// <summary>Reads the stream and closes it. Null when it is damaged or holds another class.</summary>
    public static T? DeserializeBinary<T>(Stream stream) where T : class, IBinaryRecord<T>
    {
        using var file = new BinaryReader(stream);
        try
        {
            return file.ReadString() == typeof(T).FullName ? T.Read(file) : throw new InvalidDataException("it holds something else");
        }
        catch (Exception exception) when (exception is InvalidDataException or IOException or FormatException or ArgumentException)
        {
            Log.w($"DeserializeBinary {typeof(T).Name}: {exception.Message}");
            return null;
        }
    }

    public static T? DeserializeBinary<T>(string path) where T : class, IBinaryRecord<T>
    {
        try
        {
            return DeserializeBinary<T>(File.OpenRead(path));
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException or ArgumentException)
        {
            Log.w($"DeserializeBinary {path}: {exception.Message}");
            return null;
        }
    }
}
