using System.Buffers;
using System.Security.Cryptography;
using Cardwise.Host;
using Newtonsoft.Json;

namespace ZendaFramework;

/// <summary>
/// A file of the save. Its next state is written elsewhere and then takes its place, and what was there is kept as the last good
/// copy, so that a readable state exists at any moment. Copies lie in folders of their own: what lies beside the file is the
/// player's save.
/// </summary>
/// <param name="isOwnText">Tells by the names in a file whether it holds a record of the class.</param>
public sealed class SaveFile(string folder, string name, Func<Type, HashSet<string>, bool>? isOwnText = null)
{
    /// <summary>The folder of the next states.</summary>
    public const string Unfinished = "unfinished";

    /// <summary>The folder of those that are to replace next states which are held up.</summary>
    public const string Newer = "unfinished/newer";

    /// <summary>The file beside the next states from which on they count.</summary>
    public const string Seal = "sealed";

    /// <summary>The folder of the states before the present ones.</summary>
    public const string LastGood = "last-good";

    /// <summary>The folder of what nobody could read.</summary>
    public const string Damaged = "damaged";

    private readonly string newest = Path.Combine(folder, name);
    private readonly string lastGood = Path.Combine(folder, LastGood, name);

    // Kept from one write to the next, or saving would be most of what the garbage collector has to do.
    private readonly MemoryStream text = new();
    private readonly ArrayBufferWriter<byte> content = new();

    private readonly List<(string Path, string Reason)> unreadable = [];

    private IDataClass? copy;
    private bool isFailureLogged;

    public string FullPath => newest;

    /// <summary>The state that was taken last has not reached the disk, and will not.</summary>
    public bool HasFailed { get; private set; }

    /// <summary>Some state of it was there that nobody can read. Until they are set aside.</summary>
    public bool IsDamaged => unreadable.Count > 0;

    /// <summary>It looks whole, but the key makes no sense of it.</summary>
    public bool IsLocked { get; private set; }

    /// <summary>A state of it does not open, as while another program holds it. It may be whole, so no older one takes its place.</summary>
    public bool IsHeld { get; private set; }

    /// <summary>
    /// The newest state that can be read; null when there is none. No file is touched. Sealed states count wherever they lie: what
    /// has outlived <see cref="SaveWriter.Settle"/> could not be moved.
    /// </summary>
    public T? Read<T>() where T : IDataClass
    {
        unreadable.Clear();
        IsHeld = false;
        return ReadSealed<T>(Newer) ?? ReadSealed<T>(Unfinished) ?? ReadFile<T>(newest) ?? ReadFile<T>(lastGood);
    }

    /// <summary>What some content of this file says; null when it cannot be read.</summary>
    public T? Read<T>(byte[] file) where T : IDataClass
    {
        try
        {
            return Parse<T>(file);
        }
        catch (Exception exception)
        {
            Log.e($"load {name} data err:{exception.Message}");
            return null;
        }
    }

    /// <summary>What cannot be moved is tried again with the next write, which does not go before it.</summary>
    public void SetUnreadableAside()
    {
        foreach (var (_, reason) in unreadable) Log.e($"load {name} data err:{reason}");
        Try(MoveUnreadable);
    }

    /// <summary>The first step of a write: holds on to the record as it is now. The other may run on any thread.</summary>
    public void Take(IDataClass record)
    {
        HasFailed = false;
        text.SetLength(0);
        Try(() =>
        {
            if (record is ILargeRecord { IsLarge: true } large) copy = large.Copy();
            else SerializeHelper.WriteJson(text, record);
        });
    }

    /// <summary>The state that was taken stays where it is, because another one of its save point has failed.</summary>
    public void HoldBack() => HasFailed = true;

    /// <param name="place">The folder that it is written to.</param>
    public bool WriteNext(string place) => Try(() =>
    {
        var next = Path.Combine(place, name);
        MoveUnreadable();
        var large = copy;
        copy = null;
        if (large != null) SerializeHelper.WriteJson(text, large);
        content.ResetWrittenCount();
        SerializeHelper.Encipher(text.GetBuffer().AsSpan(0, (int)text.Length), content);
        Directory.CreateDirectory(Path.GetDirectoryName(next)!);
        File.WriteAllBytes(next, content.WrittenSpan);
        WholeFile.Flush(next);
        isFailureLogged = false;
    });

    /// <summary>Whoever repairs saves wants every file that was ever damaged, so each gets a name of its own.</summary>
    private void MoveUnreadable()
    {
        while (unreadable is [var (path, _), ..])
        {
            if (File.Exists(path)) WholeFile.Move(path, Path.Combine(folder, Damaged, $"{name}.{Path.GetRandomFileName()}"));
            unreadable.RemoveAt(0);
        }
    }

    /// <summary>Of several failures in a row the first is logged.</summary>
    private bool Try(Action step)
    {
        try
        {
            step();
            return true;
        }
        catch (Exception exception)
        {
            if (!isFailureLogged) Log.e($"save data error:{exception.Message}");
            isFailureLogged = HasFailed = true;
            return false;
        }
    }

    private T? ReadSealed<T>(string place) where T : IDataClass =>
        File.Exists(Path.Combine(folder, place, Seal)) ? ReadFile<T>(Path.Combine(folder, place, name)) : null;

    private T? ReadFile<T>(string path) where T : IDataClass
    {
        if (IsHeld || !File.Exists(path)) return null;
        using var opened = Open(path);
        if (opened == null) return null;
        var file = new byte[opened.Length];
        try
        {
            opened.ReadExactly(file);
            return Parse<T>(file);
        }
        catch (Exception exception)
        {
            IsLocked |= exception is CryptographicException or JsonReaderException && SerializeHelper.IsCipherText(file);
            unreadable.Add((path, exception.Message));
            return null;
        }
    }

    private FileStream? Open(string path)
    {
        try
        {
            return new FileStream(path, FileMode.Open, FileAccess.Read, FileShare.ReadWrite | FileShare.Delete);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            IsHeld = true;
            return null;
        }
    }

    private T Parse<T>(byte[] file) where T : IDataClass
    {
        var names = new HashSet<string>();
        var record = SerializeHelper.ReadJson<T>(SerializeHelper.Decipher(file), names);
        return isOwnText?.Invoke(typeof(T), names) != false ? record : throw new InvalidDataException("It holds another record.");
    }
}
