namespace MainGame;

/// <summary>Which praise a word's points earn. The choices of a bracket change, so that it never praises twice alike.</summary>
public sealed class WordPraise(Random random)
{
    private const int FirstSound = 34;

    /// <summary>The most points of each bracket, and how many ways of praise it has.</summary>
    private static readonly (int Most, int Choices)[] Brackets = [(30, 0), (50, 5), (70, 4), (90, 3), (120, 2), (int.MaxValue, 2)];

    private readonly Dictionary<int, int> last = [];

    /// <summary>0 for a word that earns none, 1 to 5 for the others.</summary>
    public static int GetBracket(int points) => Array.FindIndex(Brackets, bracket => points <= bracket.Most);

    public static ComboEffect.ComboType GetComboType(int bracket) => (ComboEffect.ComboType)(bracket - 1);

    public static int GetSound(int bracket) => FirstSound + bracket - 1;

    /// <summary>The number of the praise to show, from 1 on.</summary>
    public int GetComboIndex(int points)
    {
        var bracket = GetBracket(points);
        if (bracket == 0) return 1;
        var choices = Brackets[bracket].Choices;
        last[bracket] = (last.GetValueOrDefault(bracket) + random.Next(1, choices)) % choices;
        return last[bracket] + 1;
    }
}
