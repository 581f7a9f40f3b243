namespace TableDataConfig;

public sealed record En_BClass(
    int id, string levelConfigName, int autoCreate, string[] words, int wordScoreValue, int bonusType, string bonusNum,
    int orangeAmount)
    : LevelRow(id, levelConfigName, autoCreate, words, wordScoreValue, bonusType, bonusNum, orangeAmount);

/// <summary>English levels, test group B: those of group A, but one board asks for golden cards, not silver ones.</summary>
public sealed class En_B() : LevelTable<En_BClass>(new LevelCycle(nameof(En_A), 7000, 321, 340))
{
    private const int UseGolden = 6;
    private const int UseSilver = 9;

    protected override IEnumerable<KeyValuePair<int, En_BClass>> ReadRows()
    {
        foreach (var (level, row) in base.ReadRows())
        {
            var isChanged = row is { levelConfigName: "lv2462", bonusType: UseSilver };
            yield return new(level, isChanged ? row with { bonusType = UseGolden } : row);
        }
    }
}
