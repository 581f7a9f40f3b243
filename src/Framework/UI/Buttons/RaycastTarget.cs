using Cardwise.Host;

namespace ZendaFramework;

/// <summary>Shows nothing and catches taps in its whole rectangle.</summary>
public class RaycastTarget : Graphic
{
    protected override void Draw(Painter painter)
    {
    }
}
