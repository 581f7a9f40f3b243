namespace ZendaFramework;

/// <summary>
/// What <see cref="SerializeHelper.SerializeBinary"/> can write. A record reads itself, so that no file decides which objects
/// are made.
/// </summary>
public interface IBinaryRecord<out T>
{
    /// <summary>Throws for content that makes no sense.</summary>
    static abstract T Read(BinaryReader file);

    void Write(BinaryWriter file);
}
