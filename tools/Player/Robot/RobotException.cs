namespace MainGame.Playing;

/// <summary>The robot could not do what it was told. The message says what it saw, and where a picture of that lies.</summary>
public sealed class RobotException(string message) : Exception(message);
