using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>Holds a hand that several lessons share, and what a click does on each button that it points at.</summary>
public sealed class GuideHandMgr : TSingleton<GuideHandMgr>
{
    public Node? hand { get; set; }

    public Dictionary<Button, Action> clickActions { get; } = [];

    public override void OnSingletonInit() => Log.logRed("GuideHandMgr OnSingletonInit");
}
