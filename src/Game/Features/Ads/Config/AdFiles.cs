using ZendaFramework;

namespace MainGame;

/// <summary>The files of the package that configure ads.</summary>
internal static class AdFiles
{
    public const string Units = "GameConfig/ad_configs";
    public const string Floors = "GameConfig/vesk2_ad_units_android";

    /// <summary>Only a member's exact name counts, not its number.</summary>
    public static bool TryReadName<T>(string? name, out T member) where T : struct, Enum
    {
        if (Enum.TryParse(name, out member) && Enum.GetName(member) == name) return true;
        Log.e($"ad config row skipped: '{name}' is no {typeof(T).Name}");
        return false;
    }
}
