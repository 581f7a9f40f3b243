namespace Cardwise.Art;

/// <summary>All short sounds. They keep to the five notes C D E G A, so that any of them fit together and to the music.</summary>
public static class Effects
{
    public static Effect[] All { get; } = [.. CardEffects.All, .. ScreenEffects.All, .. PrizeEffects.All, .. RaceEffects.All];
}
