namespace MainGame;

/// <summary>Tells from the machine's network address where it stands.</summary>
public interface IGeolocation
{
    /// <summary>There is somebody to ask.</summary>
    bool IsSetUp { get; }

    /// <summary>The answer as JSON text; null when none came within the seconds.</summary>
    Task<string?> Ask(int timeOut);
}
