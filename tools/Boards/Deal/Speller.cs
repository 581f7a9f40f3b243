namespace Cardwise.Boards;

/// <summary>Gives the letters of a word to the cards of its step.</summary>
internal static class Speller
{
    public static Play Spell(Word word, int[] cards, Need need, Random random)
    {
        var taps = new Tap?[word.Length];
        // A stacked card gives its copies before it goes itself.
        foreach (var (letter, card) in need.Own)
            taps[LastFree(letter)] = new Tap(card, false);
        foreach (var (letter, source) in need.Copies)
            taps[LastFree(letter)] = new Tap(source, true);
        var others = cards.Except(need.Own.Select(o => o.Card)).ToArray();
        random.Shuffle(others);
        var next = 0;
        return new Play(word, [.. taps.Select(t => t ?? new Tap(others[next++], false))]);

        int LastFree(string letter) => Enumerable.Range(0, word.Length).Last(i => taps[i] == null && word.Cards[i] == letter);
    }
}
