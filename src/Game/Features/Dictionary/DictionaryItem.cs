/*
 * Fills one dictionary page from a WordInfo: the word is split into letters shown as plain cards
 * with their scores, and the lines from DictionaryPages become numbered rows copied from a
 * template row. Rows are only added, so a second Show on the same page would put its rows after
 * the first ones.
 */
using System.Globalization;
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>The page of a word: its cards and its definitions, which scroll.</summary>
public sealed class DictionaryItem : MyBehaviour
{
    private const string KindColor = "#1B5F9F";

    [Bound] private readonly WordCards title = null!;
    [Bound] private readonly ScrollView scroll = null!;
    [Bound] private readonly Node item = null!, missing = null!;

    public ScrollView Scroll => scroll;

    public void Show(WordInfo info)
    {
        var scores = this.GetModel<WordMapModel>();
        title.Show(GameHelper.SplitString(info.word), letter => CardLook.Plain(letter, scores.GetWordScore(letter)));
        var lines = DictionaryPages.GetLines(info);
        missing.Active = lines.Count == 0;
        foreach (var (i, (kind, definition)) in lines.Index())
        {
            var line = item.Copy(item.Parent);
            line.Find<MyText>("Number/Label")!.Value = (i + 1).ToString(CultureInfo.InvariantCulture);
            line.Find<MyText>("Words")!.Value = kind.Length > 0 ? $"<color={KindColor}>{kind}</color> {definition}" : definition;
            // With three definitions, rows 2 and 3 get a divider and row 1 none.
            line.Find("Divider")!.Active = i > 0;
            line.Active = true;
        }
    }

    protected override void OnCreate() => PageBinding.Bind(this);
}
