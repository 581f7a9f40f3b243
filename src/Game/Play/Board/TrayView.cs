using System.Numerics;
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>The tray on the screen: nine places, and behind a valid word a golden plate with what its points are multiplied by.</summary>
public sealed class TrayView : MyBehaviour
{
    private const float PlaceWidth = 91.5f;
    private const float PlateMargin = 102;
    private const float PlateMarginAlone = 28;

    /// <summary>Sparks a second, by the tier of a word that a head card leads.</summary>
    private static readonly int[] HeadRates = [3, 6, 15];

    private static readonly ParticleStyle HeadSparks = new()
    {
        Sprite = "twinkle", Rate = 1, Burst = 5, MostAtOnce = 32, Lifetime = new(0.8f, 1.3f), Shape = EmissionShape.Rectangle, Speed = new(70, 170), Spread = 40,
        Size = new(52, 86), EndSize = 0.4f, Spin = new(-120, 120), Colors = CardBurst.Fading("#FFC53A"),
    };

    [Bound] private readonly Particles head = null!;
    [Bound] private readonly Node places = null!;
    [Bound] private readonly Node plate = null!;
    [Bound] private readonly MyText multiple = null!;
    [Bound] private readonly Node selectLight = null!;

    private int shownCards;
    private int headTier = -1;

    public Vector2 GeIndexPos(int slot) => places.Children[slot].ToWorldPoint(places.Children[slot].Rect.Middle);

    /// <summary>Shows the plate behind a valid word of that many cards; 0 hides it.</summary>
    public void SetMultiple(int cards, int by, bool hasHead)
    {
        plate.Active = cards > 1;
        multiple.Node.Active = by > 1;
        multiple.Value = $"×{by}";
        if (cards > 1 && cards != shownCards)
        {
            plate.KillTweens();
            plate.Width = cards * PlaceWidth + (by > 1 ? PlateMargin : PlateMarginAlone);
            plate.Scale = new(1, 0.9f);
            plate.ScaleTo(1, 0.2f).SetEase(Ease.OutBack);
        }
        shownCards = cards;
        PlayHead(cards > 1 && hasHead, by);
    }

    /// <summary>The rim glows while the tray is full.</summary>
    public void SetSelectLightState(bool on) => selectLight.Active = on;

    protected override void OnCreate() => PageBinding.Bind(this);

    /// <summary>A word led by a head card sounds brighter and sparkles more, the more it is worth.</summary>
    private void PlayHead(bool hasHead, int multiple)
    {
        var tier = !hasHead ? -1 : multiple switch { >= 3 and <= 5 => 1, >= 6 and <= 8 => 2, _ => 0 };
        if (tier == headTier) return;
        headTier = tier;
        head.Stop();
        if (tier < 0) return;
        (head.Style, head.RateScale) = (HeadSparks, HeadRates[tier]);
        head.Play();
        AudioHelper.PlaySoundByName($"head_index{tier}");
    }
}
