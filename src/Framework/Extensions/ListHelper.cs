using System.Diagnostics.CodeAnalysis;
using System.Runtime.CompilerServices;

namespace ZendaFramework;

/// <summary>Safe readers and random picks over arrays and lists.</summary>
public static class ListHelper
{
    /// <summary>
    /// The argument at a position when it is there and of exactly that type; no conversion is made, so an int read as a
    /// float gives the default.
    /// </summary>
    [return: NotNullIfNotNull(nameof(defaultValue))]
    public static T? TryGet<T>(object?[]? array, int index, T? defaultValue = default) =>
        array != null && (uint)index < (uint)array.Length && array[index] is T value ? value : defaultValue;

    public static int TryGet(int[]? array, int index) =>
        array != null && (uint)index < (uint)array.Length ? array[index] : 0;

    public static T? TryGet<T>(List<T>? array, int index) =>
        array != null && (uint)index < (uint)array.Count ? array[index] : default;

    public static T? Random<T>(List<T>? list) => list is { Count: > 0 } ? list[RandomHelper.Range(0, list.Count)] : default;

    /// <summary>A random element that differs from the excluded one.</summary>
    public static T? RandomExclude<T>(List<T>? list, T exclude) =>
        Random(list?.FindAll(item => !EqualityComparer<T>.Default.Equals(item, exclude)));

    /// <summary>One of the amounts, each as likely as its weight says.</summary>
    public static int RandomByWeights(int[] amounts, int[] weights)
    {
        ArgumentNullException.ThrowIfNull(amounts);
        ArgumentNullException.ThrowIfNull(weights);
        if (amounts.Length != weights.Length) throw new ArgumentException("Amounts and weights must have the same length.");
        if (weights.Any(weight => weight < 0)) throw new ArgumentException("Weights must not be negative.");
        var total = weights.Sum();
        if (total == 0) throw new InvalidOperationException("The total weight must not be 0.");

        var draw = RandomHelper.Range(1, total + 1);
        var index = 0;
        while ((draw -= weights[index]) > 0) index++;
        return amounts[index];
    }

    /// <summary>A new list whose elements share nothing with the old ones.</summary>
    [return: NotNullIfNotNull(nameof(list))]
    public static List<T>? DeepClone<T>(List<T>? list)
    {
        if (list == null) return null;
        var isPlain = typeof(T) == typeof(string) || !RuntimeHelpers.IsReferenceOrContainsReferences<T>();
        return isPlain ? [.. list] : JsonHelper.ToObject<List<T>>(JsonHelper.ToJson(list))!;
    }

    /// <summary>Puts the item at a position in place of what is there; a list that is too short is filled with defaults.</summary>
    public static void InsertItem<T>(List<T> list, int index, T item)
    {
        if (index < 0) throw new ArgumentOutOfRangeException(nameof(index), "Index cannot be negative.");
        while (list.Count <= index) list.Add(default!);
        list[index] = item;
    }

    /// <summary>Every ordering of the elements, each joined to one text.</summary>
    public static List<string> GetPermutations(List<string> list)
    {
        var orderings = new List<string>();
        Permute(0);
        return orderings;

        void Permute(int start)
        {
            if (start == list.Count - 1) orderings.Add(string.Concat(list));
            for (var i = start; i < list.Count && start < list.Count - 1; i++)
            {
                (list[start], list[i]) = (list[i], list[start]);
                Permute(start + 1);
                (list[start], list[i]) = (list[i], list[start]);
            }
        }
    }
}
