namespace MainGame;

/// <summary>Marks a method that a development tool may offer as a button.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class EditorButtonAttribute(string? buttonName = null) : Attribute
{
    public string? ButtonName { get; set; } = buttonName;
}
