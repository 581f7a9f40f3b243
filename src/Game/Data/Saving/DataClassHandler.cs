using ZendaFramework;

namespace MainGame;

/// <summary>One record of a class, in the file that has the class's full name.</summary>
internal sealed class DataClassHandler<T>(string folder) : IDataClassHandler where T : IDataClass, new()
{
    private readonly string path = Path.Combine(folder, typeof(T).FullName!);
    private T data = null!;

    public IDataClass GetData() => data;

    public void Load()
    {
        data = SerializeHelper.DeserializeJson<T>(path, encry: true) ?? CreateDefault();
        try
        {
            data.OnDataLoadFinish();
        }
        catch (Exception exception)
        {
            Log.e("save data load error:" + exception.Message);
        }
    }

    public void Save()
    {
        if (data.isDirty) Write();
    }

    public void SetData(IDataClass record)
    {
        if (record is not T fitting)
        {
            Log.e($"类型不匹配：无法将 {record.GetType()} 赋值给 {typeof(T)}");
            return;
        }
        data = fitting;
        Write();
    }

    private static T CreateDefault()
    {
        var record = new T();
        record.InitWithDefaultData();
        record.SetDataDirty();
        return record;
    }

    private void Write()
    {
        if (SerializeHelper.SerializeJson(path, data, encry: true)) data.ResetDataDirty();
    }
}
