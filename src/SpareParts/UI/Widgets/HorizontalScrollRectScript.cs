/*
 * Slides a strip of pages so that a chosen one comes into view. The countdown in OnFixedStep, a
 * swipe and outside callers all go through SelectIndex, which limits the index, marks the dot and
 * moves the strip. A drag moves the strip directly and holds the countdown; its end settles on a
 * page and starts the countdown afresh.
 */
using System.Numerics;
using Cardwise.Host;

namespace ZendaFramework;

/// <summary>Pages side by side that turn by themselves every few seconds, or by a swipe.</summary>
public sealed class HorizontalScrollRectScript : Component, IDragHandler
{
    private const float TurnEvery = 4;
    private const float ShortestSwipe = 120;

    private int curIndex;
    private float carouselTime = TurnEvery;
    private bool isDragged;

    /// <summary>The strip that holds the pages and is moved.</summary>
    public HorizontalGroup? Strip { get; set; }

    public PageDots? Points { get; set; }

    private int PageCount => Strip?.Node.Children.Count ?? 0;

    public void Init(int index) => SelectIndex(index, 0);

    public void SelectIndex(int index, float time)
    {
        if (PageCount == 0) return;
        curIndex = Math.Clamp(index, 0, PageCount - 1);
        SelectPointIndex(curIndex);
        // Stops a slide that is still running, which would otherwise pull the strip towards
        // another page.
        Strip!.Node.KillTweens();
        // Pages are taken to be as wide as the first: with width 600 and spacing 20, page 2 puts
        // the strip at -1240.
        Strip.Node.MoveLocalXTo(GetPosXByIndex(curIndex), time);
    }

    /// <summary>Where the strip stands while it shows a page.</summary>
    public float GetPosXByIndex(int index) => PageCount == 0 ? 0 : -(Strip!.Spacing + Strip.Node.Children[0].Width) * index;

    public void SelectPointIndex(int index)
    {
        if (Points != null) (Points.Count, Points.Current) = (PageCount, index);
    }

    void IDragHandler.OnDragBegin(PointerEvent pointer)
    {
        Strip?.Node.KillTweens();
        isDragged = true;
    }

    void IDragHandler.OnDrag(PointerEvent pointer)
    {
        if (Strip != null) Strip.Node.LocalPosition += new Vector2(pointer.Movement.X, 0);
    }

    void IDragHandler.OnDragEnd(PointerEvent pointer)
    {
        var way = pointer.Position.X - pointer.PressPosition.X;
        // A swipe to the right goes back a page and one to the left goes on. A way of 120 or less
        // slides back to the current page, and the first and last page do not wrap here.
        SelectIndex(curIndex + (way > ShortestSwipe ? -1 : way < -ShortestSwipe ? 1 : 0), 0.2f);
        isDragged = false;
        carouselTime = TurnEvery;
    }

    protected override void OnFixedStep()
    {
        if (isDragged || PageCount == 0 || (carouselTime -= Clock.FixedStep) > 0) return;
        carouselTime = TurnEvery;
        // The remainder leads from the last page to the first: of 3 pages, index 2 is followed by
        // 0.
        SelectIndex((curIndex + 1) % PageCount, 0.5f);
    }
}
