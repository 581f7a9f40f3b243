namespace MainGame;

/// <summary>The envelope of every reply of the game's server. The names are those of its text.</summary>
public sealed class Respond<T>
{
    /// <summary>200 for success.</summary>
    public int code;

    public string? st;

    public string? message;

    public T? result;
}
