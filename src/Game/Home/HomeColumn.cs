using Cardwise.Host;

namespace MainGame;

/// <summary>The offers beside the land. When there are many, all of them get smaller.</summary>
public sealed class HomeColumn : MyBehaviour
{
    public const float EntryWidth = 182;
    public const float EntryHeight = 190;

    private const int MostAtFullSize = 5;

    private List<HomeEntry> Entries => Node.AllBelow<HomeEntry>(includeInactive: true);

    /// <summary>The size of each of so many entries in a column of that height.</summary>
    public static float GetShare(int count, float height) =>
        count <= MostAtFullSize ? 1 : MathF.Min(1, MathF.Round(height / (count * EntryWidth), 2));

    private int CountShown() => Entries.Count(entry => entry.IsShown);

    public void Arrange()
    {
        var share = GetShare(CountShown(), Node.Height / Node.Scale.Y);
        foreach (var entry in Entries) entry.SetSize(share);
    }
}
