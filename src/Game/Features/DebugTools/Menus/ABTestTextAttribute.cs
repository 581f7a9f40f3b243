namespace MainGame;

/// <summary>Lets a developer menu show a value of <see cref="GameData"/> below its own text.</summary>
/// <param name="text">The caption; without one the value's name serves.</param>
[AttributeUsage(AttributeTargets.Method, AllowMultiple = true)]
public sealed class ABTestTextAttribute(string variableName, string? text = null) : Attribute
{
    public string variableName { get; } = variableName;

    public string text { get; } = text ?? variableName;
}
