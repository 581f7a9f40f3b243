/*
 * Runs three sessions on one save folder, two of which stop after the first card of a lesson. Each
 * following session plays the interrupted level from its start, and the last one must complete the
 * third lesson.
 */
using Cardwise.Host;
using Xunit;
using ZendaFramework;

namespace MainGame.Tests;

/// <summary>A program that ends in the middle of a lesson, without a warning.</summary>
public sealed class CutLessonTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("cardwise-lesson-").FullName;

    [Fact]
    public void A_lesson_that_was_cut_off_begins_anew()
    {
        Play(player =>
        {
            player.Begin(1);
            player.TakeFirstCard();
        });
        Play(player =>
        {
            // Level 1 was cut off above, so it has to be won here from the beginning.
            player.Win(1);
            player.Win(2);
            player.Begin(3);
            player.TakeFirstCard();
        });
        Play(player =>
        {
            player.Win(3);
            Assert.True(SaveDataMgr.S.GetData<GuideData>().IsComplete("Bguide_start3"));
        });
    }

    public void Dispose() => Directory.Delete(folder, recursive: true);

    private void Play(Action<ScreenPlayer> session)
    {
        using var host = new HeadlessHost(folder);
        try
        {
            AppLoader.Begin();
            session(new ScreenPlayer(host));
        }
        finally
        {
            // Runs even if the session throws, so that the next one does not meet old singletons.
            // The host is disposed only afterwards.
            Steps.TakeAll(PlayerArchitecture.Release, AllSingletons.ReleaseAllSingletons);
        }
    }
}
