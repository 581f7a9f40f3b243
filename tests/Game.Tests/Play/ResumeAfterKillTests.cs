/*
 * Plays a level in one session, ends that session and opens a second one on the same folder, which
 * has to show the same state. Describe turns the board, the submitted words and the found words
 * into one text, so that the two sessions can be compared.
 */
using Newtonsoft.Json;
using Xunit;
using ZendaFramework;

namespace MainGame.Tests;

/// <summary>A killed program loses nothing of a level but the letters in the tray.</summary>
public sealed class ResumeAfterKillTests : IDisposable
{
    private const int Level = 33;

    private readonly string folder = Directory.CreateTempSubdirectory("cardwise-resume-").FullName;

    private static LevelRun Run => PlaySession.Screen.Run;

    [Theory]
    [InlineData("a word")]
    [InlineData("a turned card")]
    [InlineData("a new start")]
    public void The_level_goes_on_after(string last)
    {
        string played;
        using (var session = new PlaySession(folder, Level))
        {
            foreach (var card in new Playing.KnownSolution(Run).FindNext()!) Tap(session, card);
            session.Tap(PlaySession.Screen.Submit.Node);
            Assert.Single(Run.Progress.submitWordList);
            if (last == "a turned card") Tap(session, Run.Board.Extra.leftCardStack[^1]);
            if (last == "a new start") new GameRestart(RestartTerms.ForAd, GivesWildCard: true).Send();
            session.Wait("the screen", PlaySession.Screen.CanTouch);
            played = Describe();
            // The state was described before this tap, so the second session is expected to come
            // back without the letter that now lies in the tray.
            Tap(session, Run.Board.GetPlayable()[0]);
            Assert.Single(Run.Board.Grid.selectCards);
        }
        using (new PlaySession(folder, Level)) Assert.Equal(played, Describe());
    }

    /// <summary>
    /// Both sessions are closed by then, and the folder goes with all they saved.
    /// </summary>
    public void Dispose() => Directory.Delete(folder, recursive: true);

    private static void Tap(PlaySession session, BaseCard card)
    {
        session.Tap(PlaySession.Screen.Board.GetMono(card).Node);
        // Gives the card time to move before the next tap.
        session.Host.Run(0.3f);
    }

    private static string Describe() => JsonConvert.SerializeObject(new object[] { Run.Board.Save(), Run.Progress.submitWordList, Run.Progress.findWords });
}
