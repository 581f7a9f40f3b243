using System.Text.Json;
using ZendaFramework;

namespace MainGame;

/// <summary>
/// Finds the best word that a set of cards forms. The list of the word language has the best words first, so the first one
/// that can be formed is the answer.
/// </summary>
public sealed class MagicWandModel(IWordRecords records, Func<string, string> readText) : IModel
{
    private readonly WordPlanner planner = new();

    private Task<List<Lengthx>>? loaded;

    public MagicWandModel() : this(new SavedWordRecords(), WordAssets.ReadText)
    {
    }

    /// <summary>The words that may be found, the longest first and among equals those of most points.</summary>
    public List<Lengthx> lengthxList => (loaded ??= Load()).GetAwaiter().GetResult();

    public void OnInit()
    {
        loaded = Load();
        EnumEventSystem.S.Register(EventID.ChangeConfigLanguage, OnChangeConfigLanguage);
    }

    public void OnDeinit() => EnumEventSystem.S.UnRegister(EventID.ChangeConfigLanguage, OnChangeConfigLanguage);

    /// <summary>The best word that is not ignored, with the cards to spell it; nothing found when there is none.</summary>
    /// <param name="isAllowed">Has the last say on a word that the cards can form.</param>
    public MagicWandFoundData FindBestMatch(LettersData lettersData, List<string> ignoreWords, Predicate<MagicWandFoundData>? isAllowed = null)
    {
        planner.SetCards(lettersData);
        foreach (var entry in lengthxList)
        {
            if (entry.word.Length > lettersData.cardCount || !planner.TryPlan(entry.word) || ignoreWords.Contains(entry.word)) continue;
            var answer = CreateAnswer(entry);
            if (isAllowed?.Invoke(answer) != false) return answer;
        }
        return new MagicWandFoundData();
    }

    /// <summary>How the cards form one word, if they do.</summary>
    public MagicWandFoundData CanWordBeFormed(string word, LettersData lettersData)
    {
        planner.SetCards(lettersData);
        return planner.TryPlan(word) ? CreateAnswer(null) : new MagicWandFoundData();
    }

    /// <inheritdoc cref="WordMapModel.Unload"/>
    internal void Unload() => loaded = null;

    /// <summary>On another thread; who asks too early waits for it.</summary>
    private Task<List<Lengthx>> Load()
    {
        var asset = $"{WordLanguage.Of(records.configLanguage).Prefix}_Lengthx";
        return Task.Run(() => Read(asset));
    }

    private List<Lengthx> Read(string asset)
    {
        try
        {
            return JsonSerializer.Deserialize(readText(asset), LengthxJson.Default.ListLengthx) ?? [];
        }
        catch (Exception error) when (error is IOException or JsonException)
        {
            Log.e($"{asset}: {error.Message}");
            return [];
        }
    }

    private MagicWandFoundData CreateAnswer(Lengthx? entry) => new()
    {
        isFind = true,
        enery = entry,
        letterDatas = [.. planner.Plan],
        typeCount = planner.GetKindCounts(),
    };

    private void OnChangeConfigLanguage(int key, object?[] param) => loaded = Load();
}
