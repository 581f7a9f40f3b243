namespace Cardwise.Host;

/// <summary>Small pictures that come out of a node, move and fade.</summary>
public sealed class Particles : Graphic
{
    public Particles() => TakesTaps = false;

    public ParticleStyle Style { get; set; } = new();

    /// <summary>Begins when the node becomes active.</summary>
    public bool PlaysAtOnce { get; set; } = true;

    /// <summary>Multiplies the style's rate.</summary>
    public float RateScale { get; set; } = 1;

    /// <summary>New particles come.</summary>
    public bool IsPlaying { get; private set; }

    public int Count => 0;

    /// <summary>Starts from the beginning; particles that are out stay.</summary>
    public void Play() => IsPlaying = true;

    /// <summary>No new particles; those that are out live to their end.</summary>
    public void Stop() => IsPlaying = false;

    /// <summary>Takes away all particles that are out.</summary>
    public void Clear() { }
}
