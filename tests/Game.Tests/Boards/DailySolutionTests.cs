/*
 * Checks the boards, special cards and quests of all 366 challenge days. One test reads each board
 * as data and compares it with the day before; the other plays its stored solution through Replay
 * while quest chains count the words, and then expects a won board and finished quests.
 */
using Cardwise.Boards;
using Cardwise.Server;
using Xunit;
using ZendaFramework;

namespace MainGame.Tests;

/// <summary>Every day that the server hands out is a fair one.</summary>
public sealed class DailySolutionTests : PlayerTest
{
    [Fact]
    public void Every_day_has_its_own_board_with_the_special_cards_that_it_announces()
    {
        Assert.Equal(366, ChallengeDay.All.Count);
        // Starts with the last day, so the first day is compared with it and the change of year is
        // covered too.
        var before = Places(LayoutText.Read(ChallengeDay.All[^1].ReadBoard()));
        Assert.All(ChallengeDay.All, day =>
        {
            var deal = LayoutText.Read(day.ReadBoard());
            Assert.InRange(deal.data.Count, 45, 65);
            Assert.All(deal.data, card => Assert.True(card.rule == LetterRule.Fixed && card.word != "" && !card.IsWild));
            Assert.Equal(deal.data.Select(card => (int)card.cardType).Where(kind => kind != 0).Distinct().Order(), day.SpecialCards);
            Assert.InRange(day.SpecialCards.Length, 1, 3);
            Assert.DoesNotContain(day.SpecialCards, kind => !Enum.TryParse<LanguageDefine>($"DailyChallenge_CardDes{kind}", out _));
            // Only positions are compared, so the same arrangement with other letters on two days
            // running would fail.
            Assert.False(before.SetEquals(Places(deal)));
            before = Places(deal);
        });
    }

    [Fact]
    public void Every_day_is_cleared_by_its_solution_with_all_its_quests()
    {
        var model = PlayerArchitecture.S.GetModel<WordMapModel>();
        Assert.All(ChallengeDay.All, day =>
        {
            Assert.InRange(day.Task.Length, 4, 6);
            Assert.InRange(day.TaskCycle.Length, 2, 3);
            Assert.True(ChallengeBoard.CanPlay(new() { gridDataJson = day.ReadBoard(), task = [.. day.Task], taskCycle = [.. day.TaskCycle] }));
            var chain = NewChain(day.Task, day.TaskCycle);
            // Each quest of the cycle gets a chain of its own besides the chain of the whole day,
            // so each must be reachable by the solution from its first word, not just when its
            // turn comes.
            var cycle = Array.ConvertAll(day.TaskCycle, quest => NewChain([quest], []));
            var uid = 0L;
            // Other dice than the designer's: a reel may show any of its letters.
            var level = new LevelBoard(LayoutText.Read(day.ReadBoard()).Clone(() => ++uid), new BoardServices(model, () => ++uid, new Random(7)));

            Assert.Null(Replay.Play(level, SolutionFiles.ByBoard[day.Board], Count));

            Assert.True(level.IsWon);
            Assert.All(cycle.Append(chain), quests => Assert.True(quests.inTaskCycle, $"Quest {quests.GetTaskId()} is not finished"));

            // Replay asks this as its judge of words. The quests read the word and its score from
            // the tray, so they have to count before the board takes the cards away.
            bool Count(string word)
            {
                foreach (var quests in cycle.Append(chain))
                {
                    quests.Count(level.Grid.GetSelectWord(), word, level.Grid.GetWordScore());
                    if (quests.IsDone) quests.Advance();
                }
                return model.GetTrueWords(word).Count > 0;
            }
        });
    }

    private static QuestChain NewChain(int[] task, int[] cycle) => new(new() { date = "20250806", task = [.. task], taskCycle = [.. cycle] });

    /// <summary>
    /// A set, so the order of the cards in the file does not matter.
    /// </summary>
    private static HashSet<(float, float)> Places(GridData deal) => [.. deal.data.Select(card => (card.posX, card.posY))];
}
