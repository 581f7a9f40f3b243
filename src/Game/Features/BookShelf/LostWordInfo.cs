using System.Numerics;
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>Words that were found for the books, to page through one by one.</summary>
public sealed class LostWordInfo : MyBehaviour
{
    private const float CardGap = 8;

    [Bound] private readonly Node word = null!;
    [Bound] private readonly Image bookIcon = null!;
    [Bound] private readonly MyText bookName = null!;
    [Bound] private readonly PageDots dots = null!;
    [Bound] private readonly MyButton leftBtn = null!, rightBtn = null!;

    private IReadOnlyList<string> words = [];
    private int index;

    /// <summary>The cards of the shown word.</summary>
    public Node Word => word;

    public void Init(IReadOnlyList<string> shownWords, int first)
    {
        (words, index) = (shownWords, first);
        dots.Count = words.Count;
        Refresh();
    }

    protected override void OnCreate()
    {
        PageBinding.Bind(this);
        leftBtn.Clicked += () => Turn(-1);
        rightBtn.Clicked += () => Turn(1);
    }

    private void Turn(int by)
    {
        index = Math.Clamp(index + by, 0, words.Count - 1);
        Refresh();
    }

    private void Refresh()
    {
        leftBtn.Node.Active = index > 0;
        rightBtn.Node.Active = index < words.Count - 1;
        dots.Node.Active = words.Count > 1;
        dots.Current = index;
        ShowCards(GameHelper.SplitString(words[index]));
        var shelf = this.GetModel<BookShelfModel>();
        var book = shelf.GetBookIdsByWord(words[index]) is [var id, ..] ? shelf.GetConfig(id) : null;
        bookIcon.SpriteName = book == null ? "" : BookLooks.GetEmblem(book);
        bookName.Value = book == null ? "" : BookLooks.GetTitle(book);
    }

    /// <summary>The cards stand in the middle, as large as the room allows.</summary>
    private void ShowCards(List<string> letters)
    {
        foreach (var card in word.Children.ToList()) card.Destroy();
        var scores = this.GetModel<WordMapModel>();
        var scale = Math.Min(word.Height / GridHelper.CardHeight, (word.Width + CardGap) / letters.Count / (GridHelper.CardWidth + CardGap));
        var step = scale * (GridHelper.CardWidth + CardGap);
        foreach (var (i, letter) in letters.Index())
        {
            var card = new Node(letter, word)
            {
                Size = new(GridHelper.CardWidth, GridHelper.CardHeight),
                Scale = new(scale),
                LocalPosition = new Vector2((i - (letters.Count - 1) / 2f) * step, 0),
            };
            card.Add<LetterCard>().Look = new CardLook("card-golden", CardLettering.Golden, letter, scores.GetWordScore(letter));
        }
    }
}
