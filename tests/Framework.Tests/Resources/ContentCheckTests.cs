/*
 * Counts the problems reported for five files whose names repeat, differ by case or hold spaces;
 * four are expected, not five.
 */
namespace ZendaFramework.Tests.Resources;

public sealed class ContentCheckTests : ContentTest
{
    [Fact]
    public void Names_that_cannot_work_are_found()
    {
        Write("sprites/cards/star.png", "");
        Write("sprites/items/Star.png", "");
        Write("sounds/star.ogg", "");
        Write("words/Big Words/a.txt", "");
        Write("words/b .txt", "");
        Assert.Equal(4, ContentCheck.Problems().Count);
    }
}
