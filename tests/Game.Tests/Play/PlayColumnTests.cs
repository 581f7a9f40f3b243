/*
 * Checks how the play screen's column shares out its height when one row asks for more, by
 * comparing the rows' positions before and after AutoGrid.
 */
using Xunit;

namespace MainGame.Tests;

public sealed class PlayColumnTests : LateLevelTest
{
    [Fact]
    public void A_row_that_gets_more_room_pushes_none_out_of_the_column()
    {
        Open("PLANET", Late);
        var rows = Screen.Node.AllBelow<GameItemSort>().OrderBy(row => row.index).ToArray();
        var column = rows[0].Node.Parent!.Get<PlayColumn>()!;
        var before = Places();
        rows[1].extraSpace = 10;
        column.AutoGrid();
        // Extra space moves its own row only, by 10 times the column's scale.
        Assert.Equal([0, 10 * column.Scale, 0, 0, 0], Moves());
        (rows[1].extraSpace, rows[2].extraHeight) = (0, 20);
        column.AutoGrid();
        var moves = Moves();
        // Extra height is taken from between the rows: the first and last stay, while the
        // neighbours of the taller row move apart.
        Assert.Equal((0, 0), (moves[0], moves[^1]));
        Assert.True(moves[1] < 0 && moves[3] > 0);

        float[] Places() => [.. rows.Select(row => row.Node.LocalPosition.Y)];
        float[] Moves() => [.. Places().Zip(before, (now, then) => MathF.Round(now - then, 2))];
    }
}
