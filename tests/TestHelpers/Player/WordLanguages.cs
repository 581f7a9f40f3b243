using Xunit;
using ZendaFramework;

namespace MainGame.Tests;

/// <summary>All that have words to play with, for tests of each.</summary>
public sealed class WordLanguages : TheoryData<AllLanguage>
{
    public WordLanguages() => AddRange([.. WordLanguage.All.Select(language => language.Id)]);
}
