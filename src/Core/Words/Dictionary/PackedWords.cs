using System.Runtime.CompilerServices;

namespace MainGame;

/// <summary>
/// Words of one length in the order in which they came, kept as one run of letters with a hash table over it. A language has
/// hundreds of thousands of words: this way they load in a moment and cost the collector nothing.
/// </summary>
internal sealed class PackedWords(int length)
{
    /// <summary>Numbers of words, each 1 higher so that 0 is free, at or behind the place that their hash gives. At most half are taken.</summary>
    private int[] slots = new int[32];

    private char[] letters = new char[16 * length];

    public int Count { get; private set; }

    public ReadOnlySpan<char> this[int number] => letters.AsSpan(number * length, length);

    /// <summary>Adds a word of the right length unless it is there.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public void Add(ReadOnlySpan<char> word)
    {
        var slot = FindSlot(word);
        if (slots[slot] != 0) return;
        word.CopyTo(letters.AsSpan(Count * length));
        slots[slot] = ++Count;
        if (Count * 2 == slots.Length) Grow();
    }

    public bool Contains(ReadOnlySpan<char> word) => slots[FindSlot(word)] != 0;

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private int FindSlot(ReadOnlySpan<char> word)
    {
        var slot = string.GetHashCode(word) & (slots.Length - 1);
        while (slots[slot] != 0 && !this[slots[slot] - 1].SequenceEqual(word)) slot = (slot + 1) & (slots.Length - 1);
        return slot;
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private void Grow()
    {
        slots = new int[slots.Length * 2];
        Array.Resize(ref letters, slots.Length / 2 * length);
        for (var number = 0; number < Count; number++) slots[FindSlot(this[number])] = number + 1;
    }
}
