/*
 * Shows a letter that may carry a gift, and claims the gift when the player closes it. Open passes
 * its values by position and OnPanelOpen reads them back in the same order, so the two must change
 * together. Both closing buttons lead to OnCloseBtn, which claims, closes and ends in GoOn, at
 * once or by way of the reward panel.
 */
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>A letter with a gift, which closing it hands over.</summary>
[UIInfoConfig(nameof(SorryPanel))]
public sealed class SorryPanel : AbstractPanel
{
    /// <summary>The most that the paper takes up; a longer letter scrolls.</summary>
    private const float HeightWithGift = 858, HeightAlone = 1100;

    /// <summary>What stands around the words on the paper, and around the paper on the sheet.</summary>
    private const float PaperRim = 272, RimWithGift = 562, RimAlone = 320;

    [Bound("Sheet/Ribbon/Label")] private readonly MyText title = null!;
    [Bound] private readonly MyText des = null!;
    [Bound] private readonly Node sheet = null!, textConnect = null!, reward = null!;
    [Bound] private readonly MyButton rewardBtn = null!, closeBtn = null!;
    [Bound("Sheet/CloseBtn/Label")] private readonly MyText closeTxt = null!;
    [Bound("Sheet/Close")] private readonly MyButton cross = null!;

    private List<(int Item, int Count)> rewards = [];
    private string id = "";
    private bool isFirst;

    /// <param name="isFirst">The game has just started.</param>
    public static void Open(CompensationInfo gift, bool isFirst) =>
        UIMgr.S.OpenPanel<SorryPanel>(gift.title, gift.des, gift.reward.Select(item => (item.Key, item.Value)).ToList(), gift.id, isFirst);

    protected override void OnPanelOpen(object?[]? args)
    {
        base.OnPanelOpen(args);
        title.IsRich = des.IsRich = false;
        title.Value = ListHelper.TryGet(args, 0, "");
        des.Value = ListHelper.TryGet(args, 1, "").ReplaceLineEndings("\n");
        rewards = ListHelper.TryGet<List<(int, int)>>(args, 2, []);
        id = ListHelper.TryGet(args, 3, "");
        isFirst = ListHelper.TryGet(args, 4, false);
        // The two heights below depend on this, so it has to be set before them.
        reward.Active = rewards.Count > 0;
        // With a gift, text 400 high gives 272 + 400 = 672 and a sheet of 672 + 562 = 1234; text
        // 700 high would give 972 and is held at 858.
        textConnect.Height = Math.Min(reward.Active ? HeightWithGift : HeightAlone, PaperRim + des.PreferredSizeFor(des.Node.Width).Y);
        sheet.Height = textConnect.Height + (reward.Active ? RimWithGift : RimAlone);
        if (reward.Active) closeTxt.SetKeyValue(LanguageDefine.Home_Coinbox_Pop_Collect);
    }

    protected override void AddEvent()
    {
        base.AddEvent();
        OnClick(rewardBtn, () => RewardTipPanel.Open(rewardBtn.Node.Position, rewards));
        OnClick(closeBtn, OnCloseBtn);
        OnClick(cross, OnCloseBtn);
    }

    private void OnCloseBtn()
    {
        // Receive stands first so that it is called for a letter without a gift too; the reward
        // panel needs both its yes and a list that is not empty.
        var hasItems = this.GetSystem<CompensationSystem>().Receive(id, rewards) && rewards.Count > 0;
        CloseSelfPanel();
        if (hasItems) RewardPanel.Open(rewards, GoOn);
        else GoOn();
    }

    private void GoOn() => new TryHomepanelGuide(isFirst).Send();
}
