using MainGame.Playing;
using Xunit;
using ZendaFramework;

namespace MainGame.Tests;

public sealed class EventRulesTests : PlayedTest
{
    [Theory]
    [InlineData(AllLanguage.English, "WIN")]
    [InlineData(AllLanguage.Spanish, "SOL")]
    public void The_cards_in_the_rules_spell_a_word_of_the_played_language(AllLanguage language, string word)
    {
        Begin(new(Level: 72) { Language = language });
        Assert.Equal([word, word, word], [WordIn<DeepDiveJourneyHowToPlayPanel>(), WordIn<JournalHowToPlayPanel>(), WordIn<TopTaskHowToPlayPanel>()]);
    }

    private string WordIn<T>() where T : RulesPanel
    {
        UIMgr.S.OpenPanel<T>();
        var cards = Game.WaitFor<T>().Node.FindBelow("Word")!.Children;
        return string.Concat(cards.Select(card => card.Get<LetterCard>()!.Look.Letter));
    }
}
