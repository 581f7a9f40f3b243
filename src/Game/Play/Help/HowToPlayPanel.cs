/*
 * Shows the rules one page at a time, each page being a child of the Pages node. Both arrows go
 * through TurnTo, which keeps the index in range, and Show then brings pages, dots, arrows and
 * text into line with curIndex. Code that changes the index must therefore call Show afterwards.
 */
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>The rules on a few drawn pages.</summary>
[UIInfoConfig(nameof(HowToPlayPanel))]
public sealed class HowToPlayPanel : AbstractPanel
{
    [Bound("Sheet/Pages")] private readonly Node pages = null!;
    [Bound] private readonly MyText desc = null!;
    [Bound] private readonly PageDots progressGo = null!;
    [Bound] private readonly MyButton preBtn = null!;
    [Bound] private readonly MyButton nextBtn = null!;
    [Bound] private readonly MyButton okBtn = null!;
    [Bound("Dim")] private readonly MyButton bgBtn = null!;

    private int curIndex;

    private int LastIndex => pages.Children.Count - 1;

    protected override void AddEvent()
    {
        OnClick(okBtn, CloseSelfPanel);
        OnClick(bgBtn, CloseSelfPanel);
        OnClick(preBtn, () => TurnTo(curIndex - 1));
        OnClick(nextBtn, () => TurnTo(curIndex + 1));
    }

    protected override void OnPanelOpen(object?[]? args)
    {
        progressGo.Count = pages.Children.Count;
        RuleExamples.Translate(pages);
        Show();
    }

    private void TurnTo(int index)
    {
        // With three pages the index stays within 0 to 2, so a step too far stays on the end page.
        curIndex = Math.Clamp(index, 0, LastIndex);
        if (curIndex == LastIndex) okBtn.TryAddButtonIdle();
        Show();
    }

    private void Show()
    {
        for (var i = 0; i <= LastIndex; i++) pages.Children[i].Active = i == curIndex;
        progressGo.Current = curIndex;
        // A single page would turn both arrows off.
        SetUsable(preBtn, curIndex > 0);
        SetUsable(nextBtn, curIndex < LastIndex);
        // The first page has its words between its pictures.
        desc.Node.Active = curIndex > 0;
        // The second page has its own text; the third and any later page would share the other.
        if (curIndex > 0) desc.SetKeyValue(curIndex == 1 ? LanguageDefine.play_guide_content_3 : LanguageDefine.play_guide_content_4);
    }

    private static void SetUsable(MyButton button, bool isUsable)
    {
        button.Interactable = isUsable;
        button.Get<Shape>()!.StyleName = isUsable ? "round" : "round-off";
        // The button must have a Shape and a Glyph child with an Image; without them this method
        // fails on null.
        button.Node.Find("Glyph")!.Get<Image>()!.Alpha = isUsable ? 1 : 0.5f;
    }
}
