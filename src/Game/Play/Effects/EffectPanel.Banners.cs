using System.Numerics;
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <remarks>What appears over the board for a moment.</remarks>
public sealed partial class EffectPanel
{
    private const int LostWordSeen = 5;
    private const int GoalReached = 30;

    private static readonly LanguageDefine[] PraiseWords =
        [LanguageDefine.Game_GoodWord_5, LanguageDefine.Game_GoodWord_6, LanguageDefine.Game_GoodWord_7, LanguageDefine.Game_GoodWord_8, LanguageDefine.Game_GoodWord_9];

    /// <summary>How strongly the device trembles for each praise; 0 for not at all.</summary>
    private static readonly int[] PraiseVibrations = [0, 0, 5, 5, 6];

    private static readonly string[] Bright = ["#FFD75E", "#FF8A70", "#6CC8F5", "#FFFFFF"];

    private Node? lastBanner;

    private static readonly string[] Flourishes = ["twinkle", "confetti-1", "petal", "confetti-4", "spark"];

    private Task Encourage(ComboType type, int index, string word) => type switch
    {
        _ when UIMgr.S.FindPanel<GamePanel>() == null => Task.CompletedTask,
        ComboType.lostWord => ShowLostWord(word),
        ComboType.StarEarned => ShowFirstStar(),
        _ => ShowPraise(Math.Clamp((int)type, 0, PraiseWords.Length - 1), index),
    };

    /// <summary>The better the word, the larger the praise and the more flies around it.</summary>
    private async Task ShowPraise(int bracket, int index)
    {
        var banner = Take("Praise");
        banner.LocalPosition = new(0, 480);
        banner.Find<MyText>("Word")!.Value = I18NMgr.S.GetCurrentLanguageStr(PraiseWords[bracket]);
        banner.Find<MyText>("Word")!.FontSize = 104 + 14 * bracket;
        banner.Find("Rays")!.Active = bracket > 0;
        banner.Find("Rays")!.RotateTo(40, 2.4f).SetEase(Ease.Linear);
        foreach (var color in Bright)
        {
            var bits = new Node("Bits", banner.Find("Burst")) { Size = Vector2.Zero }.Add<Particles>();
            bits.Style = CreateFlourish(Flourishes[Math.Max(0, index - 1) % Flourishes.Length], 3 + 3 * bracket, color);
            bits.Play();
        }
        if (PraiseVibrations[bracket] > 0) VibrateHelper.VibrateTest(PraiseVibrations[bracket]);
        await PopIn(banner, staySeconds: 0.9f);
    }

    private async Task ShowLostWord(string word)
    {
        var banner = Take("LostWord");
        banner.LocalPosition = new(0, 430);
        banner.Find<MyText>("Word")!.Value = word;
        VibrateHelper.VibrateTest(LostWordSeen);
        await PopIn(banner, staySeconds: 1.1f, turn: 0);
    }

    private async Task ShowFirstStar()
    {
        var banner = Take("FirstStar");
        banner.LocalPosition = new(0, 300);
        banner.Find("Rays")!.RotateTo(40, 2.4f).SetEase(Ease.Linear);
        AudioHelper.PlaySound(8);
        await PopIn(banner, staySeconds: 1.4f, turn: 0);
    }

    private async Task BonusGoalFly(Vector2 medal)
    {
        var banner = Take("Goal");
        banner.LocalPosition = new(0, 300);
        AudioHelper.PlaySound(GoalReached);
        VibrateHelper.VibrateTest(1);
        PopIn(banner, staySeconds: 1.9f, turn: 0).Forget();
        await Wait.Seconds(0.9f, Node);
        await BonusStarFly(medal, banner.Position);
    }

    private Task BonusStarFly(Vector2 medal) => BonusStarFly(medal, flyRoot.Position);

    private async Task BonusStarFly(Vector2 medal, Vector2 from)
    {
        const float seconds = 0.75f;
        var star = Take("GoalStar", from);
        AddTrail(star, 34);
        star.Scale = new(0.3f);
        star.ScaleTo(1, 0.25f).SetEase(Ease.OutBack);
        star.RotateTo(360, seconds);
        await star.FollowPath([Vector2.Lerp(from, medal, 0.45f) + new Vector2(170, 120), medal], seconds).Done;
        SendEvent(EventID.BonusGoalCompleteAnim);
        AudioHelper.PlaySound("3_3");
        await star.ScaleTo(0, 0.2f).Done;
        star.Destroy();
    }

    private async Task MagicWand()
    {
        var wand = Take("Wand");
        AudioHelper.PlaySoundByName("magicwand_use");
        var sparks = wand.Add<Particles>();
        sparks.Style = CreateFlourish("twinkle", 0, "#FFF3DC") with { Rate = 46, Duration = 1.6f };
        wand.Scale = new(0.3f);
        wand.ScaleTo(1.25f, 0.4f).SetEase(Ease.OutBack);
        wand.RotateTo(-24, 0.28f).SetLoops(6, LoopKind.Yoyo).SetEase(Ease.InOutSine);
        await Wait.Seconds(1.7f, Node);
        await wand.ScaleTo(0, 0.25f).SetEase(Ease.InBack).Done;
        wand.Destroy();
    }

    /// <summary>Shows a banner in place of the one before, so that a quick player is never left behind a pile of them.</summary>
    private async Task PopIn(Node banner, float staySeconds, float turn = 3)
    {
        var group = banner.GetOrAdd<Group>();
        group.BlocksTaps = false;
        if (lastBanner is { IsAlive: true } last) last.GetOrAdd<Group>().FadeTo(0, 0.12f).OnComplete(last.Destroy);
        lastBanner = banner;
        var size = banner.Scale.X;
        (banner.Scale, banner.Rotation) = (new(0.4f * size), 4 * turn);
        banner.RotateTo(turn, 0.3f).SetEase(Ease.OutBack);
        await banner.ScaleTo(size, 0.3f).SetEase(Ease.OutBack).Done;
        await Wait.Seconds(staySeconds, banner);
        group.FadeTo(0, 0.3f);
        await banner.MoveLocalYTo(banner.LocalPosition.Y + 60, 0.3f).SetEase(Ease.InQuad).Done;
        banner.Destroy();
    }

    private static ParticleStyle CreateFlourish(string sprite, int count, string color) => new()
    {
        Colors = new(new ColorStop(0, Styles.Color(color)), new ColorStop(0.7f, Styles.Color(color)), new ColorStop(1, Styles.Color(color).Fade(0))),
        Sprite = sprite, Rate = 0, Burst = count, Duration = 0.1f, Lifetime = new(0.7f, 1.5f), Shape = EmissionShape.Ring, ShapeSize = new Vector2(420, 120),
        Speed = new(120, 520), Gravity = new(0, -420), Drag = 0.5f, Size = new(22, 52), EndSize = 0.5f, Spin = new(-260, 260),
    };
}
