/*
 * Opens the rules of three events in a given language and reads the word from the cards drawn
 * there.
 */
using MainGame.Playing;
using Xunit;
using ZendaFramework;

namespace MainGame.Tests;

public sealed class EventRulesTests : PlayedTest
{
    /// <summary>
    /// Each card gives its letter followed by its score, so W5 I1 N2 stands for three cards. All
    /// three panels must show the same word.
    /// </summary>
    [Theory]
    [InlineData(AllLanguage.English, "W5 I1 N2")]
    [InlineData(AllLanguage.Spanish, "S1 O1 L2")]
    public void The_cards_in_the_rules_spell_a_word_of_the_played_language_with_its_points(AllLanguage language, string word)
    {
        Begin(new(Level: 72) { Language = language });
        Assert.Equal([word, word, word], [WordIn<DeepDiveJourneyHowToPlayPanel>(), WordIn<JournalHowToPlayPanel>(), WordIn<TopTaskHowToPlayPanel>()]);
    }

    private string WordIn<T>() where T : RulesPanel
    {
        UIMgr.S.OpenPanel<T>();
        var cards = Game.WaitFor<T>().Node.FindBelow("Word")!.Children;
        return string.Join(' ', cards.Select(card => card.Get<LetterCard>()!.Look).Select(look => look.Letter + look.Score));
    }
}
