using Cardwise.Host;
using Xunit;
using ZendaFramework;

namespace MainGame.Tests;

/// <summary>A game with a developer menu over it, whose log is heard in full.</summary>
public abstract class DebugMenuTest<TMenu> : PlayedTest where TMenu : ABTestBase
{
    private readonly Log.LogFlag usualFlags = Log.CurLogFlag;

    protected static TMenu Menu => ABTestBase.Find<TMenu>()!;

    protected static IEnumerable<string> Labels => Menu.Node.FindBelow("btnGo")!.Children.Select(button => button.Find<Text>("Label")!.Value);

    protected HashSet<string> Pressed { get; } = [];

    public override void Dispose()
    {
        if (Engine.IsRunning) (AppConfig.S.debugToolMode, AppConfig.S.appMode) = (AppConfig.DebugTool_MODE.Off, AppConfig.APP_MODE.ReleaseMode);
        Log.CurLogFlag = usualFlags;
        base.Dispose();
    }

    /// <summary>Unfolds the menu, types, taps the entry and folds the menu away. No frame passes after the entry's.</summary>
    protected void Press(string label, string typed = "")
    {
        Log.CurLogFlag = Log.LogFlag.ALL;
        var toggle = Menu.Node.FindBelow("adTestBtn")!;
        Game.Tap(toggle);
        Menu.inputField.Value = typed;
        Game.Tap(Menu.Node.FindBelow("btnGo")!.Find(label)!);
        Assert.True(Menu.abText.Node.ActiveInHierarchy);
        toggle.Get<Button>()!.Click();
        Pressed.Add(label);
    }

    protected void Expect(string line, string label, string typed = "")
    {
        var before = Game.LogLines.Count();
        Press(label, typed);
        Game.WaitUntil($"'{line}' in the log", () => Game.LogLines.Skip(before).Any(logged => logged.Contains(line)));
    }
}
