namespace ZendaFramework;

/// <summary>A record that can grow so large that a frame has no time to write it.</summary>
public interface ILargeRecord
{
    bool IsLarge { get; }

    /// <summary>A copy that can be written on another thread while the game goes on with the record. Good until the next one is made.</summary>
    IDataClass Copy();
}
