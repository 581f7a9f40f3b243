/*
 * Simulates and draws particles held in one array, of which the first Count entries are out. Play
 * emits a burst; each frame then ages and moves what is out, emits what the rate has made due and
 * stops once the duration is over. Stopping ends only the emission, so movement goes on until the
 * last particle dies, while disabling also clears them. Positions are in the world, so a moving
 * node leaves its particles behind unless the style follows it.
 */
using System.Numerics;
using SkiaSharp;

namespace Cardwise.Host;

/// <summary>Small pictures that come out of a node, move and fade.</summary>
public sealed class Particles : Graphic
{
    private Particle[] particles = [];
    private ParticleStyle style = new();
    private ParticleLooks? looks;
    private Vector2 lastPosition;
    private float playedFor;
    /// <summary>
    /// Particles owed by the rate, with the fraction that is carried over to the next frame.
    /// </summary>
    private float due;

    public Particles() => TakesTaps = false;

    public ParticleStyle Style
    {
        get => style;
        set
        {
            style = value;
            // The looks are sampled from the style, so they are built again at the next use.
            looks = null;
        }
    }

    /// <summary>Begins whenever the node becomes active.</summary>
    public bool PlaysAtOnce { get; set; } = true;

    /// <summary>Multiplies the style's rate.</summary>
    public float RateScale { get; set; } = 1;

    /// <summary>New particles still come.</summary>
    public bool IsPlaying { get; private set; }

    /// <summary>How many are out.</summary>
    public int Count { get; private set; }

    private ParticleLooks Looks => looks ??= new(style);

    private static Random Random => Engine.Current.Random;

    /// <summary>Starts from the beginning; particles that are out stay.</summary>
    public void Play()
    {
        IsPlaying = true;
        playedFor = due = 0;
        lastPosition = Node.Position;
        for (var i = 0; i < style.Burst; i++) Emit();
    }

    /// <summary>No new particles; those that are out live to their end.</summary>
    public void Stop() => IsPlaying = false;

    /// <summary>Takes away all particles that are out.</summary>
    public void Clear() => Count = 0;

    protected internal override void OnEnable()
    {
        if (PlaysAtOnce) Play();
    }

    protected internal override void OnDisable()
    {
        Stop();
        Clear();
    }

    /// <summary>
    /// The copy starts empty and stopped, with an array that it does not share with the original.
    /// </summary>
    protected internal override void OnCopied(Component original) => (particles, Count, IsPlaying) = ([], 0, false);

    protected internal override void OnFrame()
    {
        var seconds = Engine.Current.Clock.DeltaTime;
        // Moves before emitting, so that new particles are first drawn at age 0, and before the
        // check, so that old ones still die after a stop.
        Move(seconds);
        if (!IsPlaying) return;
        playedFor += seconds;
        due += seconds * style.Rate * RateScale;
        // At a rate of 10, a frame of 0.25 seconds makes 2.5 due: two come now and 0.5 stays.
        for (; due >= 1; due--) Emit();
        if (style.Duration > 0 && playedFor >= style.Duration) Stop();
    }

    internal override SKRect GetPlace(in FrameView view)
    {
        if (Count == 0) return SKRect.Empty;
        var bounds = Looks.Picture.Bounds;
        // Half the diagonal, as it may be turned.
        var reachOfSize = new Vector2(1, bounds.Height / bounds.Width).Length() / 2 * Math.Max(1, style.EndSize) * Math.Abs(Node.WorldPlace.Scale.X);
        var extent = new Extent();
        // A square picture reaches 0.71 of its size, so one of size 20 gets a radius of about 14
        // before growth and scale.
        foreach (var particle in particles.AsSpan(0, Count)) extent.Add(particle.Position, particle.Size * reachOfSize);
        return extent.In(view);
    }

