/*
 * Shows the stars collected towards the next box beside a sample of its contents, without giving
 * the player anything. All of it is computed once on opening: progress from StarBoxSystem, a trial
 * draw from BoxSystem and, while the deep-dive journey runs, the tier's extra reward. One button
 * just closes the screen, the other also leads on to the current level.
 */
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>How far the next star box is, and what it may hold.</summary>
[UIInfoConfig(nameof(BoxInfoPanel))]
public sealed class BoxInfoPanel : AbstractPanel
{
    [Bound("Sheet/Close")] private readonly MyButton closeBtn = null!;
    [Bound] private readonly MyButton btn = null!;
    [Bound("Sheet/Bar")] private readonly ProgressBar slider = null!;
    [Bound("Sheet/Bar/Label")] private readonly MyText sliderTxt = null!;
    [Bound("Sheet/Des")] private readonly MyText des = null!;
    [Bound("Sheet/Rewards/Reward1")] private readonly Node reward1 = null!;

    public static void Open(StarBoxBaseConfig tier) => UIMgr.S.OpenPanel<BoxInfoPanel>(tier);

    protected override void OnPanelOpen(object?[]? args)
    {
        base.OnPanelOpen(args);
        var boxes = this.GetSystem<StarBoxSystem>();
        var tier = ListHelper.TryGet<StarBoxBaseConfig>(args, 0) ?? boxes.CanReward().Tier;
        var (current, need) = boxes.GetProgress();
        // The cast keeps the fraction: 4 of 9 stars give about 0.44, where whole-number division
        // would give 0.
        slider.Value = (float)current / need;
        sliderTxt.Value = $"{Figures.Write(current)}/{Figures.Write(need)}";

        if (!SaveDataMgr.S.GetData<LevelsData>().HasStarsLeft()) des.Value = I18NMgr.GetCurStr(LanguageDefine.Home_Starbox_NoStars);

        // A fresh random draw, so the box may later give something else. Null when the box has no
        // row, or no item with any weight at the player's level.
        var drawn = this.GetSystem<BoxSystem>().OpenBox(tier.boxId, ItemReason.StarBox, review: false);
        reward1.Active = drawn != null;
        if (drawn != null) Show(reward1, drawn);
        if (tier.extra_reward.Length == 2 && this.GetSystem<DeepDiveJourneySystem>().IsActive()) Show(reward1.Copy(reward1.Parent), tier.extra_reward);
    }

    protected override void AddEvent()
    {
        base.AddEvent();
        OnClick(closeBtn, Close);
        OnClick(btn, () =>
        {
            Close();
            SelectLevelPanel.Open(SaveDataMgr.S.GetData<LevelsData>().GetCurLevel());
        });
    }

    private void Show(Node place, int[] reward)
    {
        place.Active = true;
        place.Find<Image>("Icon")!.SpriteName = this.GetModel<ItemModel>().GetItemIconStr(reward[0]);
        place.Find<MyText>("Count")!.Value = Figures.Write(reward[1]);
    }

    private void Close()
    {
        AudioHelper.PlaySound(2);
        CloseSelfPanel("Close", 0);
    }
}
