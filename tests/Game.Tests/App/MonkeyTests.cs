/*
 * Lets a Monkey play three levels, each in another language, with the level number as seed so that
 * a case can be repeated.
 */
using MainGame.Playing;
using Xunit;
using ZendaFramework;

namespace MainGame.Tests;

/// <summary>A short run; <c>tools/Monkey</c> makes the long ones.</summary>
public sealed class MonkeyTests
{
    [Theory]
    [InlineData(1, AllLanguage.English)]
    [InlineData(21, AllLanguage.Spanish)]
    [InlineData(140, AllLanguage.Portuguese)]
    public void Taps_by_chance_break_and_block_nothing(int level, AllLanguage language) => new Monkey(seed: level, level, language).Play(400);
}
