/*
 * Holds each dictionary as a tree with one node per letter, so that a search can drop a beginning
 * as soon as no word continues it. Of loads a language's word files once and keeps the root; After
 * walks down from any node.
 */
using Cardwise.Host;
using Newtonsoft.Json;
using ZendaFramework;

namespace MainGame.Playing;

/// <summary>The words that begin alike, by their next letter. The root holds a whole dictionary, in the letters of the cards.</summary>
internal sealed class WordTree
{
    private static readonly Dictionary<AllLanguage, WordTree> Read = [];

    /// <summary>The letters that can follow, in the order of <see cref="Branches"/>.</summary>
    private string letters = "";

    /// <summary>
    /// Grows together with the letters, so one index serves both.
    /// </summary>
    public WordTree[] Branches { get; private set; } = [];

    public bool IsWord { get; private set; }

    public static WordTree Of(LevelRun run) => Of(run.IsDailyChallenge ? AllLanguage.English : WordHelper.GetConfigLanguage());

    public static WordTree Of(AllLanguage language)
    {
        if (Read.TryGetValue(language, out var root)) return root;
        root = new WordTree();
        var model = PlayerArchitecture.S.GetModel<WordMapModel>();
        var files = Directory.GetFiles(PackageFolder.Combine("words"), $"{I18NMgr.GetLanCode(language).ToUpperInvariant()}_dic_?.json");
        foreach (var word in files.Order().SelectMany(file => JsonConvert.DeserializeObject<string[]>(File.ReadAllText(file))!))
            root.Add(System.Text.Ascii.IsValid(word) ? word : model.ResetWord(word));
        return Read[language] = root;
    }

    /// <summary>
    /// Follows several letters at once if the text has them; null means that no word begins this
    /// way. The node returned need not end a word.
    /// </summary>
    public WordTree? After(string text)
    {
        var tree = this;
        foreach (var letter in text)
        {
            var index = tree.letters.IndexOf(letter);
            if (index < 0) return null;
            tree = tree.Branches[index];
        }
        return tree;
    }

    public string LetterOf(int branch) => letters[branch].ToString();

    /// <summary>
    /// After "at", adding "an" reuses the node of "a" and only appends "n" beside "t".
    /// </summary>
    private void Add(string word)
    {
        var tree = this;
        foreach (var letter in word)
        {
            if (!tree.letters.Contains(letter)) (tree.letters, tree.Branches) = (tree.letters + letter, [.. tree.Branches, new WordTree()]);
            tree = tree.Branches[tree.letters.IndexOf(letter)];
        }
        tree.IsWord = true;
    }
}
