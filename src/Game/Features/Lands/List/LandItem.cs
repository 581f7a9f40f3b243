/*
 * Draws one land as a cell of the list and answers taps on it and on its box. OnCreate notes the
 * left position that Place mirrors, so it has to run before Show. Show then derives the whole look
 * from whether this land and the next are unlocked, whether the box was received, and the
 * progress.
 */
using System.Numerics;
using Cardwise.Host;
using Cardwise.Landscapes;
using ZendaFramework;

namespace MainGame;

/// <summary>A land of the list: a stamp beside the winding way, which goes on to the next one.</summary>
public sealed class LandItem : MyBehaviour
{
    private const float Turn = 1.2f;
    private const int TapSound = 11;
    private const float TipDrop = 40;

    private static readonly Color WayAhead = Color.White.Fade(0.55f);

    [Bound] private readonly Node root = null!, way = null!, on = null!, plane = null!, lockImg = null!, got = null!, box = null!;
    [Bound] private readonly Image route = null!;
    [Bound] private readonly Shape frame = null!, paper = null!;
    [Bound("Root")] private readonly MyButton btn = null!;
    [Bound] private readonly MyButton boxBtn = null!;
    [Bound] private readonly PaintedLand picture = null!;
    [Bound] private readonly MyText title = null!, des = null!;
    [Bound] private readonly ProgressBar slider = null!;
    [Bound("Root/On/Slider/Label")] private readonly MyText sliderTxt = null!;

    private int landId;
    private float left;

    /// <summary>
    /// Sets each changing part on every call, so nothing stays behind from a land that the cell
    /// showed before.
    /// </summary>
    public void Show(int land, bool isLast)
    {
        landId = land;
        var lands = this.GetSystem<LandSystem>();
        var isUnlocked = this.GetModel<LandModel>().LandIsUnlock(land);
        var isReceived = SaveDataMgr.S.GetData<LandData>().GetLandReceive(land);
        // A locked land keeps the default value; the parts that depend on completeness are hidden
        // for it anyway.
        var progress = isUnlocked ? lands.GetProgress(land) : default;
        var isNextUnlocked = this.GetModel<LandModel>().LandIsUnlock(land + 1);

        Place(isLeft: land % 2 == 1);
        route.Node.Active = !isLast;
        route.Tint = isNextUnlocked ? Color.White : WayAhead;
        // Marks the furthest land reached: this one is unlocked and the next is not.
        frame.Node.Active = plane.Active = isUnlocked && !isNextUnlocked;

        picture.Show(land, isUnlocked ? LandView.Band : LandView.LockedBand);
        title.Value = lands.GetTitleByLandId(land);
        des.Value = lands.GetLevels(land);
        title.Color = Styles.Color(isUnlocked ? "ink" : "ink2");

        // A locked land shows the lock alone. An unlocked one shows the box button and slider
        // while incomplete, the box once complete, and the got mark after the box was received.
        lockImg.Active = !isUnlocked;
        got.Active = isUnlocked && isReceived;
        box.Active = isUnlocked && !isReceived && progress.IsComplete;
        boxBtn.Node.Active = isUnlocked && !isReceived && !progress.IsComplete;
        slider.Node.Active = isUnlocked && !progress.IsComplete;
        slider.Value = progress.Share;
        sliderTxt.Value = $"{progress.Complete}/{progress.Levels}";
    }

    protected override void OnCreate()
    {
        PageBinding.Bind(this);
        // Taken once, before Place changes the sign; read later, it could be the mirrored
        // position.
        left = root.AnchoredPosition.X;
        btn.AddListener(OnBtn);
        boxBtn.AddListener(OnBoxBtn);
    }

    /// <summary>The lands stand to the left and to the right by turns.</summary>
    private void Place(bool isLeft)
    {
        // Land 1 stands at left and land 2 at -left, so the anchor's zero is the axis between
        // them.
        root.AnchoredPosition = root.AnchoredPosition with { X = isLeft ? left : -left };
        frame.PictureTurn = paper.PictureTurn = picture.PictureTurn = isLeft ? -Turn : Turn;
        on.Rotation = -paper.PictureTurn;
        way.Scale = new(isLeft ? 1 : -1, 1);
    }

    private void OnBtn()
    {
        AudioHelper.PlaySound(TapSound);
        var levels = SaveDataMgr.S.GetData<LevelsData>();
        // The tap depends on the land's first level passing HasLevel, not on the land being
        // unlocked. The land must have at least one level, or the index fails.
        if (levels.HasLevel(this.GetModel<LandModel>().GetLandLevels(landId)![0])) LandInfoPanel.Open(landId);
        else new DialogTxt(I18NMgr.GetCurStr(LanguageDefine.Beyond_Last_Level, levels.GetMaxLevel())).Send();
    }

    private void OnBoxBtn()
    {
        if (this.GetSystem<LandSystem>().LookIntoBox(landId) is { } reward)
            RewardTipPanel.Open(boxBtn.Node.Position - new Vector2(0, TipDrop), [reward], true);
    }
}
