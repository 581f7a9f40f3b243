/*
 * Decodes fetched bytes into a Sprite that carries the address as its name. Records are pooled, so
 * Allocate must name each one before it is used.
 */
using Cardwise.Host;

namespace ZendaFramework;

/// <summary>A picture from the web, as a <see cref="Sprite"/>.</summary>
public sealed class NetImageRes : FetchedRes
{
    public const string PREFIX_KEY = "NetImage:";

    public static NetImageRes Allocate(string name)
    {
        var res = ObjectPool<NetImageRes>.S.Allocate();
        res.SetName(name, PREFIX_KEY);
        return res;
    }

    public override void Recycle2Cache() => ObjectPool<NetImageRes>.S.Recycle(this);

    protected override object? Read(byte[] bytes) => Sprite.Decode(url, bytes);
}
