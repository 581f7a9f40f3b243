/*
 * Plays the letter grid as a user would: drag over a word, release, report it as found, then wait
 * for the tiles to fall. The constructor builds a tile prefab by hand and stores what
 * OnWordSelected delivers in picked, from which Take passes the positions on to NotifyWordFound.
 * Read turns drawn boards into data, and AssertShown compares data, cells and tiles with such a
 * drawing. Shuffles, tips and BoardCreator are tested on the same grid.
 */
using Cardwise.Look;
using Model.Tessel;
using TesselUtility;
using UI.Tessel;

namespace Cardwise.Prototypes.Tests;

/// <summary>Boards are written from the top row down, with a dot for an empty cell.</summary>
public sealed class WordGridTests : PrototypeTest
{
    private readonly GridHandler grid;
    /// <summary>
    /// Keeps the last selection. It stays empty until the event fires, which the tip test uses to
    /// show that a drag was ignored.
    /// </summary>
    private (string Word, List<int[]> Positions, bool IsHorizontal, bool IsForward) picked = ("", [], false, false);

    public WordGridTests()
    {
        var tile = new Node("Tile").Add(new GridLetterTile { moveAnimDuration = 0.2f, pulseAmount = 1, pulseForce = 1.1f, pulseAnimDuration = 0.1f });
        (tile.bkgImage, tile.LetterText) = (tile.Node.Add<Image>(), new Node("Letter", tile.Node).Add<Text>());
        grid = AddNode(900, 900).Add(new GridHandler { letterTilePrefab = tile });
        grid.Initialize();
        grid.OnWordSelected += (word, positions, isHorizontal, isForward) => picked = (word, positions, isHorizontal, isForward);
    }

    /// <summary>
    /// The longer direction of the drag wins: 3 rows against 2 columns gives the upward run IEAX,
    /// and a tie such as 2 and 2 counts as horizontal. Forward means up or to the right. The last
    /// case starts at D and stops at once, as the cell to its left is empty.
    /// </summary>
    [Theory]
    [InlineData(1, 1, 1, 1, "F", true, true)]
    [InlineData(0, 0, 3, 2, "IEAX", false, true)]
    [InlineData(0, 0, 2, 2, "IJK", true, true)]
    [InlineData(2, 1, 0, 1, "BFJ", false, false)]
    [InlineData(2, 3, 2, 0, "D", true, false)]
    public void A_drag_picks_a_straight_run_up_to_the_first_gap(int row, int col, int toRow, int toCol, string word, bool isHorizontal, bool isForward)
    {
        grid.Setup(Read("X.../AB.D/EFGH/IJKL"));
        Host.DragOver(grid, row, col, toRow, toCol);
        Host.Release();
        Assert.Equal((word, isHorizontal, isForward), (picked.Word, picked.IsHorizontal, picked.IsForward));
        AssertShown("X.../AB.D/EFGH/IJKL");
    }

    /// <summary>
    /// In the last case X drops into the place of C, columns 2 and 3 are empty, and the column with
    /// Y and Q moves two to the left. In the third case the left column moves right instead.
    /// </summary>
    [Theory]
    [InlineData("XY./CAT/PQR", "TAC", ".../XY./PQR")]
    [InlineData("X./T./A./CQ", "CAT", "../../../XQ")]
    [InlineData("XT.../PAR../QCSU.", "CAT", ".X.../.PR../.QSU.")]
    [InlineData("..T../..AR./.QCSU", "CAT", "...../..R../.QSU.")]
    [InlineData(".X..Y/PCATQ", "CAT", "..Y../PXQ..")]
    public void A_found_word_goes_and_what_is_left_drops_and_closes_up(string before, string word, string after)
    {
        grid.Setup(Read(before));
        Take(word);
        AssertShown(after);
    }

    [Fact]
    public void Every_made_grid_can_be_played_to_its_end_in_the_reverse_order_of_its_words()
    {
        List<string> words = ["ABCDEF", "GHIJ", "KLM", "NOPQR", "STU", "VWXY"];
        // Remainders by 4 and 5 pair up in 20 ways, so 40 seeds meet every pair of sizes twice.
        // The words have 25 different letters, more than 3 * 3 cells, so the sizes cannot be a
        // hard limit.
        for (var seed = 0; seed < 40; seed++)
        {
            grid.Setup(BoardCreator.Create(false, words, 3 + seed % 4, 3 + seed % 5, seed)!);
            for (var i = words.Count - 1; i >= 0; i--) Take(words[i]);
            Assert.Empty(grid.gridContainer.Children);
        }
        Assert.Empty(Complaints);
    }

