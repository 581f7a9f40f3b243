/*
 * Asks the given lookup about arrangements of the letters, longest first, so that the first hit
 * ends the search.
 */
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>Tries the arrangements of some letters until one is a word, with pauses that let the frames go on.</summary>
internal sealed class LongestWordSearch(Func<string, CancellationToken, Task<List<string>>> getTrueWords)
{
    private const int MostLetters = 9;
    private const int FewestLetters = 3;
    private const int MissesBetweenPauses = 102;
    private const float Pause = 0.01f;

    public async Task<string?> Find(List<string> letters, CancellationToken token)
    {
        Log.i("开始找词:");
        var misses = 0;
        // Twelve letters start at 9, while two never enter the loop and give null.
        for (var length = Math.Min(letters.Count, MostLetters); length >= FewestLetters; length--)
            foreach (var arrangement in WordMapModel.PermutationGenerator.GeneratePermutations(letters, length))
            {
                if (await getTrueWords(arrangement, token) is [var word, ..]) return word;
                // Misses add up across lengths, so the pause and the token check below come after
                // 102, 204 and so on.
                if (++misses % MissesBetweenPauses != 0) continue;
                await Wait.Seconds(Pause);
                token.ThrowIfCancellationRequested();
            }
        return null;
    }
}
