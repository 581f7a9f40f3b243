using System.Globalization;
using Cardwise.Host;
using Newtonsoft.Json;

namespace ZendaFramework;

/// <summary>
/// The texts of the interface by key, in the language that the player reads. A change of language is told by
/// <see cref="EngineEventID.OnLanguageChange"/>.
/// </summary>
public sealed partial class I18NMgr : TSingleton<I18NMgr>
{
    public const string LanSaveKey = "save_lan";

    private const string StringsFileName = "strings.json";

    private readonly Dictionary<AllLanguage, Dictionary<LanguageDefine, string>> tables = [];
    private AllLanguage current = AllLanguage.English;
    private AllLanguage fallBack = AllLanguage.English;

    /// <summary>Setting it stores the choice and tells nobody; see <see cref="ChangeLanguage"/>.</summary>
    public AllLanguage language
    {
        get => current;
        set
        {
            current = value;
            Preferences.SetText(LanSaveKey, value.ToString());
        }
    }

    /// <summary>Where a language's file lies in the package, without its ending.</summary>
    public static string GetLocalizationResourcesFilePath(AllLanguage lan, string fileName) =>
        PathHelper.FileNameWithoutSuffix($"Localization/{lan}/{fileName}");

    /// <summary>The place of a language's file in the player's folder.</summary>
    public static string GetLocalizationPersistFilePath(AllLanguage lan, string fileName, bool create)
    {
        var folder = $"{PathHelper.persistentDataPath}Localization/{lan}";
        IOHelper.CheckDir(folder, create);
        return $"{folder}/{fileName}";
    }

    public static string GetCurStr(LanguageDefine key, params object?[]? args) => S.GetCurrentLanguageStr(key, args);

    public static string GetCurStr(string key, params object?[]? args) => S.GetCurrentLanguageStr(key, args);

    /// <summary>Takes the language that the player chose earlier, else that of the device.</summary>
    public void Init()
    {
        if (Enum.TryParse<AllLanguage>(Preferences.GetText(LanSaveKey), out var chosen) && Enum.IsDefined(chosen)) current = chosen;
        else InitGameLanguage();
        LoadLanguageConfig(fallBack);
        LoadLanguageConfig(current);
        Log.i("[language]=" + current);
    }

    public void ChangeLanguage(AllLanguage lan)
    {
        if (lan == current) return;
        language = lan;
        LoadLanguageConfig(lan);
        EnumEventSystem.S.Send(EngineEventID.OnLanguageChange);
        Log.i("change language:" + lan);
    }

    /// <summary>Chooses the device's language; its texts are read when they are needed.</summary>
    public void InitGameLanguage() => language = GetAndroidLanguage();

    /// <summary>What stands in for a language without texts, and for a device that speaks none of ours.</summary>
    public void SetFallBackLanguage(AllLanguage lan) => fallBack = lan;

    /// <summary>The language of the device, whatever its system.</summary>
    public AllLanguage GetAndroidLanguage()
    {
        var known = GetLanguageByCode(AndroidNativeHelper.S.GetLanguageFromResources().ToLowerInvariant());
        return known == AllLanguage.Unknown ? fallBack : known;
    }

    /// <summary>Reads a language's texts unless they are there.</summary>
    public void LoadLanguageConfig(AllLanguage lan)
    {
        if (tables.ContainsKey(lan)) return;
        var path = PackageFolder.Combine(GetLocalizationResourcesFilePath(lan, StringsFileName) + Path.GetExtension(StringsFileName));
        if (!File.Exists(path))
        {
            HostLog.Warning($"no {lan} config!!!");
            tables[lan] = [];
            return;
        }
        try
        {
            tables[lan] = StringsFile.Read(File.ReadAllBytes(path));
        }
        catch (Exception exception) when (exception is IOException or JsonException)
        {
            HostLog.Error(path, exception);
            tables[lan] = [];
        }
    }

    /// <summary>Forgets a language's texts; they are read anew when they are needed.</summary>
    public void ResetConfig(AllLanguage lan) => tables.Remove(lan);

    public string GetCurrentLanguageStr(LanguageDefine key, params object?[]? args) => GetFormatLanguageStr(current, key, args);

    public string GetCurrentLanguageStr(string key, params object?[]? args) => GetFormatLanguageStr(current, key, args);

    /// <summary>The key by its name. What is no key gives "no_" and the text.</summary>
    public string GetFormatLanguageStr(AllLanguage lan, string key, params object?[]? args) =>
        Enum.TryParse<LanguageDefine>(key, out var known) ? GetFormatLanguageStr(lan, known, args) : "no_" + key;

    /// <summary>
    /// The text of a key with the arguments filled in; without arguments it stays as it is, braces included. A key without a
    /// text gives "no_" and its name, so that it is seen on the screen.
    /// </summary>
    public string GetFormatLanguageStr(AllLanguage lan, LanguageDefine key, params object?[]? args)
    {
        if (!TableOf(lan).TryGetValue(key, out var text))
        {
            Log.e("no language key:" + key);
            return "no_" + key;
        }
        if (args is not { Length: > 0 }) return text;
        try
        {
            return string.Format(CultureInfo.InvariantCulture, text, args);
        }
        catch (FormatException exception)
        {
            Log.e($"i18n error key={key}:{exception.Message}");
            return "no_" + key;
        }
    }

    /// <summary>The text in that very language; null unless its texts have been read already.</summary>
    public string? ForceGetFormatLanguageStr(AllLanguage lan, string key) =>
        Enum.TryParse<LanguageDefine>(key, out var known) ? tables.GetValueOrDefault(lan)?.GetValueOrDefault(known) : null;

    private Dictionary<LanguageDefine, string> TableOf(AllLanguage lan)
    {
        LoadLanguageConfig(lan);
        if (tables[lan].Count > 0 || lan == fallBack) return tables[lan];
        return TableOf(fallBack);
    }
}
