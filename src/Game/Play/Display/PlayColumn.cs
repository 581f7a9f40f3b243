using Cardwise.Host;

namespace MainGame;

/// <summary>
/// Stacks the rows of the play screen from the bottom up and scales them with the window. A board is as wide as the
/// reference canvas, so a taller window gives it more room around, but makes it no larger.
/// </summary>
public sealed class PlayColumn : MyBehaviour
{
    private const float ReservedHeight = 356;
    private const float LeastSpacing = 1.5f;
    private const float MostSpacing = 50;

    /// <summary>The size of a board unit on the present canvas.</summary>
    public float Scale => GameHelper.size * GameHelper.targetSize;

    /// <summary>The row below the column, which has to be as wide as the others.</summary>
    public Node boosters { get; set; } = null!;

    /// <summary>Raised after the rows have moved.</summary>
    public event Action? Changed;

    public void AutoGrid()
    {
        var canvas = Engine.Current.Root.Size / CanvasScaler.Reference;
        GameItemSort[] rows = [.. Node.Children.Select(child => child.Get<GameItemSort>()).OfType<GameItemSort>().OrderBy(row => row.index)];
        var room = Node.Parent!.Height - ReservedHeight;
        // The bars above and below do not shrink with a low window, so the rows have to shrink more than it does.
        var left = room - LeastSpacing * (rows.Length - 1);
        var wanted = rows.Sum(row => (row.Node.Height + row.extraHeight) * (row.isCanvasSized ? 1 : GameHelper.size));
        GameHelper.targetSize = Math.Min(Math.Min(canvas.X, canvas.Y), left / wanted);
        foreach (var row in rows) row.Node.Scale = new(row.isCanvasSized ? GameHelper.targetSize : Scale);
        boosters.Scale = new(GameHelper.targetSize);

        var free = room - rows.Sum(HeightOf);
        var spacing = Math.Clamp(free / (rows.Length - 1), LeastSpacing, MostSpacing);
        var rest = Math.Max(0, free - spacing * (rows.Length - 1));
        var y = Node.Rect.Min.Y;
        foreach (var row in rows)
        {
            var height = HeightOf(row) + (row.takesRoom ? rest : 0);
            row.Node.LocalPosition = new(0, y + height / 2 + row.GetExtraSpace());
            y += height + spacing;
        }
        Changed?.Invoke();
    }

    protected override void OnEnable()
    {
        Engine.Current.Resized += AutoGrid;
        AutoGrid();
    }

    protected override void OnDisable() => Engine.Current.Resized -= AutoGrid;

    private static float HeightOf(GameItemSort row) => row.Node.Height * row.Node.Scale.X + row.GetExtraHeight();
}
