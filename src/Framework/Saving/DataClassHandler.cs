namespace ZendaFramework;

/// <summary>One record of a class and its file, which has the class's full name unless it is given another.</summary>
/// <inheritdoc cref="SaveFile" path="/param"/>
public sealed class DataClassHandler<T>(SaveWriter writer, Func<Type, HashSet<string>, bool>? isOwnText = null) : IDataClassHandler
    where T : IDataClass, new()
{
    private SaveFile? file;
    private string fileName = typeof(T).FullName!;
    private string subFolder = "";

    /// <summary>The live record; null until one was read or made. Setting it writes nothing.</summary>
    public T? data { get; set; }

    public bool autoSave { get; set; }

    public string dataFilePath => File.FullPath;

    public Type Type => typeof(T);

    public SaveFile File => file ??= new(writer.Folder, Path.Combine(subFolder, fileName), isOwnText);

    public void EnableAutoSave() => autoSave = true;

    /// <summary>Leaves the writing to <see cref="Save"/>.</summary>
    public void DisableAutoSave() => autoSave = false;

    public void SetFileName(string name) => (fileName, file) = (name, null);

    /// <summary>Puts the file into a folder below that of the save.</summary>
    public void SetFilePathDir(string folder) => (subFolder, file) = (folder, null);

    /// <summary>Where the record of a class lies unless it is told otherwise.</summary>
    public string GetDataFilePathByType(Type type) => Path.Combine(writer.Folder, type.FullName!);

    public IDataClass GetData() => data!;

    public void Load() => data ??= File.Read<T>();

    /// <summary>Writes this record now, as a save point of its own; without <paramref name="force"/> only when it has changed.</summary>
    public void Save(bool force)
    {
        if (data == null) return;
        if (force) data.SetDataDirty();
        writer.Wait();
        if (TakeChanges() is { } changed) writer.Write([changed]);
        writer.Wait();
    }

    /// <summary>Begins again with the record of a new player.</summary>
    public void ResetAsNew()
    {
        data = null;
        FinishLoad();
    }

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

    public IDataClass? Read(byte[] content) => File.Read<T>(content);

    public SaveFile? TakeChanges()
    {
        if (!data!.isDirty && !File.HasFailed) return null;
        data.ResetDataDirty();
        File.Take(data);
        return File;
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
