using System.Text;
using Cardwise.Host;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;
using ZendaFramework;

namespace MainGame.Playing;

/// <summary>
/// Takes the save records at their word: one that does not say that it has changed must be what its file gives back. Where it is
/// not, <see cref="IDataClass.SetDataDirty"/> was forgotten and a kill loses the change.
/// </summary>
public sealed class RecordCheck
{
    /// <summary>Members that wait for the next change of their record: a second of play is no reason to save.</summary>
    private static readonly HashSet<string> MayWait =
        ["GameData.openSec", "GameData.OpenSec", "GameData.openSecDic", "GameData.deviceClockSeen", "GameData.serverClockSeen"];

    private readonly Dictionary<Type, byte[]> known = [];
    private readonly MemoryStream text = new();
    private int turn;

    /// <summary>One record after the other: all of them in every frame would take a third of a test's time.</summary>
    public void CheckNext()
    {
        if (SaveDataMgr.Exists && SaveDataMgr.S.GetUnchanged() is { Count: > 0 } records) Check(records[turn++ % records.Count]).ForEach(HostLog.Error);
    }

    public void CheckAll() => FindForgotten().ForEach(HostLog.Error);

    /// <summary>What would be lost now: a line for each.</summary>
    public List<string> FindForgotten() => SaveDataMgr.Exists ? [.. SaveDataMgr.S.GetUnchanged().SelectMany(Check)] : [];

    private List<string> Check(IDataClass record)
    {
        var (type, live) = (record.GetType(), ToText(record));
        if (known.TryGetValue(type, out var before) && live.AsSpan().SequenceEqual(before)) return [];
        var copy = known[type] = live.ToArray();
        var file = File.ReadAllBytes(Path.Combine(SaveDataMgr.Folder, type.FullName!));
        var onDisk = ToText(SaveDataMgr.S.ReadRecord(type.FullName!, file)!);
        if (onDisk.AsSpan().SequenceEqual(copy)) return [];
        var (now, saved) = (Parse(copy), Parse(onDisk));
        return [.. SerializeHelper.GetSavedNames(type)
            .Where(member => !MayWait.Contains($"{type.Name}.{member}") && !JToken.DeepEquals(now[member], saved[member]))
            .Select(member => $"{type.Name} has changed without SetDataDirty: {Compare(now[member]!, saved[member]!)}.")];
    }

    /// <summary>Of maps and what they hold, the innermost part that differs.</summary>
    private static string Compare(JToken now, JToken saved)
    {
        while (now is JObject owner && saved is JObject other
            && owner.Properties().FirstOrDefault(part => other[part.Name] is { } same && !JToken.DeepEquals(part.Value, same)) is { } part)
            (now, saved) = (part.Value, other[part.Name]!);
        return $"{now.Path} is {now.ToString(Formatting.None)}, but {saved.ToString(Formatting.None)} in its file";
    }

    private ArraySegment<byte> ToText(IDataClass record)
    {
        text.SetLength(0);
        SerializeHelper.WriteJson(text, record);
        return new(text.GetBuffer(), 0, (int)text.Length);
    }

    private static JObject Parse(ArraySegment<byte> json) => JObject.Parse(Encoding.UTF8.GetString(json));
}
