using Cardwise.Host;

namespace ZendaFramework;

/// <summary>Gives the text beside it the words of a key, once: it does not follow a change of language.</summary>
public sealed class LocalizationMeshText : Component
{
    public string key { get; set; } = "";

    protected override void OnStart()
    {
        if (Get<Text>() is { } text) text.Value = I18NMgr.S.GetCurrentLanguageStr(key);
    }
}
