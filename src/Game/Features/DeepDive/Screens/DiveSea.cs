using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>The water behind the path, which moves more slowly than it, and the fish in it.</summary>
public sealed class DiveSea : MyBehaviour
{
    private const int FewestFish = 5, MostFish = 10, Skins = 4;
    private const float SwimSeconds = 6, SwimDistance = 300;

    [Bound("+transFish")] private readonly Node fishTemplate = null!;

    private ScrollView scroll = null!;

    /// <summary>The share of the hidden water that comes into view on the whole way up.</summary>
    public float parallaxFactor { get; set; } = 0.5f;

    public void ReleaseFish()
    {
        for (var left = RandomHelper.Range(FewestFish, MostFish + 1); left > 0; left--)
        {
            var fish = fishTemplate.Copy(Node, "Fish");
            fish.Active = true;
            fish.AnchoredPosition = new(RandomHelper.Range(-300f, 300f), RandomHelper.Range(-1150f, 500f));
            var rig = fish.Get<Rig>()!;
            rig.SetSkin($"fish{RandomHelper.Range(1, Skins + 1)}");
            rig.Play(Toss() ? "animation" : "animation2", loops: true);
            Swim(fish, size: RandomHelper.Range(0.8f, 1.2f), side: Toss() ? -1 : 1);
        }
    }

    protected override void OnCreate()
    {
        PageBinding.Bind(this);
        scroll = Node.GetAbove<ScrollView>()!;
    }

    protected override void OnLateFrame()
    {
        var hidden = MathF.Max(0, Node.Height - scroll.Viewport.Height);
        Node.AnchoredPosition = new(0, -Math.Clamp(scroll.VerticalPosition, 0, 1) * hidden * parallaxFactor);
    }

    private static bool Toss() => RandomHelper.Range(0, 2) == 0;

    /// <summary>To one side, past its start to the other, and the same way back; always head first.</summary>
    private static void Swim(Node fish, float size, int side)
    {
        fish.Scale = new(side * size, size);
        var (start, reach, seconds) = (fish.AnchoredPosition.X, side * size * SwimDistance, SwimSeconds / size);
        new Sequence()
            .Append(Tween.Float(start, start + reach, seconds, MoveTo).SetEase(Ease.InOutSine))
            .Append(Tween.Float(start + reach, start - reach, seconds, MoveTo).SetEase(Ease.InOutSine))
            .SetDelay(RandomHelper.Range(0f, 2f)).SetLoops(-1, LoopKind.Yoyo).BindTo(fish);

        void MoveTo(float x)
        {
            if (x != fish.AnchoredPosition.X) fish.Scale = new(MathF.CopySign(size, x - fish.AnchoredPosition.X), size);
            fish.AnchoredPosition = fish.AnchoredPosition with { X = x };
        }
    }
}
