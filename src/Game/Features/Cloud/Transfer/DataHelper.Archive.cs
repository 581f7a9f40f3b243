using Cardwise.Server;
using ZendaFramework;

namespace MainGame;

/// <remarks>The archive: a zip of the save's files as they are stored.</remarks>
public static partial class DataHelper
{
    public static string PersistentCachePath => SaveDataMgr.Folder;

    /// <summary>The save with all that has changed until now; null when there is no whole one, which must never replace a copy.</summary>
    public static byte[]? ExportDataForZip()
    {
        try
        {
            if (!SaveDataMgr.S.TrySaveNow()) throw new IOException("the save is not on the disk");
            var files = ReadFolder(PersistentCachePath);
            return files.Exists(file => file.Name == typeof(LevelsData).FullName) ? MemoryZip.Pack(files) : throw new IOException("the save has no levels");
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Log.e($"导出 zip 出错: {exception.Message}");
            return null;
        }
    }

    /// <summary>The records in an archive; whatever else it holds is skipped. Throws for what is no archive or too large.</summary>
    public static CloudCopy? GetDataFromS3(byte[]? s3Data)
    {
        if (s3Data == null) return null;
        var records = new Dictionary<string, IDataClass>();
        var isDamaged = false;
        foreach (var (entry, content) in MemoryZip.Unpack(s3Data))
        {
            var name = entry.Replace(".json", "");
            if (SaveDataMgr.FindRecordName(name) is not { } known)
            {
                GameLog.log_SaveBack($"解析失败 {name} 类已经被干掉了");
            }
            else if (SaveDataMgr.S.ReadRecord(known, content) is { } record)
            {
                records[known] = record;
                GameLog.log_SaveBack($"解析 {name} 完毕!!!! 敬礼!!!");
            }
            else
            {
                isDamaged = true;
            }
        }
        var copy = new CloudCopy("", 0, [], records) { Mark = CopyMark.Of(s3Data), IsDamaged = isDamaged };
        return copy with
        {
            uid = copy.Find<GameData>()?.uid ?? "",
            curLevel = copy.Find<LevelsData>()?.GetCurLevel() ?? 0,
            itemDic = copy.Find<ItemData>()?.itemMaps ?? [],
        };
    }

    /// <summary>Puts the records in place of the live ones, all or none. Models and screens that exist keep the old ones.</summary>
    public static void RecoverData(Dictionary<string, IDataClass> result)
    {
        SaveDataMgr.S.InjectData(result.Values);
        I18NMgr.S.ChangeLanguage(WordHelper.GetConfigLanguage());
    }

    public static void RecoverData(byte[] s3Data) => RecoverData(GetDataFromS3(s3Data)!.result);

    private static List<(string Name, byte[] Content)> ReadFolder(string folder) =>
        [.. Directory.GetFiles(folder).Order(StringComparer.Ordinal).Select(path => (Path.GetFileName(path), File.ReadAllBytes(path)))];
}
