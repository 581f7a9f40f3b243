using MainGame;
using TableDataConfig;
using ZendaFramework;

namespace Game.Tests.Words;

/// <summary>A player with books and a word language, and word lists that a test writes.</summary>
public abstract class WordTest : IDisposable
{
    protected static readonly TableCfg Tables = TableMgr.S.tableCfg;

    private readonly List<WordMapModel> models = [];

    protected Records Player { get; } = new();

    /// <summary>The texts of assets by name. Every other list is empty.</summary>
    protected Dictionary<string, string> Assets { get; } = [];

    protected WordMapModel CreateModel(AllLanguage language = AllLanguage.English)
    {
        Player.configLanguage = language;
        var model = new WordMapModel(Player, Tables, name => Assets.GetValueOrDefault(name, "[]"), new Random(1));
        model.OnInit();
        models.Add(model);
        return model;
    }

    /// <summary>Words between blanks as an asset has them.</summary>
    protected static string List(string words) => JsonHelper.ToJson(words.Split(' '));

    public void Dispose()
    {
        models.ForEach(model => model.OnDeinit());
        GC.SuppressFinalize(this);
    }

    protected sealed class Records : IWordRecords
    {
        public AllLanguage configLanguage { get; set; }

        public List<BookData> Books { get; } = [];

        public IEnumerable<BookData> GetBooks() => Books;
    }
}
