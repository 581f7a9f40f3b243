using System.Diagnostics;
using TableDataConfig;
using ZendaFramework;

namespace MainGame;

/// <summary>Checks for whoever edits the game's content. They report to the log.</summary>
public sealed class GameSearchHelper(WordMapModel words, TableCfg tables)
{
    /// <summary>Looks for the board of every English level, then checks the book shelf. True when a board is missing.</summary>
    public bool SearchGridData()
    {
        var missing = tables.GetDataConfig<En_A>().data.Values
            .Where(level => AssetDataTable.S.GetAssetData(level.levelConfigName) == null).ToList();
        foreach (var level in missing) Log.e($"自检 En_A 没有找到关卡{level.id}的配置文件 {level.levelConfigName}");
        if (missing.Count > 0)
        {
            Log.e($"自检 缺少的关卡等级列表{string.Join(", ", missing.Select(level => level.id))}");
            Log.e($"自检 缺少的json列表{string.Join(", ", missing.Select(level => level.levelConfigName))}");
        }
        SearchBookShelf();
        Log.i("自检 结束");
        return missing.Count > 0;
    }

    /// <summary>Checks that the words of the English shelf are in the dictionary and their forms belong to a book. True when all is well.</summary>
    public bool SearchBookShelf()
    {
        var shelf = tables.GetDataConfig<BookShelfConfig_EN>();
        var forms = tables.GetDataConfig<Format_EN>().data.Values;
        var unknown = shelf.data.Values.SelectMany(book => book.words, (book, word) => (book.id, word))
            .Concat(forms.SelectMany(row => row.formats.Append(row.word), (row, word) => (row.id, word)))
            .Where(entry => words.GetTrueWords(entry.word).Count == 0).ToList();
        var strays = forms.Where(row => shelf.Get(row.book_id)?.words.Contains(row.word) != true).ToList();

        foreach (var (id, word) in unknown) Log.e($"自检 BookShelfConfig_EN 书架{id}的 {word} 词库里面没有");
        foreach (var row in strays) Log.e($"自检 ++书架{row.id}的 书架里面没有{row.word} ");
        Log.i("↑↑↑↑↑自检 书架检索完成↑↑↑↑↑");
        return unknown.Count == 0 && strays.Count == 0;
    }

    /// <summary>
    /// Ranks the whole English dictionary for the best-word booster, into the player's folder. True when the file stands. The
    /// lists that ship hold well-known words only and come from tools/Words.
    /// </summary>
    public bool ExportLengthx()
    {
        var time = Stopwatch.StartNew();
        var scores = new LetterScores(WordLanguage.English.GetScores(tables));
        var all = Enumerable.Range(2, 10).SelectMany(ReadEnglishWords);
        var json = JsonHelper.ToJson(Lengthx.Rank(all, GameHelper.SplitString, scores.GetWordScore).ToList());
        if (!IOHelper.WriteFile(PathHelper.GetPersistentPath("Res/FolderMode/Words/score/") + "Lengthx.json", json)) return false;
        Log.i($"导出Lengthx完成 耗时{time.ElapsedMilliseconds}ms");
        return true;
    }

    private static List<string> ReadEnglishWords(int length)
    {
        try
        {
            return WordListReader.ReadAll(WordAssets.ReadText($"EN_dic_{length}"));
        }
        catch (Exception error)
        {
            Log.e("lengthx出事了 " + error.Message);
            return [];
        }
    }
}
