using TableDataConfig;

namespace MainGame;

/// <summary>Reads a journal's row by the size of a photo.</summary>
internal static class JournalRows
{
    public static int GetCount(this JournalConfigClass row) => row.BigPhoto + row.MiddlePhoto + row.SmallPhoto;

    public static int GetCount(this JournalConfigClass row, PhotoType type) => type switch
    {
        PhotoType.Big => row.BigPhoto,
        PhotoType.Middle => row.MiddlePhoto,
        PhotoType.Small => row.SmallPhoto,
        _ => 0,
    };

    /// <summary>In cameras. Nothing is free: what the table does not know costs one.</summary>
    public static int GetPrice(this JournalConfigClass? row, PhotoType type) => type switch
    {
        PhotoType.Big => row?.BigCamera,
        PhotoType.Middle => row?.MiddleCamera,
        PhotoType.Small => row?.SmallCamera,
        _ => null,
    } ?? 1;

    /// <summary>What every report about a photo says.</summary>
    public static Dictionary<string, object?> Describe(this JournalConfigClass row, PhotoSlot slot) =>
        new() { ["landscape"] = row.name, ["photo_type"] = JournalSystem.PhotoTypeToInt(slot.Type), ["photo_number"] = slot.Index };
}
