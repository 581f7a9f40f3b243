using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>The way into the next level, with what is special about it: its difficulty, doubled rewards, or the land that comes next.</summary>
public sealed class HomeStartButton : MyBehaviour
{
    /// <summary>Between the badge of doubled rewards and the sign of a hard level.</summary>
    private const float Gap = 24;

    private static readonly string[] Colors = ["green", "red", "purple"];

    [Bound] private readonly MyButton btn = null!;
    [Bound] private readonly MyText startBtnTxt = null!;
    [Bound] private readonly Node nextLand = null!, hard = null!, veryHard = null!, doubleReward = null!;
    [Bound] private readonly LandGround nextLandPicture = null!;
    [Bound] private readonly MyText nextLandTxt = null!;

    private bool isDoubled;
    private bool breathes;

    public void RefreshStartBtn()
    {
        var level = HomePanel.CurLevel;
        var difficulty = GameHelper.GetLevelDiff(level);
        startBtnTxt.Value = I18NMgr.GetCurStr(LanguageDefine.Home_Level_Botton, level);
        btn.SetColor(Colors[difficulty]);
        doubleReward.Active = isDoubled = this.GetModel<ItemModel>().GetTaskDounlleRemainTime() >= 1;
        hard.Active = difficulty == 1;
        veryHard.Active = difficulty == 2;
        ShowNextLand(difficulty == 0 && !isDoubled);
    }

    protected override void OnCreate() => PageBinding.Bind(this);

    protected override void OnFrame()
    {
        // The badge goes by itself and leaves its room to the next land.
        if (isDoubled && !doubleReward.Active) RefreshStartBtn();
        PlaceSigns();
        var isNext = UIMgr.S.IsBackHomePanel();
        if (isNext == breathes) return;
        breathes = isNext;
        if (breathes) btn.TryAddButtonIdle();
        else btn.TryRemoveButtonIdle();
    }

    /// <summary>What stands above the button shares its middle. A sign is as wide as its words, which is known once they are laid out.</summary>
    private void PlaceSigns()
    {
        var sign = hard.Active ? hard : veryHard;
        sign.AnchoredPosition = sign.AnchoredPosition with { X = isDoubled ? (doubleReward.Width * doubleReward.Scale.X + Gap) / 2 : 0 };
        doubleReward.AnchoredPosition = doubleReward.AnchoredPosition with { X = sign.Active ? -(sign.Width + Gap) / 2 : 0 };
    }

    private void ShowNextLand(bool hasRoom)
    {
        var current = SaveDataMgr.S.GetData<LandData>().curBgId is > 0 and var land ? land : this.GetModel<LandModel>().GetLandId(HomePanel.CurLevel);
        var levels = this.GetModel<LandModel>().GetLandLevels(current + 1);
        nextLand.Active = hasRoom && levels != null && SaveDataMgr.S.GetData<LevelsData>().HasLevel(levels[0]);
        if (levels == null) return;
        nextLandPicture.Land = current + 1;
        nextLandTxt.Value = I18NMgr.GetCurStr(LanguageDefine.Home_Level_Botton_Des, levels[0]);
    }
}
