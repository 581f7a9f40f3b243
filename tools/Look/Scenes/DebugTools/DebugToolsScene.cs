/*
 * Opens the developers' own menus and overlays in a running game. The two test menus are created
 * and unfolded by Unfold, the vibration panel is opened through UIMgr, and the overlays are put
 * together by hand under the root of the host.
 */
using Cardwise.Host;
using MainGame;
using MainGame.Playing;
using ZendaFramework;

namespace Cardwise.Look;

public sealed class DebugToolsScene : PlayedScene
{
    public override string About => "the developers' menus and overlays";

    public override float Seconds => 1;

    protected override SavedGame Save => new(Level: 30);

    protected override IReadOnlyList<State> Table =>
    [
        new("cheats", Unfold<UniversalTest>),
        new("saves", Unfold<DataTest>),
        new("vibration", _ => UIMgr.S.OpenPanel<VirbrateTestPanel>()),
        new("pulses", game =>
        {
            UIMgr.S.OpenPanel<VirbrateTestPanel>();
            game.Tap<VirbrateTestPanel>("select");
        }),
        new("overlays", game =>
        {
            ABTestBase.Create<UniversalTest>();
            var overlay = new Node("Overlays", game.Host.Root);
            overlay.Fill();
            overlay.Add<PerformanceTool>();
            var rate = new Node("Rate", overlay) { Size = new(400, 80) };
            // The highest order a short can hold puts the frame rate in front of canvases with
            // lower orders.
            rate.Add(new Canvas { OverridesOrder = true, Order = short.MaxValue });
            // Add returns the new Text, so the same object is both drawn on the node and handed to
            // FPSShow to be written to.
            rate.Add(new FPSShow { FPS_Text = rate.Add(new Text { FontSize = 56, Color = Color.Black }) });
        }),
    ];

    private static void Unfold<T>(PlayedGame game) where T : ABTestBase, new() => game.Tap(ABTestBase.Create<T>().Node.FindBelow("adTestBtn")!);
}
