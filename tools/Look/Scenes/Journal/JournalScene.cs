/*
 * Shows the travel journal, its photos and boxes, and the steps of its lesson. Most states use a
 * partly filled journal, the full pages use Collector with everything unlocked, and the lesson
 * uses Pupil, who has not seen it. These saves turn the journal on before the start; the state
 * "closed" has one that does not. Open leads to the journal by its tab, and Tap builds on Open.
 */
using MainGame;
using MainGame.Playing;
using ZendaFramework;

namespace Cardwise.Look;

public sealed class JournalScene : PlayedScene
{
    private static readonly SavedGame Pupil = new(Level: 12) { UnseenLessons = [JournalModel.GuideName], BeforeStart = TurnOn };
    /// <summary>
    /// The lambda puts off the lookup of Journal until Prepare runs; a method group here would
    /// fetch the system while the class is initialised.
    /// </summary>
    private static readonly SavedGame Collector = new(Level: 180) { Prepare = () => Journal.UnlockAllJournalsAndPhotos(), BeforeStart = TurnOn };

    public override string About => "the travel journal and its lesson";

    protected override SavedGame Save => new(Level: 42) { Prepare = TakeSomePhotos, BeforeStart = TurnOn };

    protected override IReadOnlyList<State> Table =>
    [
        new("page", Open),
        new("home", game =>
        {
            game.Robot.GoHome();
            game.Tap<HomePanel>("Top_Camera");
        }),
        new("new-photo", game => Tap(game, "Middle1/Lock/BuyBtn")),
        new("small-photo", game => Tap(game, "Small2/Lock/BuyBtn")) { Seconds = 0.8f },
        new("preview", game => Tap(game, "Middle2/Unlock")),
        new("gift", game => Tap(game, "Box")),
        new("rules", game => Tap(game, "BtnDetail")),
        new("box", game => Tap(game, "Box")) { Save = Collector, Seconds = 1 },
        new("closed", _ => UIMgr.S.OpenPanel<JournalPanel>()) { Save = new(Level: 9) },
        .. Enumerable.Range(1, 10).Select(page => new State($"full-{page}", game =>
        {
            Open(game);
            // Counts back from page 10, where the full journal is taken to open: full-10 needs no
            // turn, full-7 three and full-1 nine.
            for (var shown = 10; shown > page; shown--) game.Tap<JournalPanel>("PageLeftBtn");
        }) { Save = Collector }),
        .. Enumerable.Range(1, 5).Select(step => new State($"lesson-{step}", game =>
        {
            // Each step repeats the ones before it and adds its own: lesson-3 waits for the bubble
            // and taps the tab, lesson-4 also taps the locked photo, and lesson-5 confirms it.
            game.WaitFor<GuideJournalPanel>();
            if (step > 1) game.WaitUntil("the hand", () => game.Sees<GuideJournalPanel>("Guide2/Speech/Bubble"));
            if (step > 2) game.Tap<HomeWithSwitchPanel>("Landscapes");
            if (step > 3) game.Tap<JournalPanel>("Middle1/Lock/BuyBtn");
            if (step > 4) game.Tap<JournalUnlockPhotoPanel>("btnConfirm");
        }) { Save = Pupil, Seconds = 1.5f }),
    ];

    private static JournalSystem Journal => PlayerArchitecture.S.GetSystem<JournalSystem>();

    private static void TurnOn() => Switches.IsTravelJournal.Turn(true);

    private static void TakeSomePhotos()
    {
        var model = PlayerArchitecture.S.GetModel<JournalModel>();
        // Fills ids 1 to 4 but for two slots of id 3. Those are the ones that new-photo and
        // small-photo tap at Middle1/Lock and Small2/Lock, so filling them would leave these
        // states without a lock.
        foreach (var id in Enumerable.Range(1, 4))
            foreach (var slot in model.GetSlots(id).Where(slot => id != 3 || slot.Path is not ("Middle/1" or "Small/2")))
                model.AddPhotoById(id, slot.Type, slot.Index);
        Journal.AddCameras(3, -1, 1);
    }

    private static void Open(PlayedGame game)
    {
        game.Robot.GoHome();
        game.Tap<HomeWithSwitchPanel>("Landscapes");
        game.WaitFor<JournalPanel>();
    }

    /// <summary>
    /// The part is a path within the journal panel, and so the panel is opened and waited for
    /// first.
    /// </summary>
    private static void Tap(PlayedGame game, string part)
    {
        Open(game);
        game.Tap<JournalPanel>(part);
    }
}
