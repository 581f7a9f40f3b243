/*
 * Runs as one awaited task: it fills the shelf, shows the first word, waits for a tap and then
 * flies the words one after another. FillShelf keeps the covers by book id, so that FlyToBook can
 * aim at them and ShowCovers can redraw them after each flight. The list must hold at least one
 * word, since the first is shown before the tap.
 */
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>Shows the words that the level found for the books. A tap sends them into their books.</summary>
public sealed class LostWordsStep : MyBehaviour
{
    private const float FlySeconds = 0.55f;
    private const float CardDelay = 0.05f;

    /// <summary>Of the sheet without the strip for the pages.</summary>
    private const float SingleHeight = 482;

    [Bound] private readonly Shape sheet = null!;
    [Bound("Sheet/Ribbon/Label")] private readonly MyText title = null!;
    [Bound] private readonly LostWordInfo lostWordInfo = null!;
    [Bound] private readonly MyButton findLostWordsBtn = null!;
    [Bound] private readonly Node shelf = null!, books = null!;

    /// <summary>
    /// Holds only the books that got a place. A word whose book is not in here flies to the middle
    /// of the shelf instead.
    /// </summary>
    private readonly Dictionary<int, BookCover> covers = [];

    public async Task OpenFindLostWords(IReadOnlyList<string> words)
    {
        AudioHelper.PlaySound(5);
        VibrateHelper.VibrateTest(2);
        FillShelf(words);
        if (words.Count == 1)
        {
            title.SetKeyValue(LanguageDefine.lost_word_reward);
            (sheet.Notches, sheet.Node.Size) = ([], sheet.Node.Size with { Y = SingleHeight });
        }
        lostWordInfo.Init(words, 0);

        var isTapped = false;
        // The handler only raises a flag that the wait below looks for, so more taps do not start
        // the flight twice.
        findLostWordsBtn.Clicked += () => isTapped = true;
        await Wait.Until(() => isTapped, Node);
        await OnFoundLostWordsBtn(words);
    }

    protected override void OnCreate() => PageBinding.Bind(this);

    private async Task OnFoundLostWordsBtn(IReadOnlyList<string> words)
    {
        findLostWordsBtn.Node.Active = false;
        AudioHelper.PlaySoundByName("light_fly");
        new WordFly(words.Count, shelf.Position).Send();
        for (var i = 0; i < words.Count; i++)
        {
            // Each round shows its word anew, because the flight before has shrunk and hidden the
            // cards. For the first word this repeats what is already on the sheet.
            lostWordInfo.Init(words, i);
            await FlyToBook(words[i]);
            // Passes on the words that are still to come: of three words, i = 0 leaves the second
            // and third, and i = 2 leaves none.
            ShowCovers(words.Skip(i + 1));
        }
        await Wait.Seconds(0.3f, Node);
    }

    /// <summary>The books that get the words, as many as there are places.</summary>
    private void FillShelf(IReadOnlyList<string> words)
    {
        var model = this.GetModel<BookShelfModel>();
        // A word without a book gives 0 and is dropped, and two words of the same book share one
        // place. The order of the words decides which books come first.
        var ids = words.Select(word => model.GetBookIdsByWord(word).FirstOrDefault()).Where(id => id > 0).Distinct().ToList();
        // Zip ends with the shorter list: two books leave further places untouched, and books
        // beyond the last place get no cover.
        foreach (var (place, id) in books.Children.Zip(ids))
        {
            place.Active = true;
            covers[id] = place.Get<BookCover>()!;
        }
        ShowCovers(words);
    }

    private void ShowCovers(IEnumerable<string> comingWords)
    {
        foreach (var (id, cover) in covers) cover.Show(this.GetModel<BookShelfModel>().GetConfig(id)!, comingWords);
    }

    private async Task FlyToBook(string word)
    {
        var book = this.GetModel<BookShelfModel>().GetBookIdsByWord(word).FirstOrDefault();
        var target = (covers.GetValueOrDefault(book)?.Node ?? shelf).Position;
        var cards = lostWordInfo.Word.Children.ToList();
        foreach (var (i, card) in cards.Index())
        {
            card.MoveTo(target, FlySeconds).SetEase(Ease.InQuad).SetDelay(i * CardDelay);
            card.ScaleTo(0.2f, FlySeconds).SetEase(Ease.InQuad).SetDelay(i * CardDelay).OnComplete(() => card.Active = false);
        }
        // The last card starts latest, so the wait adds its delay: five cards take 0.55 + 4 * 0.05
        // = 0.75 seconds. A shorter wait would let the next word replace cards that are still
        // flying.
        await Wait.Seconds(FlySeconds + (cards.Count - 1) * CardDelay, Node);
        VibrateHelper.VibrateTest(1);
        shelf.PunchPosition(new(0, -6), 0.2f, vibrations: 5);
    }
}
