namespace MainGame.Playing;

/// <summary>The player could not do what he was asked to, or the game has logged an error.</summary>
public sealed class PlayException(string message) : Exception(message);
