/*
 * Plays a level with a key card twice in the same save folder. The first session ends while the
 * lesson is open, so the second must show it again. Only after the lesson is closed by its button
 * can the card be selected.
 */
using Xunit;
using ZendaFramework;

namespace MainGame.Tests;

/// <summary>A player who meets a new kind of card is told what it does.</summary>
public sealed class CardLessonTests : IDisposable
{
    private const int Level = 18;
    private const string Lesson = "guide_keylock";

    private readonly string folder = Directory.CreateTempSubdirectory("cardwise-cards-").FullName;

    [Fact]
    public void A_new_card_can_be_taken_once_the_player_has_read_about_it()
    {
        using (var cut = new PlaySession(folder, Level, Lesson))
        {
            WaitForLesson(cut);
            // The lesson still covers the board, so this tap must select nothing.
            cut.Tap(KeyView.Node);
            Assert.Empty(PlaySession.Grid.selectCards);
        }
        using var session = new PlaySession(folder, Level, Lesson);
        var lesson = WaitForLesson(session);
        session.Tap(lesson.Node.FindBelow("+GotBtn")!);
        session.Wait("the end of the lesson", () => UIMgr.S.FindPanel<GuideSpecialCardPanel>() == null);
        // Closing the lesson is recorded in two places, the guide's record and the dictionary of
        // cards already shown.
        Assert.True(SaveDataMgr.S.GetData<GuideData>().IsComplete(Lesson));
        Assert.True(SaveDataMgr.S.GetGameData().showNewSPecialPanelDic.GetValueOrDefault((int)CardType.Key));
        session.Tap(KeyView.Node);
        Assert.Single(PlaySession.Grid.selectCards);
    }

    public void Dispose() => Directory.Delete(folder, recursive: true);

    /// <summary>
    /// Looked up at each use, since every session deals its own cards. It takes a key card that can
    /// be clicked at that moment.
    /// </summary>
    private static CardMono KeyView =>
        PlaySession.Screen.Board.GetMono(PlaySession.Grid.GetAllItems().Find(card => card is KeyCard && PlaySession.Grid.CanClick(card))!);

    private static GuideSpecialCardPanel WaitForLesson(PlaySession session)
    {
        // Being found is not enough: the panel must also have finished opening before it is
        // tapped.
        session.Wait("the lesson", () => UIMgr.S.FindPanel<GuideSpecialCardPanel>() is { hasOpen: true });
        return UIMgr.S.FindPanel<GuideSpecialCardPanel>()!;
    }
}
