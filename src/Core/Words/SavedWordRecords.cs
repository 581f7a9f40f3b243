using ZendaFramework;

namespace MainGame;

/// <summary>The records of the player of this device.</summary>
internal sealed class SavedWordRecords : IWordRecords
{
    public AllLanguage configLanguage => PlayedLanguage.S.Current;

    public IEnumerable<BookData> GetBooks() => PlayedLanguage.S.IsForeign ? [] : SaveDataMgr.S.GetData<BookShelfData>().GetAllBookData().Values;
}
