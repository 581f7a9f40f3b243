namespace WordLists;

/// <summary>What English words mean: by the hand-kept definitions, or else by WordNet.</summary>
internal sealed class EnglishDefinitions(WordNet wordNet, ILookup<string, string> own, ListFile rude)
{
    public string Fields(string word)
    {
        if (own.Contains(word)) return string.Join('\t', own[word]);
        var small = word.ToLowerInvariant();
        var senses = wordNet.Senses(small, HasOnlyRudeSenses(small)).Select(sense => $"{sense.Part}\t{sense.Text}");
        var bases = wordNet.Bases(small).Where(form => rude.Holds(word) || !HasOnlyRudeSenses(form)).Select(form => "=" + form.ToUpperInvariant());
        return string.Join('\t', senses.Concat(bases));
    }

    /// <summary>A word of the rude list that means nothing else says what it means.</summary>
    private bool HasOnlyRudeSenses(string word) => rude.Holds(word.ToUpperInvariant()) && !wordNet.Senses(word, withRude: false).Any();
}
