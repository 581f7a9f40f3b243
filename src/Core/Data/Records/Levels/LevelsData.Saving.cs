using ZendaFramework;

namespace MainGame;

/// <summary>How the record begins and is repaired.</summary>
public sealed partial class LevelsData
{
    public override void InitWithDefaultData()
    {
        I18NMgr.S.Init();
        InitConfigLanguage();
        Log.i($"首次初始化配置语言{configLanguage}");
    }

    /// <summary>Words follow the language of the interface. One without words of its own gives way to English in both.</summary>
    public void InitConfigLanguage()
    {
        configLanguage = Changed(WordLanguage.Of(I18NMgr.S.language).Id);
        I18NMgr.S.ChangeLanguage(configLanguage);
    }

    public override void OnDataLoadFinish()
    {
        configLanguage = WordLanguage.Of(configLanguage).Id;
        foreach (var (language, level) in lanCheckSaveData)
            if (level is { IsBroken: true }) lanCheckSaveData[language] = null;
        foreach (var (language, level) in lanCurLevel) lanCurOpenLevel.TryAdd(language, level);

        var results = TryGetLanLevelMap();
        var current = GetCurLevel();
        foreach (var (number, result) in results)
        {
            if (result.Level <= current) continue;
            results.Remove(number);
            Log.e($"移除关卡{result.Level}");
        }
        SetDataDirty();
    }
}
