namespace ZendaFramework;

/// <summary>Keeps one save record and its file.</summary>
public interface IDataClassHandler
{
    Type Type { get; }

    SaveFile File { get; }

    /// <summary>Whether changes are written with every save point.</summary>
    bool autoSave { get; }

    void EnableAutoSave();

    void SetFileName(string name);

    /// <summary>Null until a record was read or made.</summary>
    IDataClass GetData();

    /// <summary>Reads the record from its file. May run on any thread.</summary>
    void Load();

    /// <summary>Gives the record the defaults it needs, and its repairs.</summary>
    void FinishLoad();

    /// <summary>A record of this class from the content of a file, or null.</summary>
    IDataClass? Read(byte[] content);

    /// <summary>The record's file, holding its present state, if that is to be written; otherwise null.</summary>
    SaveFile? TakeChanges();

    /// <summary>Puts another record of the same class in place.</summary>
    void SetData(IDataClass record);
}
