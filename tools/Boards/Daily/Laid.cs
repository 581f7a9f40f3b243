using MainGame;

namespace Cardwise.Boards;

/// <summary>A word as quests see it.</summary>
/// <param name="Golden">How many of its cards are golden.</param>
internal readonly record struct Laid(string Text, int Cards, int Golden, int Points)
{
    public static Laid InTray(VantleGrid grid)
    {
        var tray = grid.GetSelectWord();
        return new Laid(tray.word, tray.words.Count, tray.GetGoldNum(), grid.GetWordScore());
    }
}
