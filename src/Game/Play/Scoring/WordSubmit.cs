using ZendaFramework;

namespace MainGame;

/// <summary>A word that was accepted: what it spells, what it earned and what it does.</summary>
/// <param name="Tray">The cards as they lay in the tray.</param>
/// <param name="Word">The dictionary word that is recorded; wild letters may have stood for several.</param>
/// <param name="LostWord">The word that it adds to a book, if any.</param>
internal sealed record WordSubmit(SelectWordData Tray, string Word, int Points, string? LostWord);
