/*
 * Scatters coin images around the node and sends them along a bent path to a target. Fly chooses
 * how many, lets CreatCoin schedule one sequence per coin, and waits until the landings counted
 * through Land reach that number or time runs out. It then destroys the burst, recycles the node
 * and sends OnCoinFlyFinish. The coins list outlives a flight, so a node taken from the pool again
 * reuses its images, which OnFrame keeps turning.
 */
using System.Numerics;
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>A handful of coins that appear where they were won and fly to the coin counter. Lives in a pool.</summary>
public sealed class CoinEffect : Component
{
    private const int CoinItem = 1001;
    private const float MoveTime = 1;
    private const float FlyTime = 0.8f;
    private const float Bend = 60;
    private const float LongestWait = 5;
    private const float TurnsASecond = 2;

    private static readonly string[] Turn =
        ["coin", "coin-turn-1", "coin-turn-2", "coin-turn-3", "coin-turn-4", "coin-turn-5", "coin-turn-6", "coin-turn-7"];

    private static readonly ParticleStyle Boom = new()
    {
        Sprite = "twinkle", Rate = 0, Burst = 8, Duration = 0.1f, Lifetime = new(0.3f, 0.6f), Speed = new(120, 340), Drag = 0.7f,
        Size = new(20, 44), EndSize = 0.2f, Spin = new(-90, 90),
        Colors = new(new ColorStop(0, Styles.Color("#FFF6C8")), new ColorStop(0.6f, Styles.Color("#FFD75E")), new ColorStop(1, Styles.Color("#FFD75E/0"))),
    };

    private readonly List<Image> coins = [];

    /// <summary>
    /// Plays the whole effect and gives the node back to its pool. The counter hears of the first coin, so that it can count
    /// up while the others land. The end is told even when the node is destroyed on the way.
    /// </summary>
    public async Task Fly(Vector2 target, int coinNum)
    {
        // The limits are inclusive: 1000 gives 4 coins, 1001 gives 7, and 5001 gives 12.
        var (count, radius, appearTime) = coinNum switch
        {
            <= 1000 => (4, 80, 0.4f),
            <= 5000 => (7, 100, 0.4f),
            _ => (12, 120, 0.5f),
        };
        var landed = 0;
        var boom = CreateBoom(target);
        try
        {
            // With 4 coins they appear at 0, 0.1, 0.2 and 0.3 s, leave at 0.4, 0.6, 0.8 and 1.0 s,
            // and land one MoveTime later, from 1.4 to 2.0 s. The post-increment hands Land the
            // count before this coin, so the first gets 0.
            for (var i = 0; i < count; i++)
                CreatCoin(i, radius, target, i * appearTime / count, appearTime + i * FlyTime / count, () => Land(boom, landed++));
            await Wait.Until(() => landed == count, appearTime + LongestWait, Node);
            await Wait.Seconds(appearTime, Node);
            // The burst is made anew for each flight, so it must go before the node returns to the
            // pool.
            boom.Node.Destroy();
            GameObjectPoolMgr.S.Recycle(Node);
        }
        finally
        {
            EnumEventSystem.S.Send(EventID.OnCoinFlyFinish);
        }
    }

    protected override void OnFrame()
    {
        // Time gives 16 pictures a second, and each coin runs 3 ahead of the one before: at time
        // 0, coins 0 to 3 show pictures 0, 3, 6 and 1.
        for (var i = 0; i < coins.Count; i++)
            coins[i].SpriteName = Turn[(int)(Engine.Current.Clock.Time * TurnsASecond * Turn.Length + i * 3) % Turn.Length];
    }

    /// <param name="place">How many have landed before it.</param>
    private static void Land(Particles boom, int place)
    {
        boom.Play();
        if (place == 0) new ItemNumChangeEffect(CoinItem, FlyTime).Send();
        EnumEventSystem.S.Send(EventID.CoinEffectHit);
        AudioHelper.PlayInRow("add_coins", place);
        VibrateHelper.VibrateTest(1);
    }

    private void CreatCoin(int index, float radius, Vector2 target, float appearsAt, float fliesAt, Action landed)
    {
        // Indexes must rise from 0 without gaps, since an image is added only when the index
        // equals the list's length.
        if (index == coins.Count) coins.Add(new Node("Coin", Node).Add<Image>());
        var coin = coins[index].Node;
        coin.Size = new(72);
        coin.Scale = Vector2.Zero;
        coin.Active = true;
        coin.LocalPosition = GetRandomPointInCircle() * radius;
        // Read only after LocalPosition is set, because the path's middle is worked out from the
        // scattered place.
        var start = coin.Position;
        var middle = (start + target) / 2 + new Vector2(start.X > target.X ? -Bend : Bend, 0);
        new Sequence()
            .Insert(appearsAt, coin.ScaleTo(1, 0.15f).SetEase(Ease.OutBack))
            .Insert(fliesAt, coin.FollowPath([middle, target], MoveTime).SetEase(Ease.InOutCubic))
            .AppendCall(() =>
            {
                coin.Active = false;
                landed();
            })
            .BindTo(Node);
    }

    private Particles CreateBoom(Vector2 target)
    {
        var boom = new Node("Boom", Node) { Size = Vector2.Zero, Position = target }.Add<Particles>();
        boom.PlaysAtOnce = false;
        boom.Style = Boom;
        return boom;
    }

    private static Vector2 GetRandomPointInCircle()
    {
        var random = Engine.Current.Random;
        var (sin, cos) = MathF.SinCos(random.NextSingle() * MathF.Tau);
        // The square root spreads points evenly over the area: a draw of 0.25 gives half the
        // radius, which encloses a quarter of the circle.
        return new Vector2(cos, sin) * MathF.Sqrt(random.NextSingle());
    }
}
