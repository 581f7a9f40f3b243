using Cardwise.Host;

namespace ZendaFramework;

/// <summary>A record whose name is a prefix and an address. It cannot be had at once, only over some frames.</summary>
public abstract class FetchedRes : AbstractRes
{
    protected string Address { get; private set; } = "";

    public override bool LoadSync() => false;

    protected void SetName(string full, string prefix)
    {
        name = full;
        Address = full[prefix.Length..];
    }

    protected override object? Load() => null;

    protected override async Task<object?> LoadLater()
    {
        var (bytes, error) = await WebFile.Read(Address);
        if (bytes == null) HostLog.Error($"Res:{Address}, WWW Errors:{error}");
        return bytes == null ? null : Read(bytes);
    }

    protected abstract object? Read(byte[] bytes);
}
