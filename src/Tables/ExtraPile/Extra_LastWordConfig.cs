namespace TableDataConfig;

/// <param name="card_left">Read by nothing: the letters tell their number.</param>
/// <param name="card_type">The letters that are left, in alphabetical order.</param>
/// <param name="letter1">What the next extra card may carry.</param>
/// <param name="letter2">
/// What the card after it may carry: for each entry of letter1 a group of letters, with bars between groups and commas
/// between letters. Empty when one card is enough.
/// </param>
/// <param name="letter3">The same for a third card.</param>
public sealed record Extra_LastWordConfigClass(
    int id, int card_left, string[] card_type, string[] letter1, string letter2, string letter3);

/// <summary>The letters that help to finish a board with one or two letters left.</summary>
public sealed class Extra_LastWordConfig : ConfigTable<int, Extra_LastWordConfigClass>
{
    private readonly Dictionary<string, Extra_LastWordConfigClass> map = [];

    /// <summary>The row for the letters that are left, in alphabetical order with "_" between them; or null.</summary>
    public Extra_LastWordConfigClass? GetConfig(string key) => map.GetValueOrDefault(key);

    /// <summary>Draws the letters for the next one, two or three extra cards.</summary>
    public List<string> RandomLetters(Extra_LastWordConfigClass config, Random random)
    {
        var first = random.Next(config.letter1.Length);
        var letters = new List<string> { config.letter1[first] };
        foreach (var further in new[] { config.letter2, config.letter3 })
        {
            var groups = further.Split('|', StringSplitOptions.RemoveEmptyEntries);
            if (first >= groups.Length) break;
            var choices = groups[first].Split(',', StringSplitOptions.RemoveEmptyEntries);
            if (choices.Length == 0) break;
            letters.Add(choices[random.Next(choices.Length)]);
        }
        return letters;
    }

    public override void InitCustomer()
    {
        foreach (var row in Rows)
        {
            Array.Sort(row.card_type, StringComparer.Ordinal);
            map[string.Join('_', row.card_type)] = row;
        }
    }
}
