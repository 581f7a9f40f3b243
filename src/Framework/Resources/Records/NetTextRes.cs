/*
 * Turns fetched bytes into a string, which callers find in rawAsset, since asset is null here even
 * when the text is loaded.
 */
using System.Text;

namespace ZendaFramework;

/// <summary>A text from the web.</summary>
public sealed class NetTextRes : FetchedRes
{
    public const string PREFIX_KEY = "NetText:";

    public override object? asset => null;

    public override object? rawAsset => loaded;

    public static NetTextRes Allocate(string name)
    {
        var res = ObjectPool<NetTextRes>.S.Allocate();
        res.SetName(name, PREFIX_KEY);
        return res;
    }

    public override void Recycle2Cache() => ObjectPool<NetTextRes>.S.Recycle(this);

    /// <summary>
    /// Bytes that are not valid UTF-8 become replacement characters and do not throw.
    /// </summary>
    protected override object? Read(byte[] bytes) => Encoding.UTF8.GetString(bytes);
}
