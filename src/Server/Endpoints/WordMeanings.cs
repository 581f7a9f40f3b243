namespace Cardwise.Server;

/// <summary>Says what words mean. Only English ones have definitions.</summary>
internal sealed class WordMeanings() : Endpoint(HttpMethod.Get, "/api/data/get_words/")
{
    private const int MostWords = 25;

    private readonly WordDefinitions definitions = new();

    public override object Answer(ServerRequest request)
    {
        var isEnglish = request.Query.GetText("language") == "en";
        var words = request.Query.GetText("words").Split(',', StringSplitOptions.RemoveEmptyEntries);
        if (words.Length > MostWords) throw new Refusal(Refusal.BadRequest, "there are too many words");
        return new { data = words.Select(word => Describe(word, isEnglish ? definitions.Define(word) : [])) };
    }

    private static object Describe(string word, List<WordSense> senses) =>
        new { word, exist = senses.Count > 0 ? 1 : 0, gender = 0, content = senses };
}
