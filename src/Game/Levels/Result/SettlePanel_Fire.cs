/*
 * Repeats a timer that puts a burst at a random place, and gives each burst a timer of its own
 * that destroys it. StartSpawning begins this, and StopSpawning or disabling the node ends it.
 * Stopping does not remove bursts that are already there, and after a disable StartSpawning has to
 * be called again.
 */
using System.Numerics;
using Cardwise.Host;

namespace MainGame;

/// <summary>Fireworks: again and again a short burst somewhere in the node's rectangle.</summary>
public sealed class SettlePanel_Fire : MyBehaviour
{
    private static readonly string[] Colors = ["#FFD75E", "#FF8A70", "#6CC8F5", "#FFF3DC"];

    private Tween? timer;

    /// <summary>What is shown in place of the sparks.</summary>
    public Node? spawnTemplate { get; set; }

    public float spawnInterval { get; set; } = 1;

    /// <summary>
    /// Should outlast the sparks: 0.1 seconds of burst and up to 1.3 of life make 1.4, so a shorter
    /// delay would cut them off.
    /// </summary>
    public float destroyDelay { get; set; } = 2;

    /// <summary>Off: the bursts come in the area that the next two give, in the world.</summary>
    public bool useOwnRectArea { get; set; } = true;

    public Vector2 areaSize { get; set; } = new(10, 10);

    public Vector2 areaCenter { get; set; }

    public void StartSpawning()
    {
        // Ends a timer that may be running, so that a second call does not double the bursts.
        StopSpawning();
        // The interval is read only here, so a new value takes effect with the next StartSpawning.
        timer = Tween.Delay(spawnInterval).SetLoops(-1).OnStep(SpawnRandomObject).BindTo(Node);
    }

    public void StopSpawning() => timer?.Kill();

    protected override void OnDisable() => StopSpawning();

    /// <summary>A place of the world.</summary>
    public Vector2 GetRandomPositionInArea()
    {
        var random = Engine.Current.Random;
        // Each part lies between -0.5 and 0.5 and is a share of the size, counted from the middle.
        // With an area 10 wide, 0.25 means 2.5 to the right of its centre.
        var offset = new Vector2(random.NextSingle() - 0.5f, random.NextSingle() - 0.5f);
        return useOwnRectArea ? Node.ToWorldPoint(Node.Rect.Middle + Node.Size * offset) : areaCenter + areaSize * offset;
    }

    private void SpawnRandomObject()
    {
        var place = GetRandomPositionInArea();
        // A template is copied under this node; without one, a burst in a random colour is built.
        var burst = spawnTemplate?.Copy(Node) ?? CreateBurst();
        (burst.Position, burst.Active) = (place, true);
        // The timer is bound to the burst, not to this node, so it belongs to that one burst and
        // StopSpawning does not touch it.
        Tween.Delay(destroyDelay, burst.Destroy).BindTo(burst);
    }

    private Node CreateBurst()
    {
        var burst = new Node("Burst", Node) { Size = Vector2.Zero };
        burst.Add<Particles>().Style = CreateStyle(Engine.Current.Random.Pick(Colors));
        return burst;
    }

    /// <summary>
    /// Sparks start pale, reach the given colour at 0.3 of their life and keep it while they fade
    /// out.
    /// </summary>
    private static ParticleStyle CreateStyle(string color) => new()
    {
        Sprite = "spark", Rate = 0, Burst = 28, Duration = 0.1f, Lifetime = new(0.7f, 1.3f), Speed = new(120, 520), Drag = 0.9f,
        Gravity = new(0, -160), Size = new(14, 34), EndSize = 0.3f, Glows = true,
        Colors = new(new ColorStop(0, Styles.Color("#FFF6C8")), new ColorStop(0.3f, Styles.Color(color)), new ColorStop(1, Styles.Color(color).Fade(0))),
    };
}
