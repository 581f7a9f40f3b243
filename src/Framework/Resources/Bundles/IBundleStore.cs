namespace ZendaFramework;

/// <summary>Where bundles lie, with the table that says what is in them.</summary>
public interface IBundleStore
{
    void FillTable(AssetDataTable table);

    /// <summary>Null when there is no such bundle or it cannot be read.</summary>
    AssetBundle? Open(string name);
}
