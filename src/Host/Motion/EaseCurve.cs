namespace Cardwise.Host;

/// <summary>
/// An ease with its parameters: how far the back eases overshoot, the swing (amplitude) and period of the elastic ones.
/// </summary>
public readonly record struct EaseCurve(Ease Ease, float Amplitude = 1.70158f, float Period = 0.3f)
{
    public static implicit operator EaseCurve(Ease ease) => new(ease);

    /// <summary>The share of the way that is done after a share of the time, both from 0 to 1.</summary>
    public float At(float time)
    {
        if (Ease == Ease.Linear) return time;
        if (Ease == Ease.Hold) return time < 1 ? 0 : 1;
        if (time <= 0) return 0;
        if (time >= 1) return 1;
        // The three forms of a family follow each other: in, out, and both halves joined.
        var (family, form) = Math.DivRem((int)Ease - 1, 3);
        return form switch
        {
            0 => In(family, time),
            1 => 1 - In(family, 1 - time),
            _ => time < 0.5f ? In(family, time * 2) / 2 : 1 - In(family, 2 - time * 2) / 2,
        };
    }

    private float In(int family, float time) => family switch
    {
        0 => 1 - MathF.Cos(time * MathF.PI / 2),
        1 => time * time,
        2 => time * time * time,
        3 => time * time * time * time,
        4 => time * time * time * time * time,
        5 => MathF.Pow(2, 10 * (time - 1)),
        6 => 1 - MathF.Sqrt(1 - time * time),
        7 => Elastic(time),
        8 => time * time * ((Amplitude + 1) * time - Amplitude),
        _ => 1 - Bounce(1 - time),
    };

    private float Elastic(float time)
    {
        // The swing cannot be narrower than the way itself.
        var swing = Math.Max(1, Amplitude);
        var shift = Period / MathF.Tau * MathF.Asin(1 / swing);
        return -swing * MathF.Pow(2, 10 * (time - 1)) * MathF.Sin((time - 1 - shift) * MathF.Tau / Period);
    }

    private static float Bounce(float time) => time switch
    {
        < 1 / 2.75f => 7.5625f * time * time,
        < 2 / 2.75f => 7.5625f * (time -= 1.5f / 2.75f) * time + 0.75f,
        < 2.5f / 2.75f => 7.5625f * (time -= 2.25f / 2.75f) * time + 0.9375f,
        _ => 7.5625f * (time -= 2.625f / 2.75f) * time + 0.984375f,
    };
}
