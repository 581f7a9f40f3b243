/*
 * Shows the home screen with its tabs switched off, and the hints and lessons that belong to that
 * form of it. States differ in the words and lessons held by their save, or in what is tapped or
 * opened once the game is there.
 */
using System.Numerics;
using MainGame;
using MainGame.Playing;
using ZendaFramework;

namespace Cardwise.Look;

public sealed class NoTabsScene : PlayedScene
{
    public override string About => "the home screen without its tabs, and the hints that nothing opens";

    /// <summary>
    /// The switch is turned before the start. States that change the save derive it from this one,
    /// and so keep the switch off.
    /// </summary>
    protected override SavedGame Save => new(Level: 16) { BeforeStart = () => Switches.IsHomeSwitch.Turn(false) };

    protected override IReadOnlyList<State> Table =>
    [
        new("hint", _ => { }) { Save = Save with { Prepare = () => Data<BookShelfData>().AddFindNewWords(1, "CAT") } },
        new("lesson", game => game.WaitFor<GuideBookShelfPanel>()) { Save = Save with { UnseenLessons = ["guide_bookShelf"] } },
        new("shelf", game => game.Tap<HomePanel>("BookShelf/Tile")),
        new("lands", game => game.Tap<HomePanel>("CheckPointBtn/Tile")),
        new("locked", _ => GuideBookShelfUnlockPanel.Open(Vector2.Zero)) { Seconds = 1 },
        new("multiplier", game =>
        {
            game.Robot.GoToLevel();
            // Switched on by hand before the panel opens, so that the button is showing beneath
            // the hint.
            game.Find<GamePanel>()!.Node.FindBelow("+Ad_Multiple")!.Active = true;
            UIMgr.S.OpenTopPanel<GuideSetMultiplierPanel>();
        }),
    ];
}
