using System.Globalization;
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>A level of a land, with what the player has reached in it. A tap leads to it once it is open.</summary>
public sealed class LandInfoItem : MyBehaviour
{
    private const int FromLand = 3;

    /// <summary>Looks of the cell.</summary>
    private const string Open = "tile", Complete = "word-plate", Locked = "round-off";

    /// <summary>By difficulty; dark enough to be read on gold.</summary>
    private static readonly string[] Colors = ["ink", "#8F2328", "#54309A"];

    [Bound] private readonly MyButton btn = null!;
    [Bound("Btn")] private readonly Shape bg = null!;
    [Bound] private readonly StarRow stars = null!;
    [Bound] private readonly Image bonus = null!;
    [Bound] private readonly MyText number = null!, difficulty = null!;
    [Bound] private readonly Node newTxt = null!;

    private int level;
    private int land;

    public void Show(int shownLevel, int landId)
    {
        (level, land) = (shownLevel, landId);
        var current = SaveDataMgr.S.GetData<LevelsData>().GetCurLevel();
        var levels = this.GetSystem<LevelSystem>();
        var config = levels.GetLevelConfig(level);
        var isOpen = level <= current;
        // The last level stays the current one when it is won.
        var result = isOpen ? SaveDataMgr.S.GetData<LevelsData>().GetLevelDataInfo(level) : null;

        bg.StyleName = !isOpen ? Locked : levels.LevelIsMax(level) ? Complete : Open;
        btn.Interactable = isOpen;
        newTxt.Active = level == current;
        stars.Node.Active = isOpen;
        stars.Show(result?.Star ?? 0);
        bonus.Node.Active = isOpen && config.bonusType != 0;
        bonus.IsGrey = result is not { Bonus: true };

        number.Value = level.ToString(CultureInfo.InvariantCulture);
        number.Color = difficulty.Color = Styles.Color(isOpen ? Colors[config.diff] : "ink3");
        difficulty.Node.Active = config.diff > 0;
        difficulty.Value = I18NMgr.GetCurStr(config.diff == 1 ? LanguageDefine.Home_Start_Play_Difficulty1 : LanguageDefine.Home_Start_Play_Difficulty2);
    }

    protected override void OnCreate()
    {
        PageBinding.Bind(this);
        btn.AddListener(() =>
        {
            AudioHelper.PlaySound(1);
            SelectLevelPanel.Open(level, land, FromLand);
        });
    }
}
