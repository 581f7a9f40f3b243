using Cardwise.Host;

namespace MainGame;

/// <summary>Starts the game in an empty scene: the program, the tests and the tools all begin here.</summary>
public sealed partial class AppLoader : Component
{
    public static void Begin() => new Node(nameof(AppLoader), Engine.Current.Root).Add<AppLoader>();

    protected override void OnCreate() => ApplicationMgr.S.Init();
}
