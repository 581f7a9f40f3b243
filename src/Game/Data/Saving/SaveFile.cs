using System.Buffers;
using ZendaFramework;

namespace MainGame;

/// <summary>
/// A file of the save. A write replaces it in one step and keeps what was there as the last good copy, so that a readable
/// state exists at any moment. Copies lie in folders of their own: what lies beside the file is the player's save.
/// </summary>
internal sealed class SaveFile(string folder, string name)
{
    private static readonly Lazy<SaveFileSettings> Keys = new(() => Settings.Section<SaveFileSettings>("saveFiles"));

    private readonly string newest = Path.Combine(folder, name);
    private readonly string lastGood = Path.Combine(folder, "last-good", name);
    private readonly string unfinished = Path.Combine(folder, "unfinished", name);

    // Kept from one write to the next, or saving would be most of what the garbage collector has to do.
    private readonly ArrayBufferWriter<byte> text = new();
    private readonly ArrayBufferWriter<byte> content = new();

    private bool hasFailed;

    /// <summary>The newest state that can be read; null when there is none. What cannot be read is set aside.</summary>
    public T? Read<T>() where T : IDataClass => Read<T>(newest) ?? Read<T>(lastGood);

    /// <summary>Whether it worked. Of several failures in a row the first is logged.</summary>
    public bool Write(IDataClass record)
    {
        try
        {
            Directory.CreateDirectory(Path.GetDirectoryName(unfinished)!);
            text.ResetWrittenCount();
            content.ResetWrittenCount();
            SaveJson.Write(text, record);
            EncryptUtil.AesBytes(text.WrittenSpan, content, Keys.Value.keyText, Keys.Value.ivText);
            File.WriteAllBytes(unfinished, content.WrittenSpan);
            if (File.Exists(newest)) Move(newest, lastGood);
            Move(unfinished, newest);
            hasFailed = false;
        }
        catch (Exception exception)
        {
            if (!hasFailed) Log.e($"save data error:{exception.Message}");
            hasFailed = true;
        }
        return !hasFailed;
    }

    /// <summary>What some content of this file says; null when it cannot be read.</summary>
    public T? Read<T>(byte[] file) where T : IDataClass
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

    private T? Read<T>(string path) where T : IDataClass
    {
        if (!File.Exists(path)) return null;
        try
        {
            if (Read<T>(File.ReadAllBytes(path)) is { } record) return record;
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
