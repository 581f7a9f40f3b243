/*
 * Presents one unlocked book, waits for a tap and flies it to a free place in a row of spines.
 * FillShelf must run before the flight, because it draws the older spines and moves the place to
 * which OnUnlockBookBtn sends the book. Both take their sizes from GetSpine, so the measured row
 * and the drawn spines agree.
 */
using System.Numerics;
using Cardwise.Host;
using TableDataConfig;
using ZendaFramework;

namespace MainGame;

/// <summary>Presents a book that the level has unlocked. A tap puts it on the shelf beside the others.</summary>
public sealed class NewBookStep : MyBehaviour
{
    private const int MostSpines = 12;
    private const float SpineGap = 5;

    [Bound] private readonly BookCover bookItem = null!;
    [Bound] private readonly MyButton unlockBookBtn = null!;
    [Bound] private readonly Node shelf = null!, books = null!, place = null!;

    public async Task OpenUnlockBook(BookShelfConfig book)
    {
        AudioHelper.PlaySound(5);
        VibrateHelper.VibrateTest(2);
        bookItem.Show(book);
        TweenHelper.DoPopAnim(bookItem.Node, show: true, 0.3f);
        FillShelf(book);

        var isTapped = false;
        unlockBookBtn.Clicked += () => isTapped = true;
        await Wait.Until(() => isTapped, Node);
        await OnUnlockBookBtn(book);
    }

    protected override void OnCreate() => PageBinding.Bind(this);

    /// <summary>The books that came last, and a free place after them.</summary>
    private void FillShelf(BookShelfConfig newBook)
    {
        // The new book is left out even if its record is already unlocked, or it would stand on
        // the shelf before it lands. TakeLast goes by the order of GetConfigs, not by the time of
        // unlocking.
        var record = SaveDataMgr.S.GetData<BookShelfData>();
        var shown = this.GetModel<BookShelfModel>().GetConfigs()
            .Where(book => book.id != newBook.id && record.GetBookData(book.id).unlock).TakeLast(MostSpines).ToList();
        // The row is centred on 0, with one more gap on each side of the place. Without older
        // books and with a place 60 wide, the width is 70, x starts at -35 and the place lands at
        // -35 + 5 + 30 = 0.
        var width = shown.Sum(book => GetSpine(book).X + SpineGap) + place.Width + 2 * SpineGap;
        var x = -width / 2;
        foreach (var book in shown)
        {
            AddSpine(book, x);
            x += GetSpine(book).X + SpineGap;
        }
        place.LocalPosition = place.LocalPosition with { X = x + SpineGap + place.Width / 2 };
    }

    private void AddSpine(BookShelfConfig book, float x)
    {
        // The pivot is the lower left corner, so x means the left edge. The size depends on the id
        // alone: id 10 gives 50 + 70 % 21 = 57 wide and 172 + 130 % 33 = 203 high.
        var spine = new Node("Spine", books) { Pivot = new(0, 0), Size = GetSpine(book) };
        spine.LocalPosition = new(x, books.Rect.Min.Y);
        spine.Add<Image>().SpriteName = $"spine-{BookLooks.GetColor(book)}";
    }

    /// <summary>Every book is a little thicker or taller than its neighbours.</summary>
    private static Vector2 GetSpine(BookShelfConfig book) => new(50 + book.id * 7 % 21, 172 + book.id * 13 % 33);

    private async Task OnUnlockBookBtn(BookShelfConfig book)
    {
        unlockBookBtn.Node.Active = false;
        var item = bookItem.Node.Parent!;
        // The point half way is pushed aside by 50 on both axes, which bends the flight into a
        // curve.
        var middle = (item.Position + place.Position) / 2 + new Vector2(50, -50);
        item.ScaleTo(0.5f, 0.5f);
        item.RotateTo(0, 0.5f);
        await item.FollowPath([middle, place.Position], 0.5f).Done;
        item.Active = place.Active = false;
        // AddSpine takes a left edge but the place is known by its middle, so half the spine is
        // subtracted: a middle of 100 and a width of 57 give 71.5.
        AddSpine(book, place.LocalPosition.X - GetSpine(book).X / 2);
        AudioHelper.PlaySound("3_3");
        VibrateHelper.VibrateTest(2);
        shelf.PunchPosition(new(0, -6), 0.24f, vibrations: 5);
        await Wait.Seconds(0.5f, Node);
    }
}