    protected internal override void Draw(Painter painter)
    {
        if (Count == 0) return;
        var scale = Node.WorldPlace.Scale.X;
        for (var i = 0; i < Count; i++)
        {
            ref var particle = ref particles[i];
            var share = particle.Age / particle.Lifetime;
            // Goes evenly from full size to EndSize: with an EndSize of 0.5, a particle halfway
            // through its life has 0.75 of its size.
            var size = particle.Size * (1 + (style.EndSize - 1) * share) * scale;
            var (filter, alpha) = Looks.At(share);
            painter.DrawInWorld(Looks.Picture, particle.Position, size, particle.Rotation, alpha * Tint.A, filter, style.Glows);
        }
    }

    protected internal override void AddLooks(ref LooksHash hash)
    {
        base.AddLooks(ref hash);
        // Particles move without any property being set, so the frame number makes the hash differ
        // from frame to frame.
        if (Count > 0) hash.Add(Engine.Current.Clock.FrameCount);
    }

    private void Move(float seconds)
    {
        var shift = style.FollowsNode ? Node.Position - lastPosition : Vector2.Zero;
        lastPosition = Node.Position;
        // The power makes the loss independent of the frame rate: a drag of 0.5 keeps 0.71 of the
        // speed over half a second, and 0.5 over a whole one.
        var kept = MathF.Pow(1 - Math.Clamp(style.Drag, 0, 1), seconds);
        for (var i = 0; i < Count; i++)
        {
            ref var particle = ref particles[i];
            particle.Age += seconds;
            if (particle.Age >= particle.Lifetime)
            {
                // The last one takes its place; their order does not show.
                particle = particles[--Count];
                // The particle moved into this slot has not been handled yet, so the same index
                // comes again.
                i--;
                continue;
            }
            particle.Velocity = (particle.Velocity + style.Gravity * seconds) * kept;
            particle.Position += particle.Velocity * seconds + shift;
            particle.Rotation += particle.Spin * seconds;
        }
    }

    private void Emit()
    {
        if (Count >= style.MostAtOnce) return;
        // Grows from 16 by doubling up to the limit, such as 128 to 200. The check above leaves
        // Count below the limit, so there is always room for one more.
        if (Count == particles.Length) Array.Resize(ref particles, Math.Min(style.MostAtOnce, Math.Max(16, 2 * particles.Length)));
        var (place, direction) = Start();
        // Lifetime is kept above zero because Draw divides by it. Without spin particles stay
        // upright; otherwise each starts at a random angle.
        particles[Count++] = new()
        {
            Position = Node.ToWorldPoint(place),
            Velocity = direction * Between(style.Speed),
            Lifetime = Math.Max(0.01f, Between(style.Lifetime)),
            Size = Between(style.Size),
            Rotation = style.Spin == Vector2.Zero ? 0 : 360 * Random.NextSingle(),
            Spin = Between(style.Spin),
        };
    }

    /// <summary>Where in the node's space a particle begins, and where it goes.</summary>
    private (Vector2 Place, Vector2 Direction) Start()
    {
        var size = style.ShapeSize ?? Node.Size;
        // A direction of 90 with a spread of 60 gives angles from 60 to 120.
        var ahead = Direction(style.Direction + style.Spread * (Random.NextSingle() - 0.5f));
        var around = Direction(360 * Random.NextSingle());
        // The root spreads particles evenly over the disc, where a plain random share would crowd
        // them in the middle: 0.25 lands at half the radius.
        return style.Shape switch
        {
            EmissionShape.Ring => (around * size / 2, around),
            EmissionShape.Disc => (around * size / 2 * MathF.Sqrt(Random.NextSingle()), ahead),
            EmissionShape.Rectangle => (size * new Vector2(Random.NextSingle() - 0.5f, Random.NextSingle() - 0.5f), ahead),
            _ => (Vector2.Zero, ahead),
        };
    }

    private static Vector2 Direction(float degrees)
    {
        var (sin, cos) = MathF.SinCos(degrees * MathF.PI / 180);
        return new(cos, sin);
    }

    private static float Between(Vector2 range) => range.X + (range.Y - range.X) * Random.NextSingle();
}
