/*
 * Pins the random sequence and the weighted draw; the seed is static, so each part that needs a
 * known start sets it first.
 */
namespace ZendaFramework.Tests;

public class RandomHelperTests
{
    /// <summary>Boards are dealt from this sequence: a changed draw changes every board.</summary>
    [Fact]
    public void The_sequence_is_fixed()
    {
        Assert.Equal(58, RandomHelper.Range(0, 100, 0));
        Assert.Equal(38 / 65535f, RandomHelper.Range(0f, 1f, 0), 7);
        // The width of this range does not fit in an int, and the result for it is pinned as well.
        Assert.Equal(int.MinValue, RandomHelper.Range(int.MinValue, int.MaxValue));

        RandomHelper.seed = 1;
        Assert.Equal(5, RandomHelper.Range(5, 3));
        // A range whose end lies below its start gives the start, yet still moves the seed on by
        // one step.
        Assert.Equal(RandomHelper.CalSeed(1), RandomHelper.seed);
        for (var i = 0; i < 10_000; i++) Assert.InRange(RandomHelper.Range(-3, 4), -3, 3);
        RandomHelper.seed = int.MaxValue;
        for (var i = 0; i < 10_000; i++) Assert.InRange(RandomHelper.Range(0f, 1f), 0, 1);
    }

    [Fact]
    public void Weights_decide_how_often_an_amount_is_drawn()
    {
        RandomHelper.seed = 1;
        var counts = Enumerable.Range(0, 40_000).CountBy(_ => ListHelper.RandomByWeights([10, 20, 30], [0, 1, 3])).ToDictionary();
        Assert.Equal([20, 30], counts.Keys.Order());
        // Weights 1 and 3 should give about 10,000 and 30,000 draws, a ratio near 3; the weight of
        // 0 keeps 10 from being drawn.
        Assert.InRange(counts[30] / (double)counts[20], 2.8, 3.2);

        Assert.Throws<InvalidOperationException>(() => ListHelper.RandomByWeights([1], [0]));
        Assert.Throws<ArgumentException>(() => ListHelper.RandomByWeights([1, 2], [2, -1]));
    }
}
