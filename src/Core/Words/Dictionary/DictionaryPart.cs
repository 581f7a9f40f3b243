using System.Runtime.CompilerServices;
using ZendaFramework;

namespace MainGame;

/// <summary>The dictionary words of one length.</summary>
/// <param name="asset">The name of their list.</param>
internal sealed class DictionaryPart(string asset, int length, AccentVariants variants)
{
    private readonly Dictionary<string, List<string>> accented = [];

    public WordsByLetter Words { get; } = new(length);

    public bool HasAccents => accented.Count > 0;

    /// <summary>The words with accents that plain cards spell in this way.</summary>
    public List<string> GetAccented(string plain) => accented.GetValueOrDefault(plain) ?? [];

    /// <summary>The plain spellings of words with accents that some of these letters give.</summary>
    public IEnumerable<string> FindAccented(string letters) => accented.Keys.Where(plain => WordPattern.IsSpelled(plain, letters));

    /// <summary>Takes in a list word by word. What stands behind a fault is lost, and entries of another length are no words.</summary>
    public DictionaryPart Load(Func<string, string> readText)
    {
        try
        {
            AddWords(readText(asset));
        }
        catch (Exception error)
        {
            Log.e($"词库文件出问题了:{asset}    {error.Message}");
        }
        return this;
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private void AddWords(string text)
    {
        var list = new WordListReader(text);
        while (list.Read())
        {
            if (list.Word.Length != length) continue;
            Words.Add(list.Word);
            if (variants.HasAccent(list.Word)) AddAccented(list.Word.ToString());
        }
    }

    private void AddAccented(string word)
    {
        var plain = variants.ResetWord(word);
        if (!accented.TryGetValue(plain, out var spellings)) accented.Add(plain, spellings = []);
        spellings.Add(word);
    }
}
