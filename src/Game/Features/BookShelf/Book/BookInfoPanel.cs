/*
 * Shows one book as a sheet with up to two columns of words, its reward and arrows to its
 * neighbours. Opening and turning both go through Show, which takes the new words, redraws the
 * sheet and marks the book as seen. If there were new words, PresentCoins then holds isCanClick
 * false until the reward panel has been opened, and the close, arrow and reward handlers ignore
 * clicks meanwhile. Show sets bookId first because the drawing methods read it.
 */
using Cardwise.Host;
using TableDataConfig;
using ZendaFramework;

namespace MainGame;

/// <summary>The words of a book. Those found since the last look are paid at once and then shown.</summary>
[UIInfoConfig(nameof(BookInfoPanel))]
public sealed class BookInfoPanel : AbstractPanel
{
    private const int WordsInColumn = 12;
    private const int ShineSound = 47;
    private const float ShineSeconds = 1.5f;

    [Bound("Sheet/Ribbon")] private readonly Shape ribbon = null!;
    [Bound("Sheet/Ribbon/Label")] private readonly MyText title = null!;
    [Bound("Sheet/Close")] private readonly MyButton closeBtn = null!;
    [Bound] private readonly Shape sheet = null!;
    [Bound] private readonly Node wordList1 = null!, wordList2 = null!, wordItem = null!;
    [Bound] private readonly Node reward = null!, rewardDes = null!;
    [Bound] private readonly MyButton rewardBtn = null!;
    [Bound] private readonly Image rewardIcon = null!;
    [Bound] private readonly MyText rewardNum = null!;
    [Bound] private readonly MyButton leftBtn = null!, rightBtn = null!;

    private IReadOnlyList<float> lines = [];
    private int bookId;
    private bool isCanClick = true;

    private static BookShelfData Shelf => SaveDataMgr.S.GetData<BookShelfData>();

    private BookShelfSystem System => this.GetSystem<BookShelfSystem>();

    public static void Open(int bookId) => UIMgr.S.OpenPanel<BookInfoPanel>(bookId);

    /// <summary>For developers: every word shines as if just found, and coins are shown that nobody gets.</summary>
    public async Task TESTPlayAnim()
    {
        // Both columns count: 10 words show 120 coins.
        var words = wordList1.AllBelow<BookInfoWord>().Concat(wordList2.AllBelow<BookInfoWord>()).ToList();
        words.ForEach(word => word.Shine());
        await Wait.RealSeconds(ShineSeconds, Node);
        RewardPanel.Open([(ItemId.Coin, 12 * words.Count)], null);
    }

    protected override void OnPanelOpen(object?[]? args)
    {
        base.OnPanelOpen(args);
        // Kept before Show can empty the notches, so that turning to a book whose reward is still
        // open can bring them back.
        lines = sheet.Notches;
        Show(ListHelper.TryGet<int>(args, 0));
    }

    protected override void AddEvent()
    {
        base.AddEvent();
        OnClick(closeBtn, OnCloseBtn);
        OnClick(rewardBtn, OnRewardBtn);
        OnClick(leftBtn, () => Turn(isForward: false));
        OnClick(rightBtn, () => Turn(isForward: true));
    }

    private void Show(int id)
    {
        bookId = id;
        // The id must belong to the present word language: GetConfig gives null for any other, and
        // the book is used unchecked below.
        var book = this.GetModel<BookShelfModel>().GetConfig(id)!;
        var (newWords, coins) = System.TakeNewWords(id);
        title.Value = BookLooks.GetTitle(book);
        ribbon.StyleName = title.StyleName = $"ribbon {BookLooks.GetColor(book)}";
        // A word that the table lists twice gets one entry.
        ShowWords([.. book.words.Distinct()], newWords);
        ShowReward(book);
        leftBtn.Node.Active = System.FindNeighbour(id, isForward: false) != null;
        rightBtn.Node.Active = System.FindNeighbour(id, isForward: true) != null;

        // With 7 found words of which 2 are new, the report says 2 new and 5 old.
        EventReportMgr.S.ReportEventByConfig(GameReportEvents.bookshelf_book_click, new()
        {
            ["book_id"] = id, ["lost_word_new"] = newWords.Count, ["lost_word_old"] = Shelf.GetBookData(id).findWords.Count - newWords.Count, ["click"] = 1,
        });
        // Both marks are set before the event goes out, so whoever redraws on it reads the book as
        // seen.
        Shelf.SetFindNewWord(id, false);
        Shelf.SetOpened(id, true);
        SendEvent(EventID.BookRefresh);
        if (newWords.Count > 0) PresentCoins(coins).Forget();
    }

