/*
 * Opens book 1 in the running game at level 16 and compares the ribbon's text with the title
 * expected for each language.
 */
using Xunit;
using ZendaFramework;

namespace MainGame.Tests;

public sealed class PlayedBookTests : PlayedTest
{
    [Theory]
    [InlineData(AllLanguage.Spanish, "Clima")]
    [InlineData(AllLanguage.Portuguese, "Animais")]
    public void An_open_book_bears_the_title_of_its_cover(AllLanguage language, string title)
    {
        Begin(new(Level: 16) { Language = language });
        BookInfoPanel.Open(1);
        Assert.Equal(title, Game.Read<BookInfoPanel>("Ribbon"));
    }
}
