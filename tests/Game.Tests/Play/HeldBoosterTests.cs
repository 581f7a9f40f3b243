/*
 * Taps a booster that still needs a second step, closes the session before that step, and expects
 * the item to be there on the next start.
 */
using Xunit;

namespace MainGame.Tests;

public sealed class HeldBoosterTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("cardwise-play-").FullName;

    [Theory]
    [InlineData(ItemId.Hammer)]
    [InlineData(ItemId.ShowBest)]
    public void A_booster_that_has_not_worked_yet_outlives_a_kill(int item)
    {
        using (var session = new PlaySession(folder, 60))
        {
            // Coins are given but no item, so the tap has to buy the one that is counted later.
            PlaySession.Items.AddItem(ItemId.Coin, 1000);
            session.Host.Tap(item == ItemId.Hammer ? PlaySession.Screen.HammerButton.Node : PlaySession.Screen.ShowBest.Node);
            session.Host.Run(1);
        }
        using (new PlaySession(folder, 60)) Assert.Equal(1, PlaySession.Items.GetItemNum(item));
    }

    public void Dispose() => Directory.Delete(folder, recursive: true);
}
