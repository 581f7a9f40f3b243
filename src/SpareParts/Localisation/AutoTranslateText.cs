using Cardwise.Host;

namespace ZendaFramework;

/// <summary>Keeps the text beside it in the player's language.</summary>
public sealed class AutoTranslateText : Component
{
    private object?[]? values;

    /// <summary>The language that <see cref="ReTranslation"/> shows.</summary>
    public AllLanguage language { get; set; } = AllLanguage.English;

    public LanguageDefine key { get; set; }

    public TransTxtPostType type { get; set; }

    public void SetKeyValue(LanguageDefine key, params object?[]? value)
    {
        values = value;
        this.key = key;
        Translate(I18NMgr.S.language);
    }

    public void Translate(AllLanguage lan)
    {
        if (Get<Text>() is not { } text) HostLog.Error("Not Find Text Component On:" + Node.PathName);
        else text.Value = key == LanguageDefine.None ? "" : type.Apply(I18NMgr.S.GetFormatLanguageStr(lan, key, values), lan);
    }

    /// <summary>Shows the text as it stands in its file now, for whoever edits that.</summary>
    public void ReTranslation()
    {
        I18NMgr.S.ResetConfig(language);
        Translate(language);
    }

    protected override void OnEnable()
    {
        EnumEventSystem.S.Register(EngineEventID.OnLanguageChange, HandleEvent);
        Translate(I18NMgr.S.language);
    }

    protected override void OnDisable() => EnumEventSystem.S.UnRegister(EngineEventID.OnLanguageChange, HandleEvent);

    private void HandleEvent(int id, object?[] args) => Translate(I18NMgr.S.language);
}
