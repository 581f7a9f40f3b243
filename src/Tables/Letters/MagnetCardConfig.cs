namespace TableDataConfig;

/// <param name="value">A vowel and a consonant.</param>
public sealed record MagnetCardConfigClass(string group, string[] value);

/// <summary>The letters that a shuffle may deal to a pair of magnet cards.</summary>
public sealed class MagnetCardConfig : ConfigTable<string, MagnetCardConfigClass>
{
    /// <summary>The two letters of any pair, for reading only.</summary>
    public string[] GetRandomMagetGroup(Random random) => Rows.ElementAt(random.Next(data.Count)).value;
}
