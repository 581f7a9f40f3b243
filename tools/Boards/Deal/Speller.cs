namespace Cardwise.Boards;

/// <summary>Gives the letters of a word to the cards of its step.</summary>
internal static class Speller
{
    /// <param name="seen">For each card of the board the step before which it lies open.</param>
    public static Play Spell(Word word, int[] cards, Need need, int[] seen, Random random)
    {
        var taps = new Tap?[word.Length];
        // A stacked card gives its copies before it goes itself.
        foreach (var (letter, card) in need.Own)
            taps[LastFree(letter)] = new Tap(card, false);
        foreach (var (letter, source) in need.Copies)
            taps[LastFree(letter)] = new Tap(source, true);
        var others = cards.Except(need.Own.Select(o => o.Card)).ToArray();
        random.Shuffle(others);
        var left = others.ToList();
        foreach (var place in Enumerable.Range(0, word.Length).Where(i => taps[i] == null && word.RareCards.Contains(word.Cards[i])))
        {
            taps[place] = new Tap(left.MinBy(card => seen[card]), false);
            left.Remove(taps[place]!.Value.Card);
        }

        var next = 0;
        return new Play(word, [.. taps.Select(t => t ?? new Tap(left[next++], false))]);

        int LastFree(string letter) => Enumerable.Range(0, word.Length).Last(i => taps[i] == null && word.Cards[i] == letter);
    }
}
