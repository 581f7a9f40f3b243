using ZendaFramework;

namespace MainGame;

public static class WordHelper
{
    /// <summary>The language in which the player plays words: English, Spanish or Portuguese.</summary>
    public static AllLanguage GetConfigLanguage() => SaveDataMgr.S.GetData<LevelsData>().configLanguage;
}
