using Cardwise.Host;

namespace ZendaFramework;

/// <summary>
/// A text that can be translated. One that has a <see cref="key"/> shows that key's words in the player's language and follows
/// each change of it; without a key it is a plain text that code fills.
/// </summary>
public class MyText : Text
{
    private LanguageDefine shownKey;
    private object?[]? args;

    /// <summary>A plain text: neither translated nor told of another language. Decide it before the text wakes.</summary>
    public bool isOnlyText { get; set; } = true;

    /// <summary>Giving a key makes the text a translated one.</summary>
    public LanguageDefine key
    {
        get => shownKey;
        set
        {
            shownKey = value;
            if (value != LanguageDefine.None) isOnlyText = false;
        }
    }

    /// <summary>The language that <see cref="ReTranslation"/> shows.</summary>
    public AllLanguage language { get; set; } = AllLanguage.English;

    /// <summary>What happens to the letters of a translated text.</summary>
    public TransTxtPostType type { get; set; }

    /// <summary>Another key, with what is to be filled into its words. A plain text keeps both and shows nothing new.</summary>
    public void SetKeyValue(LanguageDefine languageKey, params object?[]? value)
    {
        args = value;
        shownKey = languageKey;
        Translate(I18NMgr.S.language);
    }

    public virtual void Translate(AllLanguage lan)
    {
        if (isOnlyText || shownKey == LanguageDefine.None) return;
        Value = type.Apply(I18NMgr.S.GetFormatLanguageStr(lan, shownKey, args), lan);
    }

    /// <summary>Reads the words of its own <see cref="language"/> anew and shows them.</summary>
    public void ReTranslation()
    {
        I18NMgr.S.ResetConfig(language);
        Translate(language);
    }

    protected override void OnEnable()
    {
        if (isOnlyText) return;
        EnumEventSystem.S.Register(EngineEventID.OnLanguageChange, HandleEvent);
        Translate(I18NMgr.S.language);
    }

    protected override void OnDisable() => EnumEventSystem.S.UnRegister(EngineEventID.OnLanguageChange, HandleEvent);

    private void HandleEvent(int id, object?[] args) => Translate(I18NMgr.S.language);
}
