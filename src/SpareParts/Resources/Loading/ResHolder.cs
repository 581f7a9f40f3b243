namespace ZendaFramework;

/// <summary>Holds what is to stay loaded for as long as the program runs.</summary>
public sealed class ResHolder : TSingleton<ResHolder>
{
    public ResLoader loader { get; } = ResLoader.Allocate("ResHolder");

    /// <summary>Puts a name on the list; the loader loads it.</summary>
    public void AddRes(string res) => loader.Add2Load(res);
}
