namespace ZendaFramework;

/// <summary>What the table knows of a bundle. The digest is that of its packed file, in lower case.</summary>
public sealed record ABUnit(string abName, string[] abDepends, string md5 = "", int fileSize = 0, long buildTime = 0)
{
    public override string ToString() => $"ABName:{abName}<{md5}>-<{buildTime}>-<{fileSize}B>" + string.Concat(abDepends.Select(name => " #:" + name));
}
