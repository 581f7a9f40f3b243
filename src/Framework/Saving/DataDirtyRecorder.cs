namespace ZendaFramework;

/// <summary>Whether a record has changed since it was written. A value, so that a copy of a record has a mark of its own.</summary>
public struct DataDirtyRecorder
{
    private bool isDirty;

    public void SetIsDirty(bool dirty) => isDirty = dirty;

    public readonly bool GetIsDirty() => isDirty;
}
