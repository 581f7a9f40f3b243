namespace ZendaFramework;

/// <summary>
/// A save record: its public members are those of its file. Whoever changes one says so with <see cref="SetDataDirty"/>,
/// and the record is written at the end of the frame.
/// </summary>
public abstract class IDataClass
{
    private DataDirtyRecorder recorder;

    public bool isDirty => recorder.GetIsDirty();

    public void SetDataDirty() => recorder.SetIsDirty(true);

    public void ResetDataDirty() => recorder.SetIsDirty(false);

    /// <summary>The saved members with their values.</summary>
    public override string ToString() => string.Concat(SerializeHelper.GetSavedNames(GetType()).Select(name =>
        $"[name={name},value={GetType().GetProperty(name)?.GetValue(this) ?? GetType().GetField(name)?.GetValue(this)}]"));

    /// <summary>What a new player starts with, beyond what the constructor sets.</summary>
    public virtual void InitWithDefaultData()
    {
    }

    /// <summary>A new day began.</summary>
    public virtual void RefreshDataByDay()
    {
    }

    /// <summary>Repairs and completes the record after it was read or made.</summary>
    public virtual void OnDataLoadFinish()
    {
    }

    /// <summary>Hands the value on and marks the record, for members that change in one expression.</summary>
    protected T Changed<T>(T value)
    {
        SetDataDirty();
        return value;
    }
}
