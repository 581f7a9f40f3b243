/*
 * Checks the harness that runs the whole game for other tests: what a kill or a restart keeps, how
 * a save sets up the start, and how faults are reported. Begin starts a game from a SavedGame, and
 * the tests then act on it through Game. Errors gather in Game.Errors, so a test that provokes one
 * on purpose has to allow it before it ends. The last tests make the shutdown itself throw, to
 * show that it neither blocks the next game nor hides an earlier failure.
 */
using Cardwise.Host;
using MainGame.Playing;
using Xunit;
using ZendaFramework;

namespace MainGame.Tests;

/// <summary>The played game must not be kinder than the real one, or it hides faults.</summary>
public sealed class PlayedGameTests : PlayedTest
{
    [Theory]
    [InlineData(true, 500)]
    [InlineData(false, 507)]
    public void Only_a_closed_game_saves_what_came_after_its_last_frame(bool isKilled, int coins)
    {
        // The 500 coins are set while the game is being prepared, whereas the 7 below come with no
        // frame run after them. A kill therefore loses the 7, and an orderly restart ends at 507.
        Begin(new(Level: 15) { Prepare = () => Items.ModifyItem(ItemId.Coin, 500, sendEvent: false) });
        Items.AddItem(ItemId.Coin, 7);
        if (isKilled) Game.KillAndStart();
        else Game.Restart();
        Assert.Equal(coins, Items.GetCoinNum());
    }

    [Theory]
    [InlineData(0, AllLanguage.Spanish, 1)]
    [InlineData(81, AllLanguage.Portuguese, 81)]
    public void The_game_begins_at_the_level_and_date_and_in_the_language_of_its_save(int saved, AllLanguage language, int level)
    {
        var date = new DateTime(2026, 4, 1, 9, 0, 0);
        Begin(new(saved) { Language = language, Date = date });
        // A save at level 0 stands for a player without one: the game begins at level 1 and counts
        // the user as new, while 81 stays 81.
        Assert.Equal((level, language, language), (Data<LevelsData>().GetCurLevel(), Data<LevelsData>().configLanguage, I18NMgr.S.language));
        Assert.Equal(saved == 0, VersionMgr.S.isNewUser);
        // The clock runs on while the game starts, so the date is compared within ten seconds.
        Assert.InRange(GameClock.S.GetServerFixTime(0), date, date.AddSeconds(10));
    }

    [Fact]
    public void What_lies_under_a_popup_cannot_be_tapped()
    {
        Begin(new(Level: 15));
        Game.Tap<HomePanel>("Spin/Tile");
        Game.WaitFor<SpinPanel>();
        Assert.Contains("covered", Assert.Throws<PlayException>(() => Game.Tap<HomePanel>("StartBtn/Btn")).Message);
        // The refused tap is expected here, so its picture should not stay on the disk.
        File.Delete(Game.FailurePicture);
    }

    [Fact]
    public void An_error_is_remembered_over_a_restart()
    {
        Begin(new(Level: 15));
        HostLog.Error("made by the test");
        Game.KillAndStart();
        Assert.Throws<PlayException>(Game.ThrowIfErrors);
        Game.AllowError("made by the test");
    }

    [Fact]
    public void A_record_that_hides_a_change_is_an_error()
    {
        Begin(new(Level: 15));
        // The field is changed without SetDataDirty, so memory holds 1 while the file still holds
        // 0. The second that follows gives the harness time to compare them.
        Data<SpinData>().adsSpinCount++;
        Game.Run(1);
        Assert.Equal(["SpinData has changed without SetDataDirty: adsSpinCount is 1, but 0 in its file."], Game.Errors);
        Game.AllowError("SpinData has changed");
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_game_whose_end_goes_wrong_is_out_of_the_next_ones_way(bool isRecordGone)
    {
        Begin(new(Level: 15));
        // Both ways make Dispose throw the same exception: either a changed record has lost the
        // file it belongs to, or a system throws while it is released.
        if (isRecordGone)
        {
            Data<SpinData>().adsSpinCount++;
            File.Delete(Path.Combine(SaveDataMgr.Folder, typeof(SpinData).FullName!));
        }
        else PlayerArchitecture.S.GetSystem<Clinging>();
        Assert.Throws<FileNotFoundException>(Game.Dispose);

        // Starting again is the real check: nothing of the broken game, such as its level 15, may
        // reach this one.
        Begin(new(Level: 16));
        Assert.Equal(16, Data<LevelsData>().GetCurLevel());
    }

    [Fact]
    public void A_start_that_fails_says_why_whatever_its_end_meets()
    {
        // Two exceptions arise, the timeout from Prepare and the missing file from Clinging during
        // the clean-up. The first one has to reach the caller, because it names the cause.
        Assert.Throws<TimeoutException>(() => Begin(new(Level: 15) { Prepare = Fail }));

        static void Fail()
        {
            PlayerArchitecture.S.GetSystem<Clinging>();
            throw new TimeoutException();
        }
    }

    /// <summary>
    /// Registers like any other system but throws when it is released, which lets a test break the
    /// shutdown at will.
    /// </summary>
    private sealed class Clinging : ISystem
    {
        public void OnInit()
        {
        }

        public void OnDeinit() => throw new FileNotFoundException();
    }
}
