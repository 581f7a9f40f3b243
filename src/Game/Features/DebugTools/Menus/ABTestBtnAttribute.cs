namespace MainGame;

/// <summary>Gives an entry of a developer menu its button.</summary>
/// <param name="btnName">Without one the button shows the method's name.</param>
[AttributeUsage(AttributeTargets.Method, AllowMultiple = true)]
public sealed class ABTestBtnAttribute(string? btnName = null, BtnColor color = BtnColor.White) : Attribute
{
    public ABTestBtnAttribute(BtnColor color) : this(null, color)
    {
    }

    public string? btnName { get; } = btnName;

    public BtnColor color { get; } = color;
}
