namespace ZendaFramework;

/// <summary>The text of every screen. Its key may be given by name, and words that code gives it can take its case.</summary>
public sealed class MyMeshText : MyText
{
    /// <summary>A key by its name; it goes before <see cref="MyText.key"/> and takes no arguments. Giving one makes the text a translated one.</summary>
    public string languageKey
    {
        get;
        set
        {
            field = value;
            if (value != "") isOnlyText = false;
        }
    } = "";

    public override void Translate(AllLanguage lan)
    {
        if (languageKey == "") base.Translate(lan);
        else if (!isOnlyText) Value = type.Apply(I18NMgr.S.GetFormatLanguageStr(lan, languageKey), lan);
    }

    public void SetText(string str) => Value = type.Apply(str, I18NMgr.S.language);

    /// <summary>The height that the words need at the present width.</summary>
    public float GetPreHeight() => PreferredSizeFor(Node.Width).Y;
}
