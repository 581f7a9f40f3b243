using TableDataConfig;

namespace MainGame;

/// <remarks>The topics of words. Daily challenges ask for them too, so they do not depend on the missions' switch.</remarks>
public sealed partial class DailyTaskModel
{
    private HashSet<(int Group, string Word)>? enWordGroups;

    public void InitEnWordGroups() => enWordGroups ??=
    [
        .. TableMgr.S.tableCfg.GetDataConfig<ENWordGroup>().data.Values
            .SelectMany(row => row.deform.Prepend(row.words).Select(form => (row.group, form))),
        .. TableMgr.S.tableCfg.GetDataConfig<ENWordGroupMore>().data.Values
            .SelectMany(row => row.words.Select(word => (row.group, word))),
    ];

    /// <summary>Whether an English word, or the word that it is a form of, belongs to a topic.</summary>
    public bool IsWordInGroup(string word, int groupId)
    {
        InitEnWordGroups();
        return enWordGroups!.Contains((groupId, word.ToUpperInvariant()));
    }

    /// <summary>The first of the words that belongs to the topic, or else the first of all.</summary>
    public string TryGetGroupWord(IReadOnlyList<string> words, IReadOnlyList<string>? ignoreWords, int groupId) =>
        words.FirstOrDefault(word => ignoreWords?.Contains(word) != true && IsWordInGroup(word, groupId), words[0]);
}
