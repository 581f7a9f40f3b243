using System.Numerics;
using Cardwise.Host;

namespace ZendaFramework;

/// <summary>Keeps the scroll view beside it from being pulled beyond its ends.</summary>
public sealed class ScrollRectProtect : Component
{
    protected override void OnFrame()
    {
        if (Get<ScrollView>() is not { } scroll) return;
        var inside = Vector2.Clamp(scroll.NormalisedPosition, Vector2.Zero, Vector2.One);
        if (inside != scroll.NormalisedPosition) scroll.NormalisedPosition = inside;
    }
}
