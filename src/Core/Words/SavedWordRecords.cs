using ZendaFramework;

namespace MainGame;

/// <summary>The records of the player of this device.</summary>
internal sealed class SavedWordRecords : IWordRecords
{
    public AllLanguage configLanguage => WordHelper.GetConfigLanguage();

    public IEnumerable<BookData> GetBooks() => SaveDataMgr.S.GetData<BookShelfData>().GetAllBookData().Values;
}
