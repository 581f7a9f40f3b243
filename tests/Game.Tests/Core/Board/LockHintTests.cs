/*
 * Checks that a lock gives its hint at the second tap that finds it uncovered.
 */
using MainGame;
using Xunit;

namespace Game.Tests.Board;

/// <summary>
/// The test is its own view and counts the refusals that name the lock.
/// </summary>
public class LockHintTests : IBoardView
{
    private int hints;

    [Fact]
    public void Taps_on_a_covered_lock_do_not_count_towards_its_hint()
    {
        var level = Deals.Play("L:Lock:1 / A");
        level.Grid.View = this;
        var (locked, cover) = (level.Grid.GetAllItems()[0], level.Grid.GetAllItems()[1]);
        level.Tap(locked);
        level.Tap(cover);
        // This is the first tap that counts, and it stays silent; the earlier one met the covered
        // card.
        level.Tap(locked);
        Assert.Equal(0, hints);
        level.Tap(locked);
        Assert.Equal(1, hints);
    }

    void IBoardView.CardRefused(BaseCard card, CardRefusal reason) => hints += reason == CardRefusal.Locked ? 1 : 0;
}
