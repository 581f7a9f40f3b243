using MainGame;
using ZendaFramework;

namespace Cardwise.Boards;

/// <summary>Nobody's records: no book is open yet.</summary>
internal sealed record NewPlayer(AllLanguage configLanguage) : IWordRecords
{
    public IEnumerable<BookData> GetBooks() => [];
}
