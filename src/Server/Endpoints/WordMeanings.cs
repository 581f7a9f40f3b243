namespace Cardwise.Server;

/// <summary>Says what words mean. Only English ones have definitions.</summary>
internal sealed class WordMeanings() : Endpoint(HttpMethod.Get, "/api/data/get_words/")
{
    private readonly WordDefinitions definitions = new();

    public override Task Prepare() => definitions.IsLoaded ? Task.CompletedTask : Task.Run(definitions.Load);

    public override object Answer(ServerRequest request)
    {
        var isEnglish = request.GetText("language") == "en";
        var words = request.GetText("words").Split(',', StringSplitOptions.RemoveEmptyEntries);
        return new { data = words.Select(word => Describe(word, isEnglish ? definitions.Define(word) : [])) };
    }

    private static object Describe(string word, List<WordSense> senses) =>
        new { word, exist = senses.Count > 0 ? 1 : 0, gender = 0, content = senses };
}
