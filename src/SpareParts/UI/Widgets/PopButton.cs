using Cardwise.Host;

namespace ZendaFramework;

/// <summary>Gives the button beside it a plain press: smaller at once, and back at once.</summary>
public sealed class PopButton : Component, IPressMotion
{
    public float ClickDownScale { get; set; } = 0.95f;

    public float NormalScale { get; set; } = 1;

    public void Press() => Node.Scale = new(ClickDownScale);

    public void Release() => Node.Scale = new(NormalScale);
}
