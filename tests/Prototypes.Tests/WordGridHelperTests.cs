/*
 * Checks three helpers apart from the board: stored preferences, colour parsing and the object
 * pool. The preference tests write through CPlayerPrefs and look beneath it through Preferences,
 * or the other way round, to see both the stored form and the reading of damaged text. The pool
 * test follows one node out, back and out again.
 */
using Model.Tessel;
using TesselUtility.Utility;

namespace Cardwise.Prototypes.Tests;

public sealed class WordGridHelperTests : PrototypeTest
{
    [Fact]
    public void Preferences_are_hidden_and_come_back_exactly()
    {
        CPlayerPrefs.SetString("name", "Zoë");
        CPlayerPrefs.SetString("none", "");
        // The sum is 0.30000000000000004, which survives only if all its digits are stored.
        CPlayerPrefs.SetDouble("double", 0.1 + 0.2);
        CPlayerPrefs.SetLong("long", long.MinValue);
        CPlayerPrefs.SetInt("two", 2);
        // "Zoë" takes 4 bytes in UTF-8, so 16 bytes show a padded block and not the plain text.
        Assert.Equal(16, Convert.FromBase64String(Preferences.GetText("name")).Length);
        // An empty stored string must come back as itself, not as the default, and an int of 2
        // reads as false although the default is true.
        Assert.Equal(
            ("Zoë", "", 0.1 + 0.2, long.MinValue, false, true),
            (CPlayerPrefs.GetString("name", "?"), CPlayerPrefs.GetString("none", "?"), CPlayerPrefs.GetDouble("double", 1),
                CPlayerPrefs.GetLong("long", 1), CPlayerPrefs.GetBool("two", true), CPlayerPrefs.GetBool("absent", true)));
    }

    [Theory]
    [InlineData("12")]
    [InlineData("1234")]
    [InlineData("AAAAAAAAAAAAAAAAAAAAAA==")]
    public void A_damaged_or_plain_value_gives_the_default(string stored)
    {
        // Writing beneath CPlayerPrefs plants text that its setters did not make.
        Preferences.SetText("key", stored);
        Assert.Equal(
            ("?", 7, 7f, 7d, true),
            (CPlayerPrefs.GetString("key", "?"), CPlayerPrefs.GetInt("key", 7), CPlayerPrefs.GetFloat("key", 7), CPlayerPrefs.GetDouble("key", 7),
                CPlayerPrefs.GetBool("key", true)));
    }

    /// <summary>
    /// Expected values are red, blue and alpha. The default is white, so 1, 1, 1 marks a refused
    /// text, such as hex digits without the #.
    /// </summary>
    [Theory]
    [InlineData("#F00", 1, 0, 1)]
    [InlineData("#00000000", 0, 0, 0)]
    [InlineData("blue", 0, 1, 1)]
    [InlineData("#GG0000", 1, 1, 1)]
    [InlineData("FF0000", 1, 1, 1)]
    public void A_text_that_is_no_colour_gives_the_default(string text, float red, float blue, float alpha)
    {
        var color = Utilities.ParseStringToColor(text, Color.White);
        Assert.Equal((red, blue, alpha), (color.R, color.B, color.A));
    }

    [Theory]
    [InlineData(ObjectPool.PoolBehaviour.Deactivate)]
    [InlineData(ObjectPool.PoolBehaviour.FadeOut)]
    public void The_pool_grows_only_when_all_are_out_and_parks_what_comes_back(ObjectPool.PoolBehaviour behaviour)
    {
        // The pattern groups as null or a full Group: an active node counts as seen without a
        // Group, or with one that is opaque and blocks taps.
        static bool IsSeen(Node node) => node.Active && node.Get<Group>() is null or { Alpha: 1, BlocksTaps: true };
        var park = ObjectPool.CreatePoolContainer(Host.Root, "Park");
        // One node is prepared, so the first request is served from stock and the second has to
        // create.
        var pool = new ObjectPool(new Node(), 1, park, behaviour);
        var first = pool.GetObject(Host.Root, out var isFirstNew);
        pool.GetObject(Host.Root, out var isSecondNew);
        Assert.Equal((false, true, true), (isFirstNew, isSecondNew, IsSeen(first)));

        ObjectPool.ReturnObjectToPool(first);
        Assert.Equal((park, false), (first.Parent, IsSeen(first)));
        Assert.Same(first, pool.GetObject());

        pool.DestroyAllObjects();
        ObjectPool.ReturnObjectToPool(first);
        // Single also proves that the earlier steps logged nothing.
        Assert.Contains("does not belong to any pool", Assert.Single(Complaints));
    }
}
