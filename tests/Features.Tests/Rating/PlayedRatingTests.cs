/*
 * Plays the rating question in a whole running game, from the tap on a star to what is stored and
 * sent. Begin starts the game on a prepared save, Game taps parts by name and lets time pass, and
 * the checks read GameData, the log or the server's folder. State that has to last is checked
 * after the game was closed or killed and started again.
 */
using Cardwise.Host;
using MainGame.Playing;
using Xunit;

namespace MainGame.Tests;

public sealed class PlayedRatingTests : PlayedTest
{
    /// <summary>
    /// Listing the panel among the unseen lessons leaves its question open, so that the game still
    /// brings it up by itself.
    /// </summary>
    private static SavedGame Unasked(int level) => new(level) { UnseenLessons = [nameof(RatePanel)] };

    [Fact]
    public void The_second_question_waits_two_days_and_a_won_level_and_takes_a_comment()
    {
        Begin(Unasked(9));
        Game.Tap<RatePanel>("Star2Btn");
        Game.Run(0.5f);
        Assert.False(Game.Sees<RatePanel>("InputField"));
        Game.Tap<RatePanel>("Close");
        Game.WaitUntilClosed<RatePanel>();
        // Closing the panel sets the earliest day of the next question. The two days that pass
        // below are meant to reach it.
        Assert.Equal(new DateTime(2025, 8, 8), Data<GameData>().nextCanShowRateTime);

        Game.Close();
        Game.Pass(TimeSpan.FromDays(2));
        Game.Start();
        Game.Robot.GoHome();
        // The waiting time alone brings no second question: the count stays at 1 at home until a
        // level is won.
        Assert.Equal(1, Data<GameData>().rateCount);
        Game.Robot.WinLevel();
        Game.Robot.GoOnUntil<RatePanel>();

        Game.Tap<RatePanel>("Star3Btn");
        Game.Tap<RatePanel>("InputField");
        Game.Host.Type("More owls");
        Game.Tap<RatePanel>("SubmitBtn");
        Game.WaitUntilClosed<RatePanel>();
        var inbox = PrivateFolder.Combine("Server/feedback");
        // The comment arrives some time after the panel has closed, so the test waits for a file
        // before it reads one.
        Game.WaitUntil("the comment", () => Directory.Exists(inbox) && Directory.GetFiles(inbox, "*.json").Length > 0);
        var arrived = File.ReadAllText(Assert.Single(Directory.GetFiles(inbox, "*.json")));
        Assert.Contains("More owls", arrived);
        Assert.Matches("\"star\": ?3", arrived);
    }

    [Fact]
    public void Five_stars_end_all_questions_even_when_the_store_fails_and_home_goes_on()
    {
        Begin(new(Level: 40)
        {
            UnseenLessons = [nameof(RatePanel), "guide_bookShelf"], BeforeStart = () => OutsideServices.Reviews = new BrokenStore(),
        });
        // The broken store makes the game log an error, which has to be allowed before the tap
        // that causes it.
        Game.AllowError("in app review error:closed");
        Game.Robot.GoOnUntil<RatePanel>();
        Game.Tap<RatePanel>("Star5Btn");
        Game.WaitFor<GuideBookShelfPanel>();

        Assert.Contains(Game.LogLines, line => line.Contains("in app review error:closed"));
        // A kill gives the game no orderly end, so the flag must have been saved by then.
        Game.KillAndStart();
        Assert.True(Data<GameData>().isShowRate);
    }

    [Theory]
    [InlineData("FeedRightBtn", true)]
    [InlineData("FeedLeftBtn", false)]
    public void Only_who_liked_a_level_is_asked_on_its_result(string thumb, bool isAsked)
    {
        Begin(new(Level: 13));
        Game.Robot.WinLevel();
        Game.Robot.GoOnUntil<SettlePanel>();
        // Takes back the mark that ends the questions, so that the thumb alone decides between the
        // two cases.
        Data<GameData>().SetShowRate(false);
        Game.WaitUntil("the end of the result", () => Game.CanTap<SettlePanel>("ContinueBtn"));
        Game.Tap<SettlePanel>(thumb);
        // Where no question is due there is nothing to wait for, so a fixed second gives a wrong
        // one time to show.
        Game.Run(1);
        Assert.Equal(isAsked, Game.IsOpen<RatePanel>());
    }

    private sealed class BrokenStore : IStoreReviews
    {
        /// <summary>
        /// Request succeeds, so the failure comes from Launch, and its message "closed" ends the
        /// expected log line.
        /// </summary>
        public Task<string> Request() => Task.FromResult("flow");

        public Task Launch(string flow) => throw new IOException("closed");
    }
}
