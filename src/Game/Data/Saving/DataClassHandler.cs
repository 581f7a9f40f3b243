/*
 * Moves one record between memory and its SaveFile. Load comes first, then FinishLoad, which
 * creates the record where none was read; the other calls that use the record rely on that. Write
 * clears the dirty flag, and CheckLastWrite sets it again after a failure, so the change is tried
 * once more.
 */
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>One record of a class, in the file that has the class's full name.</summary>
internal sealed class DataClassHandler<T>(string folder) : IDataClassHandler where T : IDataClass, new()
{
    private const float RetryAfter = 5;

    private static readonly Task<bool> Written = Task.FromResult(true);

    private readonly SaveFile file = new(folder, typeof(T).FullName!);
    private T? data;
    private Task<bool> writing = Written;
    private float nextTry;

    private static float Now => Engine.Current.Clock.UnscaledTime;

    public IDataClass GetData() => data!;

    public void Load() => data = file.Read<T>();

    public void FinishLoad()
    {
        if (data == null)
        {
            data = new T();
            data.InitWithDefaultData();
            data.SetDataDirty();
        }

        try
        {
            data.OnDataLoadFinish();
        }
        catch (Exception exception)
        {
            Log.e("save data load error:" + exception.Message);
        }
    }

    public IDataClass? Read(byte[] content) => file.Read<T>(content);

    public void Save()
    {
        // SaveFile reuses its buffers, so a second write must not start while one still runs.
        if (!writing.IsCompleted) return;
        CheckLastWrite();
        if (data!.isDirty && Now >= nextTry) Write();
    }

    public void SaveNow()
    {
        writing.Wait();
        CheckLastWrite();
        if (!data!.isDirty) return;
        Write();
        writing.Wait();
    }

    public void SetData(IDataClass record)
    {
        if (record is not T fitting)
        {
            Log.e($"类型不匹配：无法将 {record.GetType()} 赋值给 {typeof(T)}");
            return;
        }
        data = fitting;
        data.SetDataDirty();
        SaveNow();
    }

    private void CheckLastWrite()
    {
        if (!writing.Result)
        {
            data!.SetDataDirty();
            nextTry = Now + RetryAfter;
        }
        // Counts a failure only once; otherwise each frame's Save would push nextTry another 5
        // seconds ahead and no retry would come.
        writing = Written;
    }

    private void Write()
    {
        // Cleared before writing, so that a change made during a background write marks the record
        // dirty again.
        data!.ResetDataDirty();
        if (data is ILargeRecord { IsLarge: true } large)
        {
            // Copied on the calling thread, so the task does not serialize a record that the game
            // is changing.
            var copy = large.Copy();
            writing = Task.Run(() => file.Write(copy));
        }
        else writing = Task.FromResult(file.Write(data));
    }
}
