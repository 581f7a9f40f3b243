using Cardwise.Host;
using Game.Tests.Board;
using TableDataConfig;
using Xunit;
using ZendaFramework;

namespace MainGame.Tests;

/// <summary>Where a kind of card is forgotten it is a plain card, or a surprise. The page beside the rules of the board lists the places.</summary>
public class CardKindTests : PlayerTest
{
    /// <summary>No board of ours has a mirror behind a shutter.</summary>
    private static readonly CardType[] Untaught = [CardType.Normal, CardType.ShutterMirror];

    public static TheoryData<CardType> Kinds => [.. ChallengeBoard.DCCardType.Except([CardType.Normal])];

    [Theory]
    [MemberData(nameof(Kinds))]
    public void Every_kind_of_card_has_its_rule_its_look_and_its_lesson(CardType kind)
    {
        // A key is plain without its lock.
        var card = Deals.Play($"A:{kind}:1 B:Lock:1").Grid.GetAllItems()[0];
        var sprite = CardLooks.Of(card, faceUp: true).Sprite;
        var lessons = new GuideConfig().GetSpecialGuideDic().Keys.Where(lesson => CardLessons.Get(lesson).Kinds.Contains(kind));
        var places = new Dictionary<string, bool>
        {
            ["GridHelper.CreateCard"] = card.GetCardType() == kind,
            ["CardLooks.Of"] = sprite != CardLook.Plain("A", null).Sprite,
            [$"the picture {sprite}"] = File.Exists(PackageFolder.Combine($"sprites/cards/{sprite}.png")),
            ["CardLessons with a row of GuideConfig"] = lessons.Any() || Untaught.Contains(kind),
            ["DailyChallengeInfoPanel.GetSample"] = !IsExplained(kind) || DailyChallengeInfoPanel.GetSample(kind) != CardLook.Back("normal"),
        };

        Assert.Empty(places.Where(place => !place.Value).Select(place => place.Key));
    }

    [Fact]
    public void Every_lesson_about_cards_has_its_cards_and_words() =>
        Assert.DoesNotContain(new GuideConfig().GetSpecialGuideDic().Keys, lesson => CardLessons.Get(lesson) is { Kinds: [] } or { Key: LanguageDefine.None });

    /// <summary>The rules of the daily challenge have a text about it.</summary>
    private static bool IsExplained(CardType kind) => Enum.TryParse<LanguageDefine>($"DailyChallenge_CardDes{(int)kind}", out _);
}
