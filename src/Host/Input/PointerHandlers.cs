namespace Cardwise.Host;

/// <summary>A component that is told when the pointer goes down on its node or on something below it.</summary>
public interface IPressHandler
{
    void OnPress(PointerEvent pointer);
}

/// <summary>Told when a press that began on its node is over, wherever the pointer is by then.</summary>
public interface IReleaseHandler
{
    void OnRelease(PointerEvent pointer);
}

/// <summary>Told when the pointer went down and up on its node without dragging something else in between.</summary>
public interface IClickHandler
{
    /// <summary>On: a double click is two clicks there, or has a meaning of its own.</summary>
    bool HearsDoubleClicks => false;

    void OnClick(PointerEvent pointer);
}

/// <summary>Told when the pointer went down on its node and moved on farther than a trembling finger does.</summary>
public interface IDragHandler
{
    /// <summary>The pointer went down; whether it will be a drag is not known yet.</summary>
    void OnDragPossible(PointerEvent pointer) { }

    void OnDragBegin(PointerEvent pointer);

    void OnDrag(PointerEvent pointer);

    void OnDragEnd(PointerEvent pointer);
}

/// <summary>Told when the wheel turns while the pointer is over its node.</summary>
public interface IWheelHandler
{
    void OnWheel(PointerEvent pointer);
}
