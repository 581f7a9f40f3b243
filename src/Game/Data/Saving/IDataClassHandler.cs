namespace MainGame;

/// <summary>Keeps one save record and its file.</summary>
internal interface IDataClassHandler
{
    IDataClass GetData();

    void Load();

    /// <summary>Writes the record if it changed.</summary>
    void Save();

    /// <summary>Puts another record of the same class in place and writes it at once.</summary>
    void SetData(IDataClass record);
}
