/*
 * Shows one land's totals, a grid of its levels and the state of its box. Opening stores the land
 * id first, because each later step reads it, then fills the page and offers the box straight away
 * if it is due. BoxPanel calls back into TakeBox, which has LandSystem hand out the reward, and
 * the closing step sends BonusBoxReceive, to which this panel answers by drawing the box icon
 * again.
 */
using System.Numerics;
using Cardwise.Host;
using Cardwise.Landscapes;
using ZendaFramework;

namespace MainGame;

/// <summary>The levels of a land, and the box that waits for whoever completes all of them.</summary>
[UIInfoConfig(nameof(LandInfoPanel))]
public sealed class LandInfoPanel : AbstractPanel
{
    /// <summary>The first lands have no bonus goals.</summary>
    private const int LastLandWithoutGoals = 2;

    [Bound] private readonly PaintedLand picture = null!;
    [Bound] private readonly MyText title = null!, starTxt = null!, bonusTxt = null!;
    [Bound] private readonly MyButton backBtn = null!, boxBtn = null!, progressBtn = null!;
    [Bound("SafeArea/Header/Bonus")] private readonly Node bonus = null!;
    [Bound] private readonly Image boxIcon = null!;
    [Bound("SafeArea/Header/ProgressBtn")] private readonly ProgressBar progressSlider = null!;
    [Bound("SafeArea/Header/ProgressBtn/Label")] private readonly MyText progressTxt = null!;
    [Bound] private readonly UGridListView listView = null!;

    private int landId;

    private LandSystem Lands => this.GetSystem<LandSystem>();

    /// <summary>
    /// Read from the saved data at each use, so the icon and the taps follow as soon as
    /// LandSystem.TakeBox has marked the land.
    /// </summary>
    private bool IsReceived => SaveDataMgr.S.GetData<LandData>().GetLandReceive(landId);

    public static void Open(int landId) => UIMgr.S.OpenPanel<LandInfoPanel>(landId);

    protected override void OnPanelOpen(object?[]? args)
    {
        base.OnPanelOpen(args);
        landId = ListHelper.TryGet<int>(args, 0);
        picture.Show(landId, LandView.Band);
        title.Value = Lands.GetTitleByLandId(landId);
        ShowProgress();
        ShowLevels();
        ShowBox();
        TryOpenBox();
    }

    protected override void AddEvent()
    {
        base.AddEvent();
        OnClick(backBtn, () => CloseSelfPanel("Close", 0));
        OnClick(boxBtn, OnBoxBtn);
        OnClick(progressBtn, OnProgressBtn);
        RegisterEvent(EventID.BonusBoxReceive, (_, _) => ShowBox());
    }

    private void ShowProgress()
    {
        var progress = Lands.GetProgress(landId);
        starTxt.Value = $"{progress.Stars}/{progress.Levels * LevelStars.All}";
        // Goals counts the land's levels with a bonusType other than 0. Without such levels the
        // counter is hidden, so its "0/0" is not seen.
        bonus.Active = progress.Goals > 0;
        bonusTxt.Value = $"{progress.ReachedGoals}/{progress.Goals}";
        progressTxt.Value = $"{progress.Complete}/{progress.Levels}";
        progressSlider.Value = progress.Share;
    }

    /// <summary>A long list begins at the level that the player is at.</summary>
    private void ShowLevels()
    {
        // A land without levels gives an empty grid.
        var levels = this.GetModel<LandModel>().GetLandLevels(landId) ?? [];
        listView.SetCellRenderAction((cell, index) => cell.Get<LandInfoItem>()!.Show(levels[index], landId));
        listView.SetDataCount(levels.Count);
        // The index is -1 when the current level lies in another land and 0 when it is the first
        // here; both leave the list at its top. With levels 11 to 25 in order, level 13 has index
        // 2 and is jumped to.
        if (levels.IndexOf(SaveDataMgr.S.GetData<LevelsData>().GetCurLevel()) is > 0 and var current) listView.Jump2Index(current);
    }

    private void ShowBox() => boxIcon.SpriteName = IsReceived ? "box1_open" : "box1_close";

    /// <summary>False when the land is not complete, or its box was taken.</summary>
    private bool TryOpenBox()
    {
        if (!this.GetSystem<LevelSystem>().CanReiveBox(landId)) return false;
        BoxPanel.Open(Lands.GetBox(landId), "OrangeBox", TakeBox);
        return true;
    }

    /// <summary>
    /// LandSystem checks once more whether the box is due. If it gives null, the box screen closes
    /// at once; otherwise Close is handed to RewardPanel.
    /// </summary>
    private void TakeBox(BoxPanel screen)
    {
        if (Lands.TakeBox(landId) is { } reward) RewardPanel.Open([reward], null, Close);
        else Close();

        void Close()
        {
            // The land is marked as received before this runs, so ShowBox finds the open box when
            // the event arrives.
            screen.CloseSelfPanel();
            SendEvent(EventID.BonusBoxReceive);
        }
    }

    private void OnBoxBtn()
    {
        AudioHelper.PlaySound(1);
        // A box already taken does nothing more, and one that is due opens. Only an incomplete
        // land gets the message below, with a look at the reward that does not take it.
        if (IsReceived || TryOpenBox()) return;
        new DialogTxt(I18NMgr.GetCurStr(LanguageDefine.Landscape_Pic_Complete_Pop)).Send();
        if (Lands.LookIntoBox(landId) is { } reward)
            RewardTipPanel.Open(boxBtn.Node.Position - new Vector2(0, boxBtn.Node.Height / 2), [reward], true);
    }

    private void OnProgressBtn()
    {
        var words = landId <= LastLandWithoutGoals ? LanguageDefine.profile_perfect_pass_toast1 : LanguageDefine.profile_perfect_pass_toast2;
        GameTipPanel.Open(progressBtn.Node.Position, I18NMgr.GetCurStr(words), distance: progressBtn.Node.Height / 2);
    }
}
