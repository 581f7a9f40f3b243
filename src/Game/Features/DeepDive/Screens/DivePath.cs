using Cardwise.Host;
using TableDataConfig;
using ZendaFramework;

namespace MainGame;

/// <summary>The shells that lead from the sea bed up to the wreck, left and right in turn. The wreck's index follows the last shell's.</summary>
public sealed class DivePath : MyBehaviour
{
    private const float Aside = 240, Rise = 220;

    /// <summary>The room below the first shell and above the last.</summary>
    private const float Foot = 280, Head = 1260;

    private const float RiseSeconds = 0.5f, SinkSeconds = 0.8f, ResetDelay = 0.05f, RedrawAfter = 0.55f, SettleSeconds = 0.25f;

    [Bound(".")] private readonly ScrollView scroll = null!;
    [Bound("Content")] private readonly Node content = null!;
    [Bound("Content/Trail")] private readonly DiveTrail trail = null!;
    [Bound("Content/Shine")] private readonly Node shine = null!;
    [Bound("Content/+transPoints")] private readonly Node points = null!;
    [Bound("Content/Wreck")] private readonly Node wreck = null!;
    [Bound("Content/Wreck/Chest")] private readonly Node chest = null!;
    [Bound("Content/Wreck/+btnGrandPrize")] private readonly DDJLockBtn grandPrizeBtn = null!;
    [Bound("Templates/Shell")] private readonly Node shellTemplate = null!;

    private readonly List<DDJStageItem> shells = [];
    private DDJMainClass? grandPrize;

    public IReadOnlyList<DDJStageItem> Shells => shells;

    public bool IsDragged => scroll.IsDragged;

    /// <summary>Lays the path out with everything on it open, and shows its foot.</summary>
    public void Build(IReadOnlyList<DDJMainClass> nodes, DDJMainClass? last, Action<int, DDJLockBtn> onTap)
    {
        content.Height = Foot + Rise * (nodes.Count - 1) + Head;
        foreach (var (index, node) in nodes.Index())
        {
            var shell = shellTemplate.Copy(points, $"Shell{index + 1}").Get<DDJStageItem>()!;
            shell.Node.LocalPosition = new(index % 2 == 0 ? -Aside : Aside, Foot + Rise * index);
            shell.Node.MoveToBack();
            shell.SetOnButtonClickCallback((tapped, view) => onTap(tapped, view.Button));
            shell.InitData(index, node, isCompleted: false, isLocked: false);
            shells.Add(shell);
        }
        grandPrize = last;
        wreck.Active = last != null;
        scroll.VerticalPosition = 0;
        if (last == null) return;
        trail.Join([.. shells.Select(shell => shell.Node), grandPrizeBtn.Node]);
        grandPrizeBtn.SetData(last, isLocked: false, isCompleted: false);
        grandPrizeBtn.SetLocingAnimName("Nolock");
        grandPrizeBtn.Get<MyButton>()!.AddListener(() => onTap(shells.Count, grandPrizeBtn));
    }

    public void Show(int stage)
    {
        if (grandPrize == null) return;
        foreach (var shell in shells) shell.UpdateItem(stage);
        grandPrizeBtn.SetData(grandPrize, isLocked: stage < shells.Count, isCompleted: false);
        LightUp(stage);
    }

    /// <summary>The lock of the next node stays until the player has taken his reward: see <see cref="Unlock"/>.</summary>
    public void ShowClaimedBefore(int stage)
    {
        foreach (var shell in shells.Take(stage)) shell.UpdateItem(stage);
        if (stage > shells.Count) grandPrizeBtn.SetCompleted(true);
        shine.Active = false;
    }

    /// <summary>The path rises with the player, or the next node would soon lie out of sight.</summary>
    public void Unlock(int index)
    {
        var button = index < shells.Count ? shells[index].Button : grandPrizeBtn;
        if (button.IsLocked) button.TryToUnlock();
        LightUp(index);
        scroll.Stop();
        TweenHelper.DoScrollVertical(scroll, PlaceOf(index), RiseSeconds).SetEase(Ease.OutQuad).BindTo(Node);
    }

    public void ScrollTo(int stage) => scroll.VerticalPosition = PlaceOf(stage);

    /// <summary>Sinks to the sea bed, where the shells fill again.</summary>
    public async Task StartOver()
    {
        scroll.Stop();
        TweenHelper.DoScrollVertical(scroll, 0, SinkSeconds).SetEase(Ease.OutQuad).BindTo(Node);
        await Wait.Seconds(SinkSeconds + ResetDelay, Node);
        foreach (var shell in shells) shell.PlayRestAnim();
        await Wait.Seconds(RedrawAfter, Node);
        Show(0);
        shells.FirstOrDefault()?.TryToUnlock();
        await Wait.Seconds(SettleSeconds, Node);
    }

    protected override void OnCreate() => PageBinding.Bind(this);

    /// <summary>Of the scroll view when that node is the next one.</summary>
    private float PlaceOf(int stage)
    {
        if (stage == 0) return 0;
        var target = stage < shells.Count ? shells[stage].Node : wreck;
        return Math.Clamp((content.ToLocal(target.Position).Y - content.Rect.Min.Y) / content.Height, 0, 1);
    }

    private void LightUp(int stage)
    {
        shine.Position = (stage < shells.Count ? shells[stage].Node : chest).Position;
        shine.Active = true;
        trail.ShowGone(stage);
    }
}
