/*
 * Ties one record in memory to its save file. Load and then FinishLoad must run before the rest,
 * since data is null until then. Afterwards TakeChanges hands the file out whenever the record has
 * changed.
 */
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>One record of a class, in the file that has the class's full name.</summary>
internal sealed class DataClassHandler<T>(string folder) : IDataClassHandler where T : IDataClass, new()
{
    private const float RetryAfter = 5;

    private readonly SaveFile file = new(folder, typeof(T).FullName!);
    private T? data;
    private bool isTaken;
    private float nextTry;

    private static float Now => Engine.Current.Clock.UnscaledTime;

    public Type Type => typeof(T);

    public SaveFile File => file;

    public IDataClass GetData() => data!;

    public void Load() => data = file.Read<T>();

    public void FinishLoad()
    {
        // Nothing was read, so a default record takes its place, marked dirty to be written at the
        // next chance.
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

    public SaveFile? TakeChanges(bool isUrgent)
    {
        // The last call handed the file out and its write failed. The dirty mark was cleared then,
        // so it is set again. After a failure seen at second 100, only an urgent call tries before
        // 105.
        if (isTaken && file.HasFailed)
        {
            data!.SetDataDirty();
            nextTry = Now + RetryAfter;
        }
        isTaken = data!.isDirty && (isUrgent || Now >= nextTry);
        if (!isTaken) return null;
        data.ResetDataDirty();
        file.Take(data);
        return file;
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
    }
}
