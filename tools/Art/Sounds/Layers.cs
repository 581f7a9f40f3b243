namespace Cardwise.Art;

/// <summary>What an effect is made of: notes of sampled instruments and noises of our own. All times are in seconds.</summary>
public sealed class Layers
{
    /// <summary>Pitch, level and length of a struck metal's partials, beside the lowest one's.</summary>
    private static readonly (double Pitch, double Level, double Length)[] Partials =
        [(1, 1, 1), (1.483, .6, .7), (2.32, .45, .5), (3.87, .25, .3)];

    private readonly List<Note> notes = [];
    private readonly List<Action<Wave>> noises = [];
    private uint chance = 2463534242;

    public IReadOnlyList<Note> Notes => notes;

    /// <summary>
    /// Notes one after the other, every <paramref name="step"/>: "C5 E5 G5". A plus joins a chord, a dot is a rest.
    /// </summary>
    public Layers Play(Instrument instrument, string line, double at = 0, double step = .08, double strength = .7, double length = .6)
    {
        foreach (var group in line.Split(' '))
        {
            if (group != ".")
                foreach (var name in group.Split('+')) notes.Add(new(instrument, Note.PitchOf(name), at, length, strength));
            at += step;
        }
        return this;
    }

    /// <summary>A tap on wood: a short tone that falls at once to the scale's note nearest to its pitch, with a click at its start.</summary>
    public Layers Knock(double at, double pitch, double decay = .035, double volume = .5)
    {
        var (tuned, fall) = (Note.InScale(pitch), decay * .04);
        return Noise(at, decay * 8, (t, noise) =>
        {
            var tone = Math.Sin(2 * Math.PI * tuned * (t + .5 * fall * (1 - Math.Exp(-t / fall))));
            return volume * (tone * Math.Exp(-t / decay) + .25 * noise * Math.Exp(-t / .0025));
        });
    }

    /// <summary>Paper that moves: noise around a pitch that changes on the way, swelling and fading.</summary>
    /// <param name="at">When it begins.</param>
    /// <param name="length">How long it lasts.</param>
    /// <param name="from">The pitch at the start.</param>
    /// <param name="to">The pitch at the end.</param>
    /// <param name="volume">How loud it is.</param>
    /// <param name="swell">The part of its length after which it is loudest.</param>
    /// <param name="width">The breadth of the noise, 0 a whistle to 1 all of it.</param>
    public Layers Swish(double at, double length, double from, double to, double volume = .5, double swell = .3, double width = .5)
    {
        double low = 0, band = 0;
        return Noise(at, length, (t, noise) =>
        {
            var part = t / length;
            var f = 2 * Math.Sin(Math.PI * Math.Min(from * Math.Pow(to / from, part), 9000) / Wave.Rate);
            var damping = .15 + width * 1.2;
            var high = noise - low - damping * band;
            band += f * high;
            low += f * band;
            var shape = part < swell ? Math.Sin(Math.PI / 2 * part / swell) : Math.Cos(Math.PI / 2 * (part - swell) / (1 - swell));
            return volume * band * shape * shape;
        });
    }

    /// <summary>Struck metal: partials that do not fit together.</summary>
    public Layers Metal(double at, double pitch, double decay = .25, double volume = .3) => Noise(at, decay * 6, (t, noise) =>
    {
        double sum = 0;
        foreach (var (ratio, level, fall) in Partials)
            sum += level * Math.Sin(2 * Math.PI * pitch * ratio * t) * Math.Exp(-t / (decay * fall));
        return volume * Math.Min(1, t * 800) * (sum * .5 + .2 * noise * Math.Exp(-t / .002));
    });

    /// <summary>A soft tone that glides from one pitch to another.</summary>
    public Layers Glide(double at, double length, double from, double to, double volume = .4)
    {
        double turn = 0;
        return Noise(at, length, (t, _) =>
        {
            var part = t / length;
            turn += from * Math.Pow(to / from, part) / Wave.Rate;
            var shape = Math.Sin(Math.PI * Math.Pow(part, .6));
            return volume * shape * (Math.Sin(2 * Math.PI * turn) + .15 * Math.Sin(4 * Math.PI * turn));
        });
    }

    /// <summary>The noises, mixed into what the instruments play.</summary>
    public void AddNoises(Wave wave)
    {
        foreach (var noise in noises) noise(wave);
    }

    private Layers Noise(double at, double length, Func<double, double, double> sample)
    {
        noises.Add(wave =>
        {
            var start = Wave.FramesOf(at);
            for (var i = 0; i < Wave.FramesOf(length); i++)
            {
                var value = sample(i / (double)Wave.Rate, NextNoise());
                wave.Add(start + i, value, value);
            }
        });
        return this;
    }

    private double NextNoise()
    {
        chance ^= chance << 13;
        chance ^= chance >> 17;
        chance ^= chance << 5;
        return chance / 2147483648.0 - 1;
    }
}
