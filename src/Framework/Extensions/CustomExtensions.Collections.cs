using System.Diagnostics.CodeAnalysis;
using System.Runtime.InteropServices;
using System.Text;
using Cardwise.Host;

namespace ZendaFramework;

public static partial class CustomExtensions
{
    /// <summary>Independent of <see cref="RandomHelper"/>, whose sequence can be repeated.</summary>
    private static Random ShuffleSource => Engine.IsRunning ? Engine.Current.Random : System.Random.Shared;

    /// <summary>Shuffles the list in place and returns it.</summary>
    [return: NotNullIfNotNull(nameof(array))]
    public static List<T>? Shuffle<T>(this List<T>? array)
    {
        if (array != null) ShuffleSource.Shuffle(CollectionsMarshal.AsSpan(array));
        return array;
    }

    /// <inheritdoc cref="Shuffle{T}"/>
    [return: NotNullIfNotNull(nameof(list))]
    public static List<T>? SortRandom<T>(this List<T>? list) => list.Shuffle();

    /// <summary>Shuffles the array in place and returns it.</summary>
    [return: NotNullIfNotNull(nameof(array))]
    public static T[]? SortRandom<T>(this T[]? array)
    {
        if (array != null) ShuffleSource.Shuffle(array);
        return array;
    }

    /// <summary>Some elements in random order, each at most once.</summary>
    [return: NotNullIfNotNull(nameof(list))]
    public static List<T>? GetRandomChilds<T>(this List<T>? list, int count) =>
        list == null ? null : new List<T>(list).Shuffle().GetRange(0, count);

    /// <inheritdoc cref="GetRandomChilds{T}(List{T},int)"/>
    [return: NotNullIfNotNull(nameof(array))]
    public static T[]? GetRandomChilds<T>(this T[]? array, int count) =>
        array == null ? null : ((T[])array.Clone()).SortRandom()[..count];

    public static void Swap<T>(this IList<T>? list, int index1, int index2)
    {
        if (list != null) (list[index1], list[index2]) = (list[index2], list[index1]);
    }

    [return: NotNullIfNotNull(nameof(data))]
    public static T[]? SubArray<T>(this T[]? data, int index, int length) => data?[index..(index + length)];

    /// <summary>Consecutive runs of the list; the last one holds what is left.</summary>
    [return: NotNullIfNotNull(nameof(originalList))]
    public static List<List<T>>? SliceList<T>(this List<T>? originalList, int sliceSize) =>
        originalList?.Chunk(sliceSize).Select(slice => slice.ToList()).ToList();

    /// <summary>The value of a key, or the type's default.</summary>
    public static TValue? TryGetValue<TKey, TValue>(this Dictionary<TKey, TValue> dict, TKey key) where TKey : notnull =>
        dict.GetValueOrDefault(key);

    public static TValue? GetValue<TKey, TValue>(this Dictionary<TKey, TValue> dict, TKey key) where TKey : notnull =>
        dict.GetValueOrDefault(key);

    /// <summary>The last key that holds the value, or the type's default.</summary>
    public static TKey? GetKey<TKey, TValue>(this Dictionary<TKey, TValue> dict, TValue value) where TKey : notnull =>
        dict.LastOrDefault(entry => entry.Value != null && entry.Value.Equals(value)).Key;

    /// <summary>Stores the value and says whether it replaced one.</summary>
    public static bool AddAndCover<TKey, TValue>(this Dictionary<TKey, TValue> dict, TKey key, TValue value) where TKey : notnull
    {
        var known = dict.ContainsKey(key);
        dict[key] = value;
        return known;
    }

    /// <summary>A new dictionary that enumerates its entries in the order of their keys.</summary>
    public static Dictionary<T, F> SortDictionary<T, F>(this Dictionary<T, F> dic, bool down = false) where T : notnull =>
        (down ? dic.OrderByDescending(entry => entry.Key) : dic.OrderBy(entry => entry.Key)).ToDictionary();

    /// <summary>The elements on one line, for the log.</summary>
    public static string ToStr<T>(this IReadOnlyList<T>? list, string end = ",")
    {
        if (list == null) return "List ToString: null";
        var text = new StringBuilder("List ToString:");
        foreach (var item in list) text.Append(item).Append(end);
        return text.ToString();
    }

    /// <summary>The entries on one line, for the log.</summary>
    public static string ToStr<T, F>(this Dictionary<T, F> dic) where T : notnull =>
        string.Concat(dic.Select(entry => $"{entry.Key}:{entry.Value},"));
}
