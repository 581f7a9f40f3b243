/*
 * Makes a player who has won all there is to win, and shows the land of his level, a land beyond
 * it and the star box. WinEverything fills the data when the save is prepared; the states then
 * just open panels on it or tap their way there.
 */
using MainGame;
using MainGame.Playing;
using ZendaFramework;

namespace Cardwise.Look;

/// <summary>What a player sees who has won every level of his word language, and every star of all languages.</summary>
public sealed class LastLevelScene : PlayedScene
{
    public override string About => "lands and star box after the last level; in Spanish and Portuguese some lands are never reached";

    public override float Seconds => 1;

    protected override SavedGame Save => new(Level: 1000) { Prepare = WinEverything };

    protected override IReadOnlyList<State> Table =>
    [
        new("levels", _ => LandInfoPanel.Open(PlayerArchitecture.S.GetModel<LandModel>().GetLandId(Data<LevelsData>().GetCurLevel()))),
        new("land", game =>
        {
            game.Find<HomePanel>()!.homeWithSwitchPanel!.SetSwitch(HomeTab.Landscapes);
            // English goes on there, and so has no such land.
            var beyond = game.WaitFor<LandPanel>().Node.AllBelow<MyText>().FirstOrDefault(text => text.Value.StartsWith("1001"));
            if (beyond != null) game.Tap(beyond.Node);
        }),
        new("star-box", _ => BoxInfoPanel.Open(PlayerArchitecture.S.GetSystem<StarBoxSystem>().CanReward().Tier)),
    ];

    private static void WinEverything()
    {
        var levels = Data<LevelsData>();
        // Kept because the loop below changes the language in the data itself, and the player must
        // have his own back afterwards.
        var played = levels.configLanguage;
        foreach (var language in WordLanguage.All)
        {
            levels.configLanguage = language.Id;
            // The number of levels is asked for under the language set just above, so each
            // language is filled to its own end.
            for (var level = 1; level <= levels.GetMaxLevel(); level++) levels.SetData(level, star: 3, bonus: true, win: true, costExtraNum: 0, test: true);
        }
        levels.configLanguage = played;
        // Must follow the return to the played language, so that level and land are those of that
        // language.
        Data<LandData>().SetReceive(PlayerArchitecture.S.GetModel<LandModel>().GetLandId(levels.GetCurLevel()));
    }
}
