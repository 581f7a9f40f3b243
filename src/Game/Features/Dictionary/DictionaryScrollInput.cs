using Cardwise.Host;

namespace MainGame;

/// <summary>Lies over the pages: a drag sideways pulls their row along and turns it, one up or down scrolls the present page.</summary>
public sealed class DictionaryScrollInput : Component, IDragHandler, IWheelHandler
{
    private bool isSideways;

    public Node? Row { get; set; }

    /// <summary>What scrolls on the present page.</summary>
    public ScrollView? Column { get; set; }

    /// <summary>A drag has ended: 1 towards the next page, 2 towards the one before, 0 neither.</summary>
    public event Action<int>? EndDrag;

    void IDragHandler.OnDragPossible(PointerEvent pointer) => Column?.Stop();

    void IDragHandler.OnDragBegin(PointerEvent pointer)
    {
        isSideways = GetDirection(pointer) != 0;
        if (isSideways) Row?.KillTweens();
        else (Column as IDragHandler)?.OnDragBegin(pointer);
    }

    void IDragHandler.OnDrag(PointerEvent pointer)
    {
        if (!isSideways) (Column as IDragHandler)?.OnDrag(pointer);
        else if (Row != null) Row.LocalPosition += pointer.Movement with { Y = 0 };
    }

    void IDragHandler.OnDragEnd(PointerEvent pointer)
    {
        if (!isSideways) (Column as IDragHandler)?.OnDragEnd(pointer);
        EndDrag?.Invoke(isSideways ? GetDirection(pointer) : 0);
    }

    void IWheelHandler.OnWheel(PointerEvent pointer) => (Column as IWheelHandler)?.OnWheel(pointer);

    private static int GetDirection(PointerEvent pointer)
    {
        var way = pointer.Position - pointer.PressPosition;
        if (MathF.Abs(way.X) <= MathF.Abs(way.Y)) return 0;
        return way.X > 0 ? 2 : 1;
    }
}
