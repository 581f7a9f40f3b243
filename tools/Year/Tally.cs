namespace MainGame.Playing;

/// <summary>Counts things by name, for the report.</summary>
public sealed class Tally
{
    private readonly SortedDictionary<string, long> counts = new(StringComparer.Ordinal);

    public long Total => counts.Values.Sum();

    public long this[string name] => counts.GetValueOrDefault(name);

    public void Add(string name, long count = 1) => counts[name] = this[name] + count;

    public override string ToString() => counts.Count == 0 ? "nothing" : string.Join(", ", counts.Select(count => $"{count.Key} {count.Value}"));
}