    /// <summary>
    /// The text is rows, columns, then letters: one A asked for at 3 by 3 comes back as 1,1,A. The
    /// word of 1003 letters yields no board at all.
    /// </summary>
    [Theory]
    [InlineData(0, "0,0")]
    [InlineData(1, "1,1,A")]
    [InlineData(1003, null)]
    public void A_grid_is_trimmed_to_its_letters_and_none_comes_for_a_word_that_never_fits(int length, string? board) =>
        Assert.Equal(board, BoardCreator.Create(false, length == 0 ? [] : [new('A', length)], 3, 3, 1)?.ToString());

    [Theory]
    [InlineData("AB/CA")]
    [InlineData(".A./BAC")]
    public void Tiles_fly_to_a_rearranged_board_of_any_size(string rearranged)
    {
        grid.Setup(Read("AA/BC"));
        grid.ShuffleGrid(Read(rearranged));
        grid.PlayShuffleAnim(force: false);
        Assert.False(grid.ready);
        // Longer than the tile's moveAnimDuration of 0.2, so the flight is over.
        Host.Run(0.3f);
        AssertShown(rearranged);
    }

    /// <summary>In the pause, in the drop and while the columns close.</summary>
    [Theory]
    [InlineData(0.1f)]
    [InlineData(0.5f)]
    [InlineData(0.7f)]
    public void A_forced_shuffle_in_the_middle_of_a_fall_leaves_a_grid_that_plays_on(float seconds)
    {
        grid.Setup(Read(".X..Y/PCATQ"));
        // The fall is deliberately not awaited, since the shuffle has to cut into it.
        grid.NotifyWordFound([[0, 1], [0, 2], [0, 3]]).Forget();
        Host.Run(seconds);
        grid.ShuffleGrid(Read("...../YQXP."));
        grid.PlayShuffleAnim(force: true);
        // Leaves time for any remaining step of the interrupted fall to spoil the new board.
        Host.Run(2);
        AssertShown("...../YQXP.");
    }

    [Fact]
    public void A_tip_holds_the_grid_until_its_owner_lets_go()
    {
        grid.Setup(Read("TAC"));
        var hinted = "";
        // Collects the hinted letters in the order of the events, so the text must spell the word.
        grid.HintPlayed += (word, index, _) => hinted += grid.GetNoviceGuideCells(word)[index].letter;
        grid.PlayTipsWordAnim(new("CAT", 0, 0, false, true));
        Host.Run(1);
        Host.DragOver(grid, "CAT");
        Host.Release();
        Assert.Equal(("CAT", ""), (hinted, picked.Word));

        // Takes back 3, one for each letter hinted; after that the same drag must work.
        grid.AddHintNum(-3);
        Take("CAT");
    }

    private static BoardData Read(string text)
    {
        // The drawing starts at the top but row 0 is the bottom, hence the reversal. The column
        // count comes from one row, so all rows must be drawn equally long.
        var rows = text.Replace('.', BoardData.Empty).Split('/').Reverse().Select(row => row.ToList()).ToList();
        return new() { rows = rows.Count, cols = rows[0].Count, board = rows };
    }

    private void Take(string word)
    {
        Host.DragOver(grid, word);
        Host.Release();
        Assert.Equal(word, picked.Word);
        var falling = grid.NotifyWordFound(picked.Positions);
        Assert.False(grid.ready);
        // A fall that throws never completes successfully, so it fails here by running out of
        // time.
        Assert.True(Host.RunUntil(() => falling.IsCompletedSuccessfully && grid.ready, 2));
    }

    /// <summary>The data, the cells and the tiles that stand there all say the same, and the grid is at rest.</summary>
    private void AssertShown(string expected)
    {
        var (board, cells) = (Read(expected), grid.GetGrid().SelectMany(row => row).ToList());
        Assert.Equal(board.ToString(), grid.boardData.ToString());
        Assert.Equal(board.board.SelectMany(row => row), cells.Select(cell => cell.letter));
        // A tile left behind by a removed letter would make the count too high.
        Assert.Equal(expected.Count(char.IsLetter), grid.gridContainer.Children.Count);
        foreach (var cell in cells.Where(cell => !cell.isBlank))
        {
            AssertNear(grid.GetCellPosition(cell.row, cell.col), cell.letterTile!.Node.AnchoredPosition);
            // White shows that no highlight from a drag remains.
            Assert.Equal(($"{cell.letter}", Color.White), (cell.letterTile.LetterText.Value, cell.letterTile.bkgImage.Tint));
        }
        Assert.True(grid.ready);
        Assert.Empty(Complaints);
    }
}
