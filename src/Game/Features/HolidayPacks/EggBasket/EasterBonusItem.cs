/*
 * Draws one egg and handles its two buttons. After Init, each frame derives the egg's look from
 * the saved record and the server clock, and Show runs only when that look differs from the last
 * one drawn. A claim therefore needs no redraw call: the record changes, and the next frame sees
 * it. The round is kept from Init, so an egg of a finished round goes on showing its own state
 * after groupIndex has moved.
 */
using Cardwise.Host;
using TableDataConfig;
using ZendaFramework;

namespace MainGame;

/// <summary>One egg of the basket. It follows the record and the clock by itself.</summary>
public sealed class EasterBonusItem : MyBehaviour
{
    private const float EnterFrom = 100;
    private const float EnterSeconds = 0.35f;

    [Bound("Root")] private readonly Group rootCG = null!;
    [Bound] private readonly Image icon = null!;
    [Bound] private readonly MyButton iconBtn = null!, btn = null!;
    [Bound("Root/Btn/Label")] private readonly MyText btnTxt = null!;
    [Bound] private readonly Animator lockAni = null!;
    [Bound] private readonly Node redPoint = null!, got = null!, shine = null!;

    private EasterBasketPanel? panel;
    private int group, index, shownSeconds;
    /// <summary>
    /// Null until the first drawing, which lets Show tell an egg found claimed from one claimed
    /// just now.
    /// </summary>
    private Look? shown;

    private enum Look
    {
        Locked,
        Counting,
        Ready,
        Claimed,
    }

    private EasterBasketSystem Basket => this.GetSystem<EasterBasketSystem>();

    private HalloweenData25 Data => Basket.GetData();

    /// <summary>
    /// The first match wins: a claimed egg counts as claimed whatever its clock says, and a ready
    /// one is not shown as counting.
    /// </summary>
    private Look Now => Data.BonusCanReceive(group, index) switch
    {
        { IsClaimed: true } => Look.Claimed,
        { CanClaim: true } => Look.Ready,
        { HasTime: true } => Look.Counting,
        _ => Look.Locked,
    };

    public void Init(int round, int egg, EasterBasketPanel owner)
    {
        (group, index, panel) = (round, egg, owner);
        // Fills the bound fields, so it must come before their first use; the place is set even
        // earlier because the icon and the look depend on it.
        PageBinding.Bind(this);
        icon.SpriteName = $"pumpkin-{Data.GetBonusIcon(group, index)}";
        iconBtn.AddListener(OnIconBtn);
        btn.AddListener(OnBtn);
        RefreshBtn();
    }

    public void Enter(float delay)
    {
        var root = rootCG.Node;
        rootCG.Alpha = 0;
        root.AnchoredPosition = new(EnterFrom, 0);
        rootCG.FadeTo(1, EnterSeconds).SetDelay(delay);
        // The nudge at the end takes two loops, to 10 degrees and back, so the icon ends upright.
        root.MoveAnchoredXTo(0, EnterSeconds).SetDelay(delay).SetEase(Ease.OutBack)
            .OnComplete(() => icon.Node.RotateTo(10, 0.1f).SetLoops(2, LoopKind.Yoyo).SetEase(Ease.InOutSine));
    }

    protected override void OnFrame()
    {
        // Without Init there is no round or egg to look up.
        if (panel != null) RefreshBtn();
    }

    private void RefreshBtn()
    {
        var look = Now;
        if (look != shown) Show(look);
        if (look != Look.Counting) return;
        var seconds = (int)(Data.GetBonusTime(group, index) - Basket.GetServerTime()).TotalSeconds;
        // The frame rate is far above one a second, so the label is written only when the whole
        // second changes; 299.9 seconds left count as 299.
        if (seconds != shownSeconds) btnTxt.Value = DateHelper.FormatLeftTimeTwo(shownSeconds = seconds);
    }

    private void Show(Look look)
    {
        btnTxt.Value = I18NMgr.GetCurStr(look == Look.Claimed ? LanguageDefine.reward_claimed : LanguageDefine.word_mission_state2);
        btn.SetColor(look == Look.Ready ? "green" : "grey");
        redPoint.Active = shine.Active = look == Look.Ready;
        got.Active = look == Look.Claimed;
        // What changes before the player's eyes moves; what he finds at the opening just stands.
        if (shown == Look.Locked) lockAni.Play("Open");
        else lockAni.Node.Active = look == Look.Locked;
        // An egg already claimed at the first drawing is shown empty, without the burst.
        if (look == Look.Claimed) Get<Animator>()!.Play(shown == null ? "Empty" : "Burst");
        (shown, shownSeconds) = (look, -1);
    }

    private void OnBtn()
    {
        // TryClaim checks readiness itself and gives null otherwise; the branches below only tell
        // the player why. A claimed egg gets no answer.
        if (Basket.TryClaim(group, index) is { } rewards) panel!.OpenEggPanel(group, rewards).Forget();
        else if (Now == Look.Counting) new DialogTxt(I18NMgr.GetCurStr(LanguageDefine.holiday_wait_toast)).Send();
        else if (Now == Look.Locked)
        {
            lockAni.Play("Shake");
            new DialogTxt(I18NMgr.GetCurStr(LanguageDefine.holiday_previous_toast)).Send();
        }
    }

    private void OnIconBtn()
    {
        // The eggs of a finished round are still on their way out.
        if (group != Data.groupIndex) return;
        // GetBonusConfigIds answers for the current round alone, which is why other rounds have
        // been turned away above.
        var bonus = HolidayOffers.Table<EasterBasketBonusConfig>().data[Basket.GetBonusConfigIds()[index]];
        List<(int, string?)> contents = [(bonus.prop1_id, PackSeriesPanel.FormatRange(bonus.prop1_show))];
        if (bonus.prop2_id != 0) contents.Add((bonus.prop2_id, PackSeriesPanel.FormatRange(bonus.prop2_show)));
        RewardTipIAPPanel.Open(icon.Node.Position, contents);
    }
}
