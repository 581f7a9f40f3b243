using Cardwise.Host;

namespace MainGame;

public static class AppRestartTool
{
    /// <summary>Ends the program, with all that is to be saved, and starts it anew.</summary>
    public static void ResartApp() => Engine.Current.Restart();
}
