/*
 * Holds the state that the play screen's code shares: the bound views, the level, its current run
 * and the helpers that act on that run. Bound members are declared with null! and hold nothing
 * until the binding has filled them, while Run and Board are replaced by the panel itself. The
 * frame code leaves at once when there is no run or it is over; otherwise it advances the clocks
 * in Run.Progress and ticks the hints. The guide chain and the take-back hint keep the panel, not
 * the run, and so read whichever run is current.
 */
using System.Numerics;
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>
/// The play screen, on which one level is played from the deal to its end. It holds the views and one run of a level at a
/// time; what happens in the run is divided among the roles that it makes when it is set up.
/// </summary>
[UIInfoConfig(nameof(GamePanel), isNeedRefreshHome: true)]
public sealed partial class GamePanel : AbstractPanel
{
    [Bound] private readonly LandGround bg = null!;
    [Bound] private readonly Node topCanvas = null!;
    [Bound("+SafeArea/Column/++Center/+Grid/Cards")] private readonly Node gridCards = null!;
    [Bound("+SafeArea/Column")] private readonly Group column = null!;
    [Bound] private readonly PlayColumn center = null!;
    [Bound] private readonly MyText remainTitleTxt = null!;
    [Bound] private readonly MyButton submitBtn = null!, clearBtn = null!, lostWordBtn = null!, stock = null!;
    [Bound] private readonly MyButton settingBtn = null!, dicBtn = null!, howToPlayBtn = null!;
    [Bound] private readonly Node top_Coin = null!, prop = null!;

    [Bound("+SafeArea/+LandUnlock")] private readonly LandUnlock landUnlock = null!;

    /// <summary>
    /// The field: target puts the attribute on the backing field, since a property without a setter
    /// can only be filled there. On quitting, the hammer is put back before the run is saved.
    /// </summary>
    [field: Bound("+SafeArea/+HammerMask")] internal HammerMode Hammer { get; } = null!;

    [field: Bound("+SafeArea/+LostWords")] internal LostWordHints LostWords { get; } = null!;

    private WordSubmitter submitter = null!;
    private LevelFinisher finisher = null!;
    private BoosterEffects boosters = null!;
    /// <summary>
    /// Its lessons may end after the run has changed, so it compares the run it began with to Run
    /// before it goes on.
    /// </summary>
    private GuideChain guideChain = null!;
    /// <summary>
    /// Ticked only while the run takes touches and the time counts as play, so reading a popup is
    /// not taken for hesitation. It must exist before a live run opens its touch, because the frame
    /// code does not check it for null.
    /// </summary>
    private TakeBackHint takeBackHint = null!;
    /// <summary>
    /// Empty rather than null before set-up, so that a loop over it then does nothing.
    /// </summary>
    private GamePropItemBase[] boosterButtons = [];

    /// <summary>The level that is played, and that a new start deals.</summary>
    public LevelConfig config { get; internal set; } = null!;

    /// <summary>The run of the level that is being played.</summary>
    public LevelRun Run { get; private set; } = null!;

    /// <summary>The cards of the run.</summary>
    public BoardView Board { get; private set; } = null!;

    [field: Bound("+SafeArea/Column/++Center/++TopInfo/Strip/+ScoreRoot")] public ScoreView Score { get; } = null!;

    [field: Bound("+SafeArea/Column/++Center/++TopInfo/Strip/+RemainRoot")] public RemainView Remain { get; } = null!;

    [field: Bound("+SafeArea/Column/++Center/++TopInfo/Strip/+Bonus")] public GamePanel_Bonus Bonus { get; } = null!;

    [field: Bound("+SafeArea/Column/++Center/++TopInfo/Strip/+DailyChallengeRoot")] public GamePanel_DailyChallenge Quest { get; } = null!;

    [field: Bound("+SafeArea/Column/++Center/++TopInfo/Strip")] internal InfoStrip Info { get; } = null!;

    [field: Bound("+SafeArea/Column/++Center/++SubmitRoot/+SubmitBtn")] public SubmitView Submit { get; } = null!;

    [field: Bound("+SafeArea/Column/++Prop/+ScoutMul")] public GamePropItem_ScoutMul ScoutMul { get; } = null!;

    [field: Bound("+SafeArea/Column/++Prop/+Wild")] public GamePropItem_Wild Wild { get; } = null!;

    [field: Bound("+SafeArea/Column/++Prop/+Hammer")] public GamePropItem_Hammer HammerButton { get; } = null!;

    [field: Bound("+SafeArea/Column/++Prop/+Shuffle")] public GamePropItem_Shuffle Shuffle { get; } = null!;

    [field: Bound("+SafeArea/Column/++Prop/+ShowBest")] public GamePropItem_ShowBest ShowBest { get; } = null!;

    [field: Bound("+SafeArea/Column/++Center/++Select")] public TrayView Tray { get; } = null!;

    [field: Bound("+SafeArea/Column/++Center/+Extra")] public PileView Extra { get; } = null!;

    [field: Bound("+SafeArea/Column/++Center/+Extra/Controls")] internal PileButtons PileButtons { get; } = null!;

    [field: Bound("+SafeArea/Column/++Center/+Grid/+AdHelp")] private GamePanel_AdHelp AdHelp { get; } = null!;

    /// <summary>
    /// Gets its turn in the guide chain after the win streak's gift; an offer made there ends the
    /// chain.
    /// </summary>
    [field: Bound("+SafeArea/+AdMagic")] internal AdMagicRoot adMagicRoot { get; } = null!;

    internal LevelRestarter Restarter { get; private set; } = null!;

    /// <summary>
    /// Belongs to the run, so it fails before the first run is set and changes with each new one.
    /// </summary>
    internal PlayReports Reports => Run.Reports;

    /// <summary>
    /// Static, so that GamePanelHelper can ask for the player's levels without a panel at hand.
    /// </summary>
    internal static LevelsData Levels => SaveDataMgr.S.GetData<LevelsData>();

    internal static GuideData Guides => SaveDataMgr.S.GetData<GuideData>();
}
