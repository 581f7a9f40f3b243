namespace MainGame;

/// <summary>A word that was accepted.</summary>
/// <param name="Tray">The cards as they lay in the tray.</param>
/// <param name="Word">The dictionary word that is recorded; wild letters may have stood for several.</param>
/// <param name="LostWord">The word that a book is missing, if it is one.</param>
/// <param name="IsNewLostWord">It was not found before in this run.</param>
/// <param name="OpenedSeals">The lengths that would open the seals on the board.</param>
internal sealed record WordSubmit(SelectWordData Tray, string Word, int Points, string? LostWord, bool IsNewLostWord, int[] OpenedSeals)
{
    public bool OpensSeal => Array.Exists(OpenedSeals, length => length <= Tray.words.Count);
}
