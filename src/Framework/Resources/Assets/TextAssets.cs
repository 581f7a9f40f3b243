namespace ZendaFramework;

public static class TextAssets
{
    /// <summary>The text of a data file by its name, such as a board or a list of words; empty when there is none.</summary>
    public static string Read(string name)
    {
        var loader = ResLoader.Allocate("TextAssets");
        var text = (loader.LoadSync(name) as TextAsset)?.Text ?? "";
        loader.Recycle2Cache();
        return text;
    }
}
