namespace Cardwise.Art;

/// <summary>The echo of a small room: eight combs side by side, four all-passes after them, on each side a little different.</summary>
public static class Room
{
    private const int Spread = 23;

    private static readonly int[] Combs = [1116, 1188, 1277, 1356, 1422, 1491, 1557, 1617];
    private static readonly int[] Passes = [556, 441, 341, 225];

    /// <param name="wave">What sounds in the room.</param>
    /// <param name="amount">How much of the echo is heard.</param>
    /// <param name="size">How long it lasts, below 1.</param>
    public static void Add(Wave wave, double amount, double size)
    {
        var samples = wave.Samples;
        var middle = new float[wave.Frames];
        for (var i = 0; i < middle.Length; i++) middle[i] = (samples[i * 2] + samples[i * 2 + 1]) * .015f;
        for (var side = 0; side < 2; side++)
        {
            var combs = Array.ConvertAll(Combs, length => new Line(length + side * Spread));
            var passes = Array.ConvertAll(Passes, length => new Line(length + side * Spread));
            for (var i = 0; i < middle.Length; i++)
            {
                double echo = 0;
                foreach (var comb in combs) echo += comb.Comb(middle[i], size);
                foreach (var pass in passes) echo = pass.Pass(echo);
                samples[i * 2 + side] += (float)(echo * amount);
            }
        }
    }

    private sealed class Line(int length)
    {
        private readonly double[] values = new double[length];
        private int at;
        private double dull;

        public double Comb(double input, double feedback)
        {
            var output = values[at];
            dull += .7 * (output - dull);
            Store(input + dull * feedback);
            return output;
        }

        public double Pass(double input)
        {
            var old = values[at];
            Store(input + old * .5);
            return old - input;
        }

        private void Store(double value)
        {
            values[at] = value;
            at = (at + 1) % values.Length;
        }
    }
}
