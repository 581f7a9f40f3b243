/*
 * Shows the list of lands or the levels of one land for a player who has come to a given level.
 * The action of a state makes up his history with Play and posts the opening to a timer. Build
 * starts the app after that, so the data is there for the start and the posted call comes due when
 * the home screen is up.
 */
using MainGame;
using MainGame.Playing;
using ZendaFramework;
using Cardwise.Host;

namespace Cardwise.Look;

/// <summary>The lands as the home screen's tab shows them, and the levels of one land.</summary>
public sealed class LandsScene : Scene
{
    /// <summary>
    /// The first number is the player's level, the second the land to open: levels-locked opens
    /// land 6 for a player at level 72.
    /// </summary>
    private static readonly Dictionary<string, Action> Panels = new()
    {
        ["list"] = () => OpenTab(72),
        ["list-new-player"] = () => OpenTab(5),
        ["list-end"] = () => OpenTab(6950),
        ["levels"] = () => OpenLand(72, 5),
        ["levels-first"] = () => OpenLand(5, 1),
        ["levels-done"] = () => OpenLand(72, 2),
        ["levels-locked"] = () => OpenLand(72, 6),
        ["levels-many"] = () => OpenLand(6950, 88),
        ["levels-box"] = () => OpenLand(72, 4),
    };

    public override string About => "the lands of the journey and the levels of a land";

    public override IReadOnlyList<string> States { get; } = [.. Panels.Keys];

    public override float Seconds => 5;

    public override void Build(Node root, LookOptions options)
    {
        LandPictures.IsImpatient = true;
        // The result is dropped; the call is made for what fetching the data does, ahead of the
        // change of language.
        _ = Data<LevelsData>();
        I18NMgr.S.ChangeLanguage(options.Language);
        // Runs before the app begins, which works because the action just writes data and leaves
        // the opening to the timer.
        Panels[options.State.Length > 0 ? options.State : States[0]]();
        SaveDataMgr.S.GetGameData().SetShowRate(true);
        AppLoader.Begin();
        StartOffers.Decline().Forget();
    }

    private static T Data<T>() where T : IDataClass => SaveDataMgr.S.GetData<T>();

    private static void OpenTab(int level)
    {
        Play(level);
        // The home panel must exist when the timer fires, or this throws; the delay gives the
        // start its time.
        ZendaFramework.Timer.S.Post2Scale(_ => UIMgr.S.FindPanel<HomePanel>()!.homeWithSwitchPanel!.SetSwitch(HomeTab.Landscapes), 3);
    }

    private static void OpenLand(int level, int land)
    {
        Play(level);
        ZendaFramework.Timer.S.Post2Scale(_ => LandInfoPanel.Open(land), 3);
    }

    /// <summary>Lands 2 and 4 are complete, and the box of land 2 was taken.</summary>
    private static void Play(int current)
    {
        var lands = PlayerArchitecture.S.GetModel<LandModel>();
        // Stops short of the current level, which stays unplayed.
        for (var level = 1; level < current; level++)
        {
            var isComplete = lands.GetLandId(level) is 2 or 4;
            // Outside the complete lands the stars go round by level: 6 gives one, 7 two and 8
            // three. Levels that divide by 4, such as 8, also lack the bonus there.
            Data<LevelsData>().SetData(level, isComplete ? 3 : 1 + level % 3, bonus: isComplete || level % 4 > 0, win: true, costExtraNum: 0);
        }
        Data<LevelsData>().SetCurLevel(current);
        GuideHelper.ForceSkipGuide();
        // Land 4 is left out, so that levels-box finds its box still to be taken.
        Data<LandData>().SetReceive(2);
    }
}
