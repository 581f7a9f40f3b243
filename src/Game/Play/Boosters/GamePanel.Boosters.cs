using System.Numerics;
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <remarks>What boosters and offers share on the play screen.</remarks>
public sealed partial class GamePanel
{
    [Bound("+SafeArea/+Flights")] private readonly Node flights = null!;

    [field: Bound("+SafeArea/Column/++Prop/+Ad_Multiple")] internal GamePropItem_Ads Ad_Multiple { get; } = null!;

    internal HeldBooster Held { get; } = new();

    /// <summary>The place of the board's cards.</summary>
    internal Node BoardFrame => gridCards;

    /// <summary>A light flies to what a film has earned; over when it arrives. It needs no other panel.</summary>
    internal async Task CreateEffect(Vector2 from, Vector2 to)
    {
        const float flySeconds = 0.6f, sparkSeconds = 2;
        var light = flights.Find("ad_multiple_effect")!.Copy(flights);
        (light.Position, light.Active) = (from, true);
        Flourish.AddTrail(light, 60);
        AudioHelper.PlaySoundByName("ad_fly_effect");
        Tween.Delay(flySeconds + sparkSeconds, light.Destroy).BindTo(light);
        light.MoveTo(to, flySeconds).OnComplete(() =>
        {
            light.Find("Glow")!.ScaleTo(0, 0.2f);
            Flourish.Sparkle(light);
        });
        await Wait.Seconds(flySeconds, Board.Cards);
    }
}
