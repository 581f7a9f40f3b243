using Cardwise.Host;
using MainGame;
using ZendaFramework;

namespace Cardwise.Look;

/// <summary>
/// The game speaks the language of its words, of which there are three. For pictures it speaks any other too, and plays with English
/// words.
/// </summary>
internal static class ShownLanguage
{
    /// <summary>To be called before the game starts.</summary>
    public static void Keep(AllLanguage language)
    {
        if (WordLanguage.Find(language) != null) return;
        Preferences.SetText(I18NMgr.LanSaveKey, language.ToString());
        EnumEventSystem.S.Register(EngineEventID.OnLanguageChange, (_, _) => I18NMgr.S.ChangeLanguage(language));
    }
}
