namespace ZendaFramework;

public static partial class CustomExtensions
{
    /// <summary>The key's text in the player's language with the arguments filled in.</summary>
    public static string GetCurrentLanguageStr(this LanguageDefine key, params object?[]? args) => I18NMgr.S.GetCurrentLanguageStr(key, args);
}
