using Cardwise.Host;

namespace ZendaFramework;

/// <summary>What kind of build this is and what it logs: the settings file's section "app".</summary>
public sealed class AppConfig
{
    private static AppConfig? instance;

    public enum APP_MODE
    {
        DebugMode = 0,
        ReleaseMode = 1,
    }

    public enum DebugTool_MODE
    {
        Off = 0,
        Open = 1,
    }

    /// <summary>The record, loaded on first use; its flags become the log's mask then.</summary>
    public static AppConfig S
    {
        get
        {
            if (instance == null) LoadInstance().InitAppConfig();
            return instance!;
        }
    }

    public APP_MODE appMode { get; set; } = APP_MODE.ReleaseMode;

    /// <summary>Assets come from the package folder as they are; nothing is fetched to replace them.</summary>
    public bool loadInEditor { get; set; }

    public Log.LogFlag logFlag { get; set; }

    public DebugTool_MODE debugToolMode { get; set; }

    public Reachability reachability { get; set; }

    public static AppConfig LoadInstance()
    {
        instance = Settings.Section<AppConfig>(ProjectPathConfig.appConfigPath);
        HostLog.Info($"appMode:{instance.appMode} logFlag:{instance.logFlag} debugmode:{instance.debugToolMode}");
        Log.Log_FrameWork("app config load finish");
        return instance;
    }

    public void InitAppConfig()
    {
        Log.CurLogFlag = logFlag;
        Log.Log_FrameWork("[AppConfig] init");
    }
}
