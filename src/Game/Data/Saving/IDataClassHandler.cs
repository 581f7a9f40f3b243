namespace MainGame;

/// <summary>Keeps one save record and its file.</summary>
internal interface IDataClassHandler
{
    IDataClass GetData();

    /// <summary>Reads the record from its file. May run on any thread.</summary>
    void Load();

    /// <summary>Gives the record the defaults it needs, and its repairs.</summary>
    void FinishLoad();

    /// <summary>A record of this class from the content of a file, or null.</summary>
    IDataClass? Read(byte[] content);

    /// <summary>Writes the record if it changed. A large one may take until a later frame, a failed write is tried again after a pause.</summary>
    void Save();

    /// <summary>Writes the record if it changed, and is done when this returns.</summary>
    void SaveNow();

    /// <summary>Puts another record of the same class in place and writes it at once.</summary>
    void SetData(IDataClass record);
}
