/*
 * Tests the quests of a daily challenge, first on a QuestChain alone and then on the play screen.
 * The chain is fed words and asked whether it is done or which quest is next. On the screen,
 * SetQuests comes before Open, so that the board starts with the wanted quests; words are then
 * played, and the score, the words found and the saved progress are compared.
 */
using Xunit;
using ZendaFramework;

namespace MainGame.Tests;

/// <summary>A daily challenge on the play screen, with its quests.</summary>
public sealed class DailyLevelTests : SmallBoardTest
{
    private const int FiveLetters = 101, TwoAlike = 301, TwoOfFive = 601, Fruit = 801;
    /// <summary>
    /// What the one finished quest adds to the score in the test of the last word.
    /// </summary>
    private const int QuestPoints = 40;

    [Theory]
    [InlineData(FiveLetters, "WORD", false)]
    [InlineData(FiveLetters, "WORDS", true)]
    [InlineData(202, "W$RD", false)]
    [InlineData(202, "W$RD D$G", true)]
    [InlineData(301, "WORD", false)]
    [InlineData(301, "LETTER", true)]
    [InlineData(TwoOfFive, "WORDS DOG", false)]
    [InlineData(TwoOfFive, "WORDS DOG LETTER", true)]
    [InlineData(701, "WORDS", false)]
    [InlineData(701, "LETTER", true)]
    [InlineData(Fruit, "FIG WORD", false)]
    [InlineData(Fruit, "PLUMS", true)]
    [InlineData(806, "TRACTOR", true)]
    public void A_quest_is_done_by_the_words_that_it_asks_for(int quest, string words, bool isDone)
    {
        var chain = new QuestChain(new() { date = Today, task = [quest] });
        foreach (var word in words.Split(' '))
        {
            var tray = new SelectWordData();
            // Each character becomes a card of its own without a parent, and a $ goes in
            // unchanged, both in the tray and in the word.
            tray.words.AddRange(word.Select(letter => new SelectWordDataItem(CardType.Normal, $"{letter}", "", SelectWordDataItem.NoParent)));
            chain.Count(tray, word, points: 10 * word.Length);
        }
        // The chain is asked only after all words. "WORDS DOG LETTER" finishes TwoOfFive because
        // WORDS and LETTER are long enough, while DOG in between neither counts nor undoes the
        // first.
        Assert.Equal(isDone, chain.IsDone);
    }

    [Theory]
    [InlineData(new[] { 201, 202 }, new[] { 101, 102, 201, 202, 201 })]
    [InlineData(new int[0], new[] { 101, 102, 0, 0 })]
    public void The_quests_of_the_day_give_way_to_its_cycle(int[] cycle, int[] quests)
    {
        // After 101 and 102 the cycle starts and repeats: 201, 202, 201. With an empty cycle the
        // id is 0, and it stays 0 however often the chain advances.
        var chain = new QuestChain(new() { date = Today, task = [101, 102], taskCycle = [.. cycle] });
        foreach (var quest in quests)
        {
            Assert.Equal(quest, chain.GetTaskId());
            chain.Advance();
        }
    }

    [Fact]
    public void The_end_waits_for_the_quest_of_the_last_word_and_counts_its_points()
    {
        var reports = ListenToReports();
        SetQuests(FiveLetters);
        Open("WORDS", playType: GamePlayType.DailyChallenage);
        Spell("WORDS");
        // These are read before the tap, while the word still lies in the tray. Each card left in
        // the stock is worth 5 points.
        var (run, word, stock) = (Run, Run.Board.Grid.GetWordScore(), 5 * Run.Board.Extra.leftCardStack.Count);
        Host.Tap(Screen.Submit.Node);
        // The best score is stored in full at once, while the shown one is still catching up.
        Assert.Equal(word + QuestPoints + stock, Data<DailyChallengeData>().TryGetDateMaxScore(Today));

        Host.Run(1.2f);
        // The shown score grows in steps: the word alone after 1.2 seconds, the quest's 40 points
        // by 1.8, and the whole score by the time the settle panel is open.
        Assert.Equal(word, run.ShownScore);
        Host.Run(0.6f);
        Assert.Equal(word + QuestPoints, run.ShownScore);
        WaitFor(IsOpen<SettlePanel>);
        // A finished challenge leaves the player's ordinary level where it was and keeps no saved
        // board.
        Assert.Equal((run.score, Level, null), (run.ShownScore, Levels.GetCurLevel(), Data<DailyChallengeData>().challengeSaveData));
        Assert.Matches($"^Game_Start Level_Num={Today}, First_Time=0, .*Bonus_Goal=0, Stars=0, .*dc=1$", reports.Single(line => line.StartsWith("Game_Start ")));
        Assert.Matches($"Level_Num={Today}, .*Bonus_Goal=0, Stars=0, State=2, .*Points={run.score},", reports.Single(line => line.StartsWith("Game_Finish ")));
    }

    [Theory]
    [InlineData(FiveLetters, "S$E", "SHE")]
    [InlineData(TwoAlike, "S$E", "SEE")]
    [InlineData(Fruit, "$IG", "FIG")]
    public void A_wild_card_is_read_as_what_the_quest_asks_for(int quest, string tray, string word)
    {
        SetQuests(quest);
        // The further letters leave five cards on the board after the tray is played. The same S$E
        // becomes SHE or SEE, depending on the quest alone.
        Open(tray + "WORDS", playType: GamePlayType.DailyChallenage);
        Play(tray);
        Assert.Equal([word], Run.Progress.findWords);
    }

    [Theory]
    [InlineData(Today, 1, 1)]
    [InlineData("20250807", 0, 0)]
    public void Quests_go_on_with_the_board_of_their_day(string day, int index, int progress)
    {
        SetQuests(Fruit, TwoOfFive);
        Open("PL$MWORDSDOG", playType: GamePlayType.DailyChallenage);
        Play("PL$M");
        WaitForDeal();
        // PL$M has finished the fruit quest, so the index is 1, and WORDS is the first of the two
        // long words, so the progress is 1.
        Play("WORDS");
        Leave();
        // DOG is what the two words have left of the board. Opened for another day, it starts its
        // quests from the beginning.
        Open("DOG", playType: GamePlayType.DailyChallenage, day: day);
        Assert.Equal((index, progress), (Run.Quests!.taskIndex, Run.Quests.taskProgress));
    }
}
