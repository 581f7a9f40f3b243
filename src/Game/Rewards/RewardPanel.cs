using System.Numerics;
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>
/// Shows what the player has just been given; it is his already. What else comes in meanwhile joins it, so that one tap takes
/// all.
/// </summary>
[UIInfoConfig(nameof(RewardPanel))]
public sealed class RewardPanel : AbstractPanel
{
    private const int InLine = 3;
    private const float Gap = 20;

    /// <summary>In heights of a tile.</summary>
    private const float LineGap = 0.36f;

    /// <summary>In a single line of three the middle one stands a little higher.</summary>
    private const float MiddleLift = 30;

    private const int RewardShown = 4;

    [Bound] private readonly Node rewardContent = null!;
    [Bound("Templates/Reward")] private readonly Node rewardItemTemplate = null!;
    [Bound] private readonly MyButton claimBtn = null!;
    [Bound("SafeArea/Top/Title/Label")] private readonly MyText title = null!;

    private readonly List<(int Item, int Count)> rewards = [];
    private readonly List<RewardItem> tiles = [];
    private string titleTxt = "";
    private Action? closeBackBack;

    public IReadOnlyList<(int Item, int Count)> Shown => rewards;

    /// <summary>Shows what the player has just been given. While such a popup is open, the rewards join it.</summary>
    /// <param name="close">Runs when the player has taken it.</param>
    /// <param name="open">Runs when it is shown.</param>
    public static void Open(List<(int Item, int Count)> rewards, Action? close, Action? open = null, string? title = null)
    {
        if (UIMgr.S.FindPanel<RewardPanel>() is { } shown) Fill(shown);
        else UIMgr.S.OpenPanel<RewardPanel>(Fill, null, title);

        void Fill(AbstractPanel panel)
        {
            var popup = (RewardPanel)panel;
            popup.AddData(rewards);
            popup.SetCloseCallBack(close);
            open?.Invoke();
        }
    }

    /// <summary>The first rewards are shown as they come, one tile each. What joins them raises the count of the items that are there.</summary>
    public void AddData(List<(int Item, int Count)> reward)
    {
        if (rewards.Count == 0) rewards.AddRange(reward);
        else reward.ForEach(Join);
        if (hasOpen) Refresh();
    }

    /// <summary>Runs when the player has taken the rewards. Everybody whose rewards joined in is told.</summary>
    public void SetCloseCallBack(Action? callBack) => closeBackBack += callBack;

    /// <summary>Dark from its first frame: it takes over from a box or the wheel, and the bright land would flash in between.</summary>
    protected override void OnUIInit()
    {
        base.OnUIInit();
        Get<Group>()!.Alpha = 1;
    }

    protected override void OnPanelOpen(object?[]? args)
    {
        base.OnPanelOpen(args);
        AudioHelper.PlaySound(RewardShown);
        titleTxt = ListHelper.TryGet(args, 1, "");
        AddData(ListHelper.TryGet<List<(int, int)>>(args, 0, []));
        VibrateHelper.VibrateTest(1);
    }

    protected override void AddEvent()
    {
        base.AddEvent();
        OnClick(claimBtn, OnClaim);
    }

    private void Join((int Item, int Count) reward)
    {
        var row = rewards.FindIndex(known => known.Item == reward.Item);
        if (row < 0) rewards.Add(reward);
        else rewards[row] = (reward.Item, rewards[row].Count + reward.Count);
    }

    private void Refresh()
    {
        title.Value = titleTxt != "" ? titleTxt : I18NMgr.GetCurStr(LanguageDefine.Home_Wheel_Reward_Title);
        foreach (var tile in tiles) tile.Node.Destroy();
        tiles.Clear();
        var scale = rewards.Count <= InLine ? 0.7f : rewards.Count <= 2 * InLine ? 0.55f : 0.4f;
        var size = rewardItemTemplate.Size * scale;
        var top = ((rewards.Count + InLine - 1) / InLine - 1) * (Gap + size.Y) / 2;
        for (var i = 0; i < rewards.Count; i++)
        {
            var (line, place) = (i / InLine, i % InLine);
            var inLine = Math.Min(rewards.Count - line * InLine, InLine);
            var lift = rewards.Count == InLine && place == 1 ? MiddleLift : 0;
            AddTile(rewards[i], scale, new((place - (inLine - 1) / 2f) * (Gap + size.X), top - line * (1 + LineGap) * size.Y + lift));
        }
    }

    private void AddTile((int Item, int Count) reward, float scale, Vector2 place)
    {
        var node = rewardItemTemplate.Copy(rewardContent);
        (node.AnchoredPosition, node.Scale) = (place, new(scale));
        var tile = node.Get<RewardItem>()!;
        tile.Init(reward.Item, reward.Count);
        tiles.Add(tile);
    }

    private void OnClaim()
    {
        AudioHelper.PlaySound(1);
        CloseSelfPanel();
        new RewardFly([.. rewards]).Send();
        closeBackBack?.Invoke();
    }
}
