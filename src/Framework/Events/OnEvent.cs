namespace ZendaFramework;

/// <summary>A listener of the event bus. It gets the very array that the sender passed.</summary>
public delegate void OnEvent(int key, object?[] param);
