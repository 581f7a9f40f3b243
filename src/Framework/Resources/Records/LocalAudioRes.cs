/*
 * Reads a sound file from disk instead of the web: Fetch gets the bytes from the path in url, and
 * Read opens a SoundClip on them under the bare file name.
 */
using Cardwise.Host;

namespace ZendaFramework;

/// <summary>A sound file of the player's machine.</summary>
public sealed class LocalAudioRes : FetchedRes
{
    public const string PREFIX_KEY = "LocalMusic:";

    public override string localResPath => url;

    public static LocalAudioRes Allocate(string name)
    {
        var res = ObjectPool<LocalAudioRes>.S.Allocate();
        res.SetName(name, PREFIX_KEY);
        return res;
    }

    public override void Recycle2Cache() => ObjectPool<LocalAudioRes>.S.Recycle(this);

    /// <summary>
    /// The error stays empty because a failed read throws instead.
    /// </summary>
    protected override async Task<(byte[]? Bytes, string Error)> Fetch() => (await File.ReadAllBytesAsync(url), "");

    protected override object? Read(byte[] bytes) => SoundClip.Open(new(Path.GetFileName(url), () => bytes));
}
