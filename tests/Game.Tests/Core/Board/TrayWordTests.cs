/*
 * Checks whether the word in the tray may be submitted and what it is worth, taking the whole deal
 * as the word.
 */
using MainGame;
using Xunit;

namespace Game.Tests.Board;

/// <summary>
/// The sum of the letters is multiplied by the number of cards less one and by the multipliers
/// added together: 8 * 4 * 5 has five cards and 2 + 3. A lone card is therefore worth 0, and a
/// multiplier that is no number changes nothing.
/// </summary>
public class TrayWordTests
{
    /// <summary>The whole deal goes into the tray, card by card.</summary>
    [Theory]
    [InlineData("T", WordRefusal.None, 0)]
    [InlineData("T O", WordRefusal.None, 3)]
    [InlineData("QU I T", WordRefusal.None, 26)]
    [InlineData("T O:Multiplier:2 N:Multiplier:3 E S", WordRefusal.None, 8 * 4 * 5)]
    [InlineData("T O:Multiplier:x", WordRefusal.None, 3)]
    [InlineData("A:Golden B:Golden", WordRefusal.AllGolden, 4)]
    [InlineData("A:Golden B", WordRefusal.None, 4)]
    [InlineData("A:Golden B:Heart", WordRefusal.Hearts, 4)]
    [InlineData("A:Heart B:Heart C:Heart", WordRefusal.Hearts, 14)]
    [InlineData("A:Heart B:Heart", WordRefusal.None, 4)]
    [InlineData("A:Silver B:Silver", WordRefusal.AllSilver, 4)]
    [InlineData("A:Silver B:Golden", WordRefusal.None, 4)]
    public void Is_worth_its_letters_times_its_length(string deal, WordRefusal refusal, int score)
    {
        var level = Deals.Play(deal);
        level.Grid.GetAllItems().ForEach(card => level.Tap(card));
        // The score is worked out even for a word that is refused.
        Assert.Equal((refusal, score), (level.Grid.CanSubmit(), level.Grid.GetWordScore()));
    }
}
