using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>Counts down the time for which rewards are doubled, and goes at its end. Wake it while they are.</summary>
public sealed class DoubleRewardBadge : MyBehaviour
{
    [Bound] private readonly MyText txtDoubleTaskRemainTime = null!;

    private Tween? timer;

    /// <summary>Says "5m 20s" instead of "5:20".</summary>
    public bool namesUnits { get; set; }

    /// <summary>What it means is explained above it, as below there is something to read.</summary>
    public bool explainsAbove { get; set; }

    public override void AutoRefresh()
    {
        var seconds = this.GetModel<ItemModel>().GetTaskDounlleRemainTime();
        txtDoubleTaskRemainTime.Value = namesUnits ? DateHelper.FormatLeftTimeTwo((int)seconds) : DateHelper.FormatMinutesAndSeconds((int)seconds);
        if (seconds <= 0) Node.Active = false;
    }

    protected override void OnCreate()
    {
        PageBinding.Bind(this);
        Node.Get<MyButton>()!.Clicked += OnDoubleDetialClick;
    }

    protected override void OnEnable() => timer = TweenHelper.AddTimer(-1, 1, AutoRefresh, Node);

    protected override void OnDisable() => timer?.Kill();

    private void OnDoubleDetialClick()
    {
        var middle = Node.ToWorldPoint(new((0.5f - Node.Pivot.X) * Node.Width, 0));
        DoubleToolTipPanel.Open(middle, I18NMgr.GetCurStr(LanguageDefine.toptask_double_guide), explainsAbove, Node.Height / 2);
    }
}
