using System.Numerics;

namespace Cardwise.Host;

/// <summary>How a kind of particle behaves. Pairs are the least and the greatest value; each particle gets one in between.</summary>
public sealed record ParticleStyle
{
    /// <summary>The sprite's name; empty draws soft round dots.</summary>
    public string Sprite { get; init; } = "";

    /// <summary>Particles a second.</summary>
    public float Rate { get; init; } = 10;

    /// <summary>Particles at once when it starts to play.</summary>
    public int Burst { get; init; }

    /// <summary>Seconds until no more come; 0 goes on until it is stopped.</summary>
    public float Duration { get; init; }

    public int MostAtOnce { get; init; } = 200;

    public Vector2 Lifetime { get; init; } = new(1, 1);

    public EmissionShape Shape { get; init; }

    /// <summary>Size of the emission shape; nothing stands for the node's own size.</summary>
    public Vector2? ShapeSize { get; init; }

    public Vector2 Speed { get; init; } = new(100, 100);

    /// <summary>Middle of the directions in degrees against the clock, 90 being up; ignored by a ring, whose particles leave it outwards.</summary>
    public float Direction { get; init; } = 90;

    /// <summary>The angle over which directions spread.</summary>
    public float Spread { get; init; } = 360;

    public Vector2 Gravity { get; init; }

    /// <summary>Share of the speed that is lost in a second.</summary>
    public float Drag { get; init; }

    public Vector2 Size { get; init; } = new(20, 20);

    /// <summary>Share of its size that a particle has at its end.</summary>
    public float EndSize { get; init; } = 1;

    /// <summary>Degrees a second.</summary>
    public Vector2 Spin { get; init; }

    /// <summary>Colours from birth to death.</summary>
    public Gradient Colors { get; init; } = new(new ColorStop(0, Color.White), new ColorStop(0.7f, Color.White), new ColorStop(1, Color.White.Fade(0)));

    /// <summary>Adds light instead of covering what is behind.</summary>
    public bool Glows { get; init; }

    /// <summary>The particles that are out move with the node.</summary>
    public bool FollowsNode { get; init; }
}
