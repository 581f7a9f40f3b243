using Cardwise.Host;

namespace ZendaFramework;

/// <summary>A sound file of the player's machine.</summary>
public sealed class LocalAudioRes : AbstractRes
{
    public const string PREFIX_KEY = "LocalMusic:";

    public static LocalAudioRes Allocate(string name)
    {
        var res = ObjectPool<LocalAudioRes>.S.Allocate();
        res.name = name;
        return res;
    }

    public override void Recycle2Cache() => ObjectPool<LocalAudioRes>.S.Recycle(this);

    protected override object? Load()
    {
        var path = name[PREFIX_KEY.Length..];
        return SoundClip.Open(new(Path.GetFileName(path), () => File.ReadAllBytes(path)));
    }
}