    private void ShowWords(string[] words, List<string> newWords)
    {
        // The list is copied first, because destroying entries while walking the live children
        // could disturb the walk.
        foreach (var entry in wordList1.Children.Concat(wordList2.Children).ToList()) entry.Destroy();
        // Twelve words leave the second column hidden; a thirteenth turns it on and becomes its
        // first entry.
        wordList2.Active = words.Length > WordsInColumn;
        var found = Shelf.GetBookData(bookId).findWords;
        foreach (var (i, word) in words.Index())
        {
            var entry = wordItem.Copy(i < WordsInColumn ? wordList1 : wordList2).Get<BookInfoWord>()!;
            entry.Show(word, found.Contains(word));
            if (newWords.Contains(word)) entry.Shine();
        }
    }

    private void ShowReward(BookShelfConfig book)
    {
        reward.Active = !Shelf.GetBookData(bookId).receiveAllFind;
        // The notches belong to the reward part and go when it goes.
        sheet.Notches = reward.Active ? lines : [];
        // Either the button or the description shows, never both.
        rewardBtn.Node.Active = System.CanTakeReward(bookId);
        rewardDes.Active = !rewardBtn.Node.Active;
        // The table row must hold two numbers, the item and then its amount.
        var (item, count) = (book.reward[0], Figures.Write(book.reward[1]));
        // The special book icons win; an item without one gets its usual icon.
        rewardIcon.SpriteName = GlobalVar.BookRewardIconMap.GetValueOrDefault(item) ?? this.GetModel<ItemModel>().GetItemIconStr(item);
        rewardNum.Value = item == ItemId.Coin ? count : $"x{count}";
    }

    /// <summary>The coins are the player's already. Until he has seen what they are for, he stays in the book.</summary>
    private async Task PresentCoins(int coins)
    {
        isCanClick = false;
        // The finally gives the clicks back even if the wait or the opening throws; otherwise the
        // panel could no longer be closed by its button.
        try
        {
            AudioHelper.PlaySound(ShineSound);
            await Wait.RealSeconds(ShineSeconds, Node);
            // Copied because the callback may run after the player has turned to another book, and
            // the report must name this one.
            var book = bookId;
            RewardPanel.Open(
                [(ItemId.Coin, coins)], () => EventReportMgr.S.ReportEventByConfig(GameReportEvents.lost_word_claim, new() { ["book_id"] = book }));
        }
        finally
        {
            isCanClick = true;
        }
    }

    private void OnRewardBtn()
    {
        // The flag is tested first, so a blocked click never reaches TakeReward. Null means that
        // nothing was taken, and then nothing is shown or reported.
        if (!isCanClick || System.TakeReward(bookId) is not { } taken) return;
        // Drawn again after the taking, so that the reward part follows the changed record.
        ShowReward(this.GetModel<BookShelfModel>().GetConfig(bookId)!);
        RewardPanel.Open([taken], null);
        EventReportMgr.S.ReportEventByConfig(GameReportEvents.Book_All_Words_Click, BookReports.Of(bookId));
        EventReportMgr.S.ReportEventByConfig(GameReportEvents.Book_All_Words_Claim, BookReports.Of(bookId));
    }

    private void Turn(bool isForward)
    {
        if (!isCanClick || System.FindNeighbour(bookId, isForward) is not { } next) return;
        Show(next);
        new BookItemClick(next).Send();
    }

    private void OnCloseBtn()
    {
        if (isCanClick) CloseSelfPanel("Close", 0);
    }
}
