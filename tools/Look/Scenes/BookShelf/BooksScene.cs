/*
 * Starts the game on a prepared save and, once the home screen has had time to appear, opens the
 * shelf or one of its books. Panels gives each state its level and the action that opens its view.
 * Build writes the level, the language, the found words and the finished guides into the save,
 * then starts the loader and posts the action with Later. Everything written to the save has to
 * come before AppLoader.Begin, so that the game starts from it.
 */
using Cardwise.Host;
using MainGame;
using MainGame.Playing;
using ZendaFramework;

namespace Cardwise.Look;

/// <summary>The book shelf as the home screen's tab shows it, and books that are open.</summary>
public sealed class BooksScene : Scene
{
    private const float HomeSeconds = 3;
    private const string Lesson = "lesson";

    private static readonly Dictionary<string, (int Level, Action Open)> Panels = new()
    {
        ["shelf"] = (72, OpenShelf),
        ["shelf-new-player"] = (5, OpenShelf),
        ["shelf-last-page"] = (3200, () =>
        {
            OpenShelf();
            // The click waits half a second after the switch to the shelf, at 3.5 of the 4.3
            // seconds. It goes to the last book whose unlock level the player has reached; Last
            // throws if there is none.
            Later(0.5f, () => new BookItemClick(Shelf.GetConfigs().Last(book => Data<LevelsData>().HasLevel(book.unlockLevel)).id).Send());
        }),
        ["book"] = (72, () => BookInfoPanel.Open(3)),
        ["book-new-words"] = (72, () => BookInfoPanel.Open(2)),
        ["book-complete"] = (72, () => BookInfoPanel.Open(1)),
        [Lesson] = (35, () => { }),
        ["book-long"] = (3200, () => BookInfoPanel.Open(60)),
    };

    public override string About => "the book shelf and its books";

    public override IReadOnlyList<string> States { get; } = [.. Panels.Keys];

    /// <summary>
    /// The action runs at HomeSeconds, which leaves its view 1.3 seconds to settle.
    /// </summary>
    public override float Seconds => HomeSeconds + 1.3f;

    public override void Build(Node root, LookOptions options)
    {
        LandPictures.IsImpatient = true;
        var (level, open) = Panels[options.State.Length > 0 ? options.State : States[0]];
        Data<LevelsData>().SetCurLevel(level);
        I18NMgr.S.ChangeLanguage(options.Language);
        FillBooks();
        Data<BookShelfData>().SetIsGuideClaimLostWordInBookPanel(true);
        Data<BookShelfData>().SetIsGuideClaimLostWord(true);
        // The lesson state leaves this guide open and has an empty action, so the guide itself can
        // lead to the shelf.
        if (options.State != Lesson) Data<GuideData>().Complete("guide_bookShelf");
        Data<GuideData>().Complete("guide_topTask");
        SaveDataMgr.S.GetGameData().SetShowRate(true);
        AppLoader.Begin();
        StartOffers.Decline().Forget();
        Later(HomeSeconds, open);
    }

    private static BookShelfModel Shelf => PlayerArchitecture.S.GetModel<BookShelfModel>();

    private static T Data<T>() where T : IDataClass => SaveDataMgr.S.GetData<T>();

    private static void Later(float seconds, Action call) => ZendaFramework.Timer.S.Post2Scale(_ => call(), seconds);

    private static void OpenShelf() => UIMgr.S.FindPanel<HomePanel>()!.homeWithSwitchPanel!.SetSwitch(HomeTab.Bookshelf);

    /// <summary>The first book is complete, the second has three new words, the others have fewer and fewer words.</summary>
    private static void FillBooks()
    {
        var record = Data<BookShelfData>();
        foreach (var book in Shelf.GetConfigs().Where(book => record.GetBookData(book.id).unlock))
        {
            // Integer division thins the words out by the book's id: with 60 words, book 2 gets 30
            // and book 3 gets 20, and a book with fewer words than its id gets none.
            var count = book.id == 1 ? book.words.Length : book.words.Length / book.id;
            foreach (var word in book.words.Take(count)) record.SetFindWord(book.id, word);
            // Books 1 and 2 are not marked as opened here.
            if (book.id > 2) record.SetOpened(book.id, true);
        }
        if (record.GetBookData(2).unlock)
            foreach (var word in Shelf.GetConfig(2)!.words.Take(3)) record.AddFindNewWords(2, word);
    }
}
