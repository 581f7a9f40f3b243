using System.Globalization;
using Cardwise.Host;

namespace ZendaFramework;

/// <summary>Where the picture of each tag, such as "[coin]", lies on the sheet of small pictures. It is read when it is first asked.</summary>
internal static class EmojiTable
{
    public const string SheetName = "emoji_sheet";

    private static Dictionary<string, Rect> EmojiIndex => field ??= Read();

    /// <param name="area">In shares of the sheet, from its lower left corner.</param>
    public static bool TryFind(string tag, out Rect area) => EmojiIndex.TryGetValue(tag, out area);

    /// <summary>The rows before a broken one hold.</summary>
    private static Dictionary<string, Rect> Read()
    {
        var rows = new Dictionary<string, Rect>();
        try
        {
            foreach (var line in File.ReadLines(PackageFolder.Combine("Emoji/emoji.txt")).Skip(1))
            {
                if (line.Split('\t') is not [_, var tag, _, var x, var y, var size, ..]) throw new FormatException($"too few fields in '{line}'");
                rows.Add(tag, new(Number(x), Number(y), Number(size), Number(size)));
            }
        }
        catch (Exception exception) when (exception is IOException or FormatException or ArgumentException)
        {
            HostLog.Error("the emoji table", exception);
        }
        return rows;
    }

    private static float Number(string text) => float.Parse(text, CultureInfo.InvariantCulture);
}
