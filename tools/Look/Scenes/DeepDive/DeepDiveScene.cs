/*
 * Plays the game to the deep dive in its various stages, from the first entry to the end of the
 * event. Diver builds a save with a given stage and number of pearls, Open goes to the panel from
 * the home screen, and Tap also presses a part of it. States that need other stages, pearls or
 * levels set their own Save, and a short Seconds catches a movement on its way.
 */
using MainGame;
using MainGame.Playing;
using ZendaFramework;

namespace Cardwise.Look;

public sealed class DeepDiveScene : PlayedScene
{
    public override string About => "the deep dive";

    protected override SavedGame Save => Diver(stage: 5, pearls: 134);

    protected override IReadOnlyList<State> Table =>
    [
        new("path", Open),
        new("entry", game => game.WaitFor<GameTipPanel>()) { Save = Diver(0, 20), Seconds = 0.5f },
        new("rules", Open) { Save = Diver(0, 20, isNew: true) },
        new("start", game =>
        {
            Open(game);
            game.Tap<DeepDiveJourneyHowToPlayPanel>("GotIt");
        }) { Save = Diver(0, 20, isNew: true) },
        new("lacking", game => Tap(game, "Shell4/Btn")) { Save = Diver(3, 12), Seconds = 0.7f },
        new("locked", game => Tap(game, "Shell7/Btn")) { Seconds = 0.5f },
        new("wreck", Open) { Save = Diver(8, 1234) },
        new("again", game =>
        {
            Tap(game, "btnGrandPrize");
            game.Tap<RewardPanel>("ClaimBtn");
        }) { Save = Diver(8, 650), Seconds = 2.5f },
        new("over", game =>
        {
            // The clock passes the end of the event first; going home afterwards lets the home
            // screen take notice before the panel is opened.
            game.Pass(TimeSpan.FromDays(7));
            game.Robot.GoHome();
            Tap(game, "CloseBtn");
        }),
        new("over-lacking", game =>
        {
            game.Pass(TimeSpan.FromDays(7));
            game.Robot.GoHome();
            Tap(game, "Shell4/Btn");
        }) { Save = Diver(3, 12), Seconds = 0.7f },
        new("review", _ => UIMgr.S.OpenPanel<DeepDiveJourneyReleasePanel>()),
        new("star-box", game => game.Tap<HomePanel>("Box/Tile")),
        new("streak", game =>
        {
            PlayerArchitecture.S.GetSystem<ScoutGiftSystem>().SetFullStarLevels(GameData.HighestGrade);
            game.Robot.GoHome();
            game.Tap<HomePanel>("StartBtn/Btn");
            // The popup listens once it has shown the streak.
            game.Run(4);
            game.Tap<SelectLevelPanel>("StartBtn");
            // Waiting for the row of pearls to appear ties the moment of the picture to the effect
            // and not to the time the level takes to load.
            game.WaitUntil("the pearls of the streak", () => game.Sees<EffectPanel>("Row/Pearls"));
        }) { Save = Diver(0, 0) with { Level = ScoutGiftSystem.LastLevelWithout + 4 }, Seconds = 0.4f },
        new("at-stake", game =>
        {
            game.Robot.GoToLevel();
            // The record is copied with only the star grade at its highest, so nothing else is at
            // stake.
            var stakes = LevelModel.LevelRestartInfo.Nothing with { fullStarGrade = GameData.HighestGrade };
            RestartScoutPanel.Open(RestartScoutPanel.ForCoins, 0, stakes);
        }),
        new("flight", game =>
        {
            game.Robot.GoHome();
            PlayerArchitecture.S.GetSystem<DeepDiveJourneySystem>().AddCollections(5, 999, multiple: 2);
            // The pearls were added while the home screen was already open, so it is asked
            // directly to collect them.
            game.Find<HomePanel>()!.DeepDiveJourney.CheckCollectPearls();
        }) { Seconds = 0.9f },
        new("earned", game =>
        {
            game.Robot.WinLevel();
            game.Robot.GoOnUntil("the home screen", UIMgr.S.IsBackHomePanel);
            // The text "30" is the amount this state's save starts with; the wait ends as soon as
            // the label shows something else, so both must change together.
            game.WaitUntil("the pearls", () => game.Read<HomePanel>("DeepDiveJourney/Amount") != "30");
        }) { Save = Diver(1, 30), Seconds = 0.05f },
    ];

    /// <summary>
    /// Prepare holds the changes to the save as a function, which does not run when the SavedGame
    /// is made. A new diver has not seen the guide, so opening the panel brings up the rules, and
    /// the start state has to dismiss them with GotIt.
    /// </summary>
    private static SavedGame Diver(int stage, int pearls, bool isNew = false) => new(Level: 45)
    {
        Prepare = () =>
        {
            var model = PlayerArchitecture.S.GetModel<DeepDiveJourneyModel>();
            model.InitializeGroup();
            model.SetStage(stage);
            Data<StarBoxData>().SetNewBoxReviewCount(3);
            model.GetData().SetHasViewedDeepDiveGuide(!isNew);
            Data<ItemData>().ModifyItem(ItemId.Pearl, pearls, false);
        },
    };

    private static void Open(PlayedGame game)
    {
        game.Robot.GoHome();
        game.Tap<HomePanel>("DeepDiveJourney/Tile");
    }

    /// <summary>
    /// Works only when no rules come up in front of the panel, so it is used with saves that are
    /// not new.
    /// </summary>
    private static void Tap(PlayedGame game, string part)
    {
        Open(game);
        game.Tap<DeepDiveJourneyPanel>(part);
    }
}
