namespace MainGame;

/// <summary>The tables that the rules read, fetched at once so that boards can be played on any thread.</summary>
public sealed class BoardTables
{
    public static BoardTables S { get; } = new();

    /// <summary>Letters that go together: a board with more of the first than of the others is offered the others.</summary>
    internal List<(string letter_exist, string[] letter_usable)> LetterPartners { get; } = [];

    /// <summary>What a word of so many cards multiplies its letters by.</summary>
    internal int GetMultiple(int cards) => cards is > 1 and <= VantleSelectGrid.Slots ? cards - 1 : 0;
}
