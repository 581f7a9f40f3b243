namespace WordLists;

/// <summary>The diminutives that Portuguese makes by rule. The spelling dictionary has them, and does not say of which word.</summary>
internal static class PortugueseForms
{
    /// <summary>Those among some words in capitals, each with the words that it may belong to, likeliest first. Most of these do not exist.</summary>
    public static IEnumerable<(string Word, string Form)> Diminutives(IEnumerable<string> words) =>
        from form in words
        let one = form[^1] == 'S' ? form[..^1] : form
        where one is [_, _, .., 'I', 'N', 'H', 'O' or 'A']
        from word in WordsOf(one[..^4], one[^1])
        select (word, form);

    /// <param name="stem">What stands before -inho or -inha.</param>
    private static IEnumerable<string> WordsOf(string stem, char vowel) => stem switch
    {
        // Pezinho, homenzinho, cãezinhos; but also belezinha and rapazinho.
        [_, .., 'N', 'Z'] => [stem[..^2] + "M"],
        [_, _, .., 'Z'] => [stem[..^1], stem + vowel, stem, stem[..^1] + "S"],
        [.., 'A'] => [],
        // Boquinha and parquinho, foguinho and sanguinho.
        [.., 'Q', 'U'] => [stem[..^2] + "C" + vowel, stem + "E"],
        [.., 'G', 'U'] => [stem[..^1] + vowel, stem + "E", stem + vowel],
        // Feinho.
        [.., 'E'] => [stem + "I" + vowel],
        // Colherinha, papelinho.
        [.., 'L' or 'R'] => [stem + vowel, stem + "E", stem],
        _ => [stem + vowel, stem + "E"],
    };
}
