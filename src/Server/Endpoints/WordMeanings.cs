namespace Cardwise.Server;

/// <summary>
/// Says what words mean, in their own language. The gender of a noun stands with its part of speech: a reply has a single one for
/// all senses of a word, and its verbs have none.
/// </summary>
internal sealed class WordMeanings() : Endpoint(HttpMethod.Get, "/api/data/get_words/")
{
    private const int MostWords = 25;

    public override object Answer(ServerRequest request)
    {
        var definitions = WordDefinitions.In(request.Query.GetText("language"));
        var words = request.Query.GetText("words").Split(',', StringSplitOptions.RemoveEmptyEntries);
        if (words.Length > MostWords) throw new Refusal(Refusal.BadRequest, "there are too many words");
        return new { data = words.Select(word => Describe(word, definitions?.Define(word) ?? [])) };
    }

    private static object Describe(string word, List<WordSense> senses) =>
        new { word, exist = senses.Count > 0 ? 1 : 0, gender = 0, content = senses };
}
