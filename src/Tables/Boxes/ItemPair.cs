using System.Globalization;

namespace TableDataConfig;

/// <summary>An item id and a count in one text, as in "1001,300".</summary>
internal static class ItemPair
{
    public static int[] Parse(string text) =>
        Array.ConvertAll(text.Split(','), number => int.Parse(number, CultureInfo.InvariantCulture));
}
