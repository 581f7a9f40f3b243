using System.Numerics;
using Cardwise.Host;

namespace ZendaFramework;

/// <summary>
/// A long list in the scroll view beside it that builds only the cells that are seen. The screen sets what renders a cell and
/// the number of rows; the renderer is called for every cell that comes into view. The template is the node called "Item".
/// </summary>
public abstract partial class IUListView : Component, IClickHandler
{
    private readonly List<CellHandler> cells = [];
    private ScrollView scroll = null!;
    private int lstCount;
    private int shownStart = -1;
    private bool isInitialized;

    public enum Layout { Vertical, Horizontal }

    public enum Alignment { Left, Mid, Right, Top, Bottom }

    /// <summary>The cell from which all others are copied.</summary>
    public Node? itemPrefab { get; set; }

    public Layout layout { get; set; }

    public Borders padding { get; set; }

    /// <summary>Gaps between columns and between rows.</summary>
    public Vector2 spacing { get; set; }

    /// <summary>Seconds of a smooth scroll.</summary>
    public float moveTime { get; set; } = 0.25f;

    /// <summary>Fills a cell: its root and the index of what it shows now.</summary>
    public Action<Node, int>? CellRenderAction { get; set; }

    public Action<int>? ItemClickAction { get; set; }

    /// <summary>Hears how far the list was read, from 0 to 1.</summary>
    public Action<float>? ProgressAction { get; set; }

    /// <summary>A viewport inside the scroll view's node, for a list that is to stand in the middle while it is short.</summary>
    public Node? viewPort { get; set; }

    protected Vector2 ItemSize { get; private set; }

    protected IUListItemView? itemView { get; private set; }

    protected Vector2 ViewSize => viewPort == null ? scroll.Viewport.Size : Node.Size;

    /// <summary>How far the content was scrolled along the list.</summary>
    protected float Offset => IsVertical ? scroll.Content!.AnchoredPosition.Y : -scroll.Content!.AnchoredPosition.X;

    protected bool IsVertical => layout == Layout.Vertical;

    public static bool IsIntInRange(int v, int start, int end) => start <= v && v < end;

    public int GetDataCount() => lstCount;

    public int GetCurrentShowItemNum() => Math.Min(GetMaxShowItemNum(), lstCount - GetStartIndex());

    public void SetCellRenderAction(Action<Node, int>? action) => CellRenderAction = action;

    public void SetItemClickAction(Action<int>? action) => ItemClickAction = action ?? ItemClickAction;

    public void SetProgressAction(Action<float>? action) => ProgressAction = action;

    /// <summary>Takes a number of rows and renders all that are seen anew.</summary>
    public void SetDataCount(int count)
    {
        if (!isInitialized) Init();
        lstCount = count;
        cellPrecent = 1f / (count - 1);
        Rebuild();
    }

    /// <summary>Renders the cells that came into view.</summary>
    public void RefreshListView()
    {
        var start = GetStartIndex();
        if (start >= GetDataCount()) start = 0;
        var end = Math.Min(GetDataCount(), start + GetMaxShowItemNum());
        foreach (var cell in cells)
            if (!IsIntInRange(cell.DataIndex, start, end)) cell.DataIndex = CellHandler.Free;
        for (var index = start; index < end; index++)
            if (GetItemHandler(index) == null) Show(index);
        foreach (var cell in cells) cell.UpdateActivityState();
        shownStart = start;
        ProgressAction?.Invoke(Math.Clamp((start + 1f) / Math.Max(1, GetDataCount() - GetMaxShowItemNum() + 2), 0, 1));
    }

    /// <summary>Renders every cell that is seen anew.</summary>
    public void ForceRefreshView()
    {
        if (!isInitialized) return;
        foreach (var cell in cells) cell.DataIndex = CellHandler.Free;
        RefreshListView();
    }

    /// <summary>Gives a list that is in use another size.</summary>
    public void ForceUpdateList(Vector2 size)
    {
        if (!isInitialized) return;
        Node.Size = size;
        Rebuild();
    }

    /// <summary>Puts away the cells that the layout brought and the data do not fill. A grid has none.</summary>
    public virtual void HideNonUsableItems()
    {
    }

    /// <summary>Hears the size that the content is about to get.</summary>
    protected virtual void AdjustViewportSize(Vector2 size)
    {
    }

    /// <summary>Cells that can be seen at a time, with the one that is about to come.</summary>
    protected abstract int GetMaxShowItemNum();

    protected abstract Vector2 GetContentSize();

    /// <summary>The middle of a cell, from the content's upper left corner, y downwards.</summary>
    protected abstract Vector2 GetItemAnchorPos(int index);

    /// <summary>The first item that can be seen.</summary>
    protected abstract int GetStartIndex();

    /// <summary>The size along the list.</summary>
    protected float Along(Vector2 size) => IsVertical ? size.Y : size.X;

    protected virtual void Init()
    {
        isInitialized = true;
        scroll = Get<ScrollView>() ?? throw new InvalidOperationException($"{Node.PathName} has no scroll view.");
        scroll.ScrollsVertically = IsVertical;
        scroll.ScrollsHorizontally = !IsVertical;
        scroll.Changed += _ => OnValueChanged();
        itemPrefab ??= Node.Find("Item") ?? throw new InvalidOperationException($"{Node.PathName} has no item to copy.");
        itemPrefab.Active = false;
        itemView = itemPrefab.Get<IUListItemView>();
        ItemSize = itemView?.GetItemSize(-1) ?? itemPrefab.Size;

        var content = scroll.Content!;
        content.Pivot = content.AnchorMin = content.AnchorMax = new(0, 1);
        content.AnchoredPosition = Vector2.Zero;
    }

    void IClickHandler.OnClick(PointerEvent pointer)
    {
        var hit = cells.Find(cell => cell.DataIndex >= 0 && cell.Root.Rect.Contains(cell.Root.ToLocal(pointer.Position)));
        if (hit != null) ItemClickAction?.Invoke(hit.DataIndex);
    }

    private void Rebuild()
    {
        var size = GetContentSize();
        AdjustViewportSize(size);
        scroll.Content!.Size = size;
        ForceRefreshView();
    }

    private void OnValueChanged()
    {
        // The view may have grown or shrunk with the window.
        if (scroll.Content!.Size != GetContentSize()) Rebuild();
        else if (GetStartIndex() != shownStart) RefreshListView();
    }

    private void Show(int index)
    {
        var cell = cells.Find(cell => cell.DataIndex == CellHandler.Free);
        if (cell == null) cells.Add(cell = new(itemPrefab!.Copy(scroll.Content)));
        cell.DataIndex = index;
        cell.UpdatePosition(GetItemAnchorPos(index));
        cell.UpdateActivityState();
        CellRenderAction?.Invoke(cell.Root, index);
    }
}
