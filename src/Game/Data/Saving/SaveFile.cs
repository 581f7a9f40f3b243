using System.Security.Cryptography;
using System.Text.Json;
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
    private readonly string damaged = Path.Combine(folder, "damaged", name);

    private bool hasFailed;

    /// <summary>The newest state that can be read; null when there is none. What cannot be read is set aside.</summary>
    public T? Read<T>() where T : IDataClass => Read<T>(newest) ?? Read<T>(lastGood);

    /// <summary>Whether it worked. Of several failures in a row the first is logged.</summary>
    public bool Write(IDataClass record)
    {
        try
        {
            Directory.CreateDirectory(Path.GetDirectoryName(unfinished)!);
            using (var content = EncryptUtil.AesStream(File.Create(unfinished), Keys.Value.keyText, Keys.Value.ivText))
                SaveJson.Write(content, record);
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
    public T? Read<T>(byte[] content) where T : IDataClass
    {
        try
        {
            return SaveJson.Read<T>(EncryptUtil.UnAesBytes(content, Keys.Value.keyText, Keys.Value.ivText));
        }
        catch (Exception exception) when (exception is FormatException or CryptographicException or JsonException)
        {
            Log.e($"load {name} data err:{exception.Message}");
            return null;
        }
    }

    private T? Read<T>(string path) where T : IDataClass
    {
        try
        {
            if (!File.Exists(path)) return null;
            if (Read<T>(File.ReadAllBytes(path)) is { } record) return record;
            Move(path, damaged);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Log.e($"load {name} data err:{exception.Message}");
        }
        return null;
    }

    private static void Move(string from, string to)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(to)!);
        File.Move(from, to, overwrite: true);
    }
}
