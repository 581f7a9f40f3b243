/*
 * Shows one word of a list as golden cards, with the emblem and title of a book that contains it.
 * Init sets the list and the position, the arrows move the position through Turn, and both end in
 * Refresh, which redraws everything from these two fields.
 */
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>Words that were found for the books, to page through one by one.</summary>
public sealed class LostWordInfo : MyBehaviour
{
    [Bound] private readonly WordCards word = null!;
    [Bound] private readonly Image bookIcon = null!;
    [Bound] private readonly MyText bookName = null!;
    [Bound] private readonly PageDots dots = null!;
    [Bound] private readonly MyButton leftBtn = null!, rightBtn = null!;

    private IReadOnlyList<string> words = [];
    private int index;

    /// <summary>The cards of the shown word.</summary>
    public Node Word => word.Node;

    /// <summary>
    /// The list must hold a word at the position given, since Refresh reads it straight away. It is
    /// kept, not copied.
    /// </summary>
    public void Init(IReadOnlyList<string> shownWords, int first)
    {
        (words, index) = (shownWords, first);
        dots.Count = words.Count;
        Refresh();
    }

    protected override void OnCreate()
    {
        // Fills the bound fields, so it has to run before the buttons are used.
        PageBinding.Bind(this);
        leftBtn.Clicked += () => Turn(-1);
        rightBtn.Clicked += () => Turn(1);
    }

    private void Turn(int by)
    {
        // With three words, a step of 1 from index 2 gives 3 and is held at 2.
        index = Math.Clamp(index + by, 0, words.Count - 1);
        Refresh();
    }

    private void Refresh()
    {
        leftBtn.Node.Active = index > 0;
        rightBtn.Node.Active = index < words.Count - 1;
        dots.Node.Active = words.Count > 1;
        dots.Current = index;
        var scores = this.GetModel<WordMapModel>();
        word.Show(GameHelper.SplitString(words[index]), letter => new CardLook("card-golden", CardLettering.Golden, letter, scores.GetWordScore(letter)));
        var shelf = this.GetModel<BookShelfModel>();
        // A word in several books shows the first id of the list; one in no book leaves icon and
        // name empty.
        var book = shelf.GetBookIdsByWord(words[index]) is [var id, ..] ? shelf.GetConfig(id) : null;
        bookIcon.SpriteName = book == null ? "" : BookLooks.GetEmblem(book);
        bookName.Value = book == null ? "" : BookLooks.GetTitle(book);
    }
}
