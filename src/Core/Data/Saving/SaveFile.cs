using System.Buffers;
using ZendaFramework;

namespace MainGame;

/// <summary>
/// A file of the save. Its next state is written elsewhere and then takes its place, and what was there is kept as the last good
/// copy, so that a readable state exists at any moment. Copies lie in folders of their own: what lies beside the file is the
/// player's save.
/// </summary>
internal sealed class SaveFile(string folder, string name)
{
    /// <summary>The folder of the next states.</summary>
    public const string Unfinished = "unfinished";

    private static readonly Lazy<SaveFileSettings> Keys = new(() => Settings.Section<SaveFileSettings>("saveFiles"));

    private readonly string newest = Path.Combine(folder, name);
    private readonly string lastGood = Path.Combine(folder, "last-good", name);
    private readonly string next = Path.Combine(folder, Unfinished, name);

    // Kept from one write to the next, or saving would be most of what the garbage collector has to do.
    private readonly ArrayBufferWriter<byte> text = new();
    private readonly ArrayBufferWriter<byte> content = new();

    private IDataClass? copy;
    private bool isFailureLogged;

    /// <summary>The state that was taken last has not reached the file, and will not.</summary>
    public bool HasFailed { get; private set; }

    /// <summary>Of the state that was taken last; null for one so large that it is not a text yet.</summary>
    public int? Bytes => copy == null ? text.WrittenCount : null;

    public static void PrepareCipher() =>
        EncryptUtil.UnAesStr(EncryptUtil.AesStr(new string(' ', 100), Keys.Value.keyText, Keys.Value.ivText), Keys.Value.keyText, Keys.Value.ivText);

    /// <summary>The newest state that can be read; null when there is none. What cannot be read is set aside.</summary>
    public T? Read<T>() where T : IDataClass => Read<T>(newest) ?? Read<T>(lastGood);

    /// <summary>What some content of this file says; null when it cannot be read.</summary>
    public T? Read<T>(Stream file) where T : IDataClass
    {
        try
        {
            return SaveJson.Read<T>(EncryptUtil.UnAesBytes(file, Keys.Value.keyText, Keys.Value.ivText));
        }
        catch (Exception exception)
        {
            Log.e($"load {name} data err:{exception.Message}");
            return null;
        }
    }

    /// <summary>The first step of a write: holds on to the record as it is now. The other two may run on any thread.</summary>
    public void Take(IDataClass record)
    {
        HasFailed = false;
        text.ResetWrittenCount();
        Try(() =>
        {
            if (record is ILargeRecord { IsLarge: true } large) copy = large.Copy();
            else SaveJson.Write(text, record);
        });
    }

    public void WriteNext() => Try(() =>
    {
        var large = copy;
        copy = null;
        if (large != null) SaveJson.Write(text, large);
        content.ResetWrittenCount();
        EncryptUtil.AesBytes(text.WrittenSpan, content, Keys.Value.keyText, Keys.Value.ivText);
        Directory.CreateDirectory(Path.GetDirectoryName(next)!);
        File.WriteAllBytes(next, content.WrittenSpan);
    });

    public void PutNextInPlace() => Try(() =>
    {
        if (File.Exists(newest)) Move(newest, lastGood);
        Move(next, newest);
        isFailureLogged = false;
    });

    /// <summary>Of several failures in a row the first is logged.</summary>
    private void Try(Action step)
    {
        if (HasFailed) return;
        try
        {
            step();
        }
        catch (Exception exception)
        {
            if (!isFailureLogged) Log.e($"save data error:{exception.Message}");
            isFailureLogged = HasFailed = true;
        }
    }

    private T? Read<T>(string path) where T : IDataClass
    {
        if (!File.Exists(path)) return null;
        try
        {
            using var file = new FileStream(path, FileMode.Open, FileAccess.Read, FileShare.Read, bufferSize: 0);
            if (Read<T>(file) is { } record) return record;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Log.e($"load {name} data err:{exception.Message}");
        }
        SetAside(path);
        return null;
    }

    /// <summary>Whoever repairs saves wants every file that was ever damaged, so each gets a name of its own.</summary>
    private void SetAside(string path)
    {
        try
        {
            Move(path, Path.Combine(folder, "damaged", $"{name}.{Path.GetRandomFileName()}"));
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Log.e($"set aside {name}: {exception.Message}");
        }
    }

    private static void Move(string from, string to)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(to)!);
        File.Move(from, to, overwrite: true);
    }
}
