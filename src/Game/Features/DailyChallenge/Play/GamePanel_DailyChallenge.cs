/*
 * Shows the current quest of a daily challenge, follows its progress with each submitted word and
 * celebrates it when it is done. AddEvent has to run first, as it binds the nodes and sets the
 * panel that the other methods use; Init then hands over the QuestChain of a run. A submitted word
 * goes to the chain, which counts it, and a finished quest starts Celebrate. That books the points
 * and moves the chain on before its first wait, then plays the show with touch closed. Celebration
 * holds the task, so that others can wait for its end.
 */
using System.Globalization;
using Cardwise.Host;
using TableDataConfig;
using ZendaFramework;

namespace MainGame;

/// <summary>
/// The quest of a daily challenge, in the strip above the board. The points of a finished one are the player's at once; he sees
/// them arrive when it has been celebrated.
/// </summary>
public sealed class GamePanel_DailyChallenge : MyBehaviour
{
    private const float FinishSeconds = 1.33f;
    private const float RestSeconds = 0.67f;
    private const float CountSeconds = 0.183f;

    [Bound(".")] private readonly MyButton tipBtn = null!;
    [Bound(".")] private readonly Animator animator = null!;
    [Bound] private readonly MyText title = null!;
    [Bound("Points/Label")] private readonly MyText addScore = null!;

    private GamePanel panel = null!;

    /// <summary>Over when no finished quest is being celebrated.</summary>
    public Task Celebration { get; private set; } = Task.CompletedTask;

    /// <inheritdoc cref="QuestChain.testWord"/>
    public string testWord { get; set; } = "";

    private QuestChain? Chain { get; set; }

    public void AddEvent(GamePanel owner)
    {
        PageBinding.Bind(this);
        panel = owner;
        tipBtn.AddListener(OnTipBtn);
        panel.RegisterEvent<CardEvent_WordSubmitSuccess>(OnWordSubmitted);
    }

    /// <summary>Shows the quest of a run that begins.</summary>
    /// <param name="quests">The day's lists and the player's place in them; null on a level of the road.</param>
    public void Init(QuestChain? quests)
    {
        Chain = quests;
        // A new run starts with nothing to wait for, whatever the last one was still celebrating.
        Celebration = Task.CompletedTask;
        Refresh();
        // The first quest is announced once per chain: inited is restored from the save, so a
        // resumed run does not report it again. A task id of 0 means there is no quest to
        // announce.
        if (Chain is not { inited: false } chain || chain.GetTaskId() == 0) return;
        chain.inited = true;
        Report(GameReportEvents.dc_bonus_goal_fresh, chain);
    }

    private static void Report(string name, QuestChain chain) => PlayReports.Report(
        name, [("task_id", chain.GetTaskId()), ("level_Num", int.TryParse(chain.date, CultureInfo.InvariantCulture, out var day) ? day : 0)]);

    /// <summary>
    /// For long words the parameter is the least length, while the target is the number of such
    /// words, 1 or 2. Topic quests build their text key from type and word_type, so each such pair
    /// needs a text of its own.
    /// </summary>
    private static string GetTitle(DailyChallengeQuestConfigClass quest, int progress) => (QuestType)quest.type switch
    {
        QuestType.LongWord or QuestType.TwoLongWords =>
            I18NMgr.GetCurStr(LanguageDefine.DailyChallenge_QuestType6, Figures.WriteLeast(quest.parameter), progress, QuestChain.GetTargetParameter(quest)),
        QuestType.WildCards => I18NMgr.GetCurStr(LanguageDefine.DailyChallenge_QuestType2, progress, quest.parameter),
        QuestType.RepeatedLetter => I18NMgr.GetCurStr(LanguageDefine.DailyChallenge_QuestType3, Figures.WriteLeast(quest.parameter)),
        QuestType.GoldenCards => I18NMgr.GetCurStr(LanguageDefine.DailyChallenge_QuestType4, progress, quest.parameter),
        QuestType.GoldenWord => I18NMgr.GetCurStr(LanguageDefine.DailyChallenge_QuestType5, quest.parameter),
        QuestType.Points => I18NMgr.GetCurStr(LanguageDefine.DailyChallenge_QuestType7, Figures.Write(quest.parameter)),
        QuestType.TopicWord or QuestType.LongTopicWord => I18NMgr.GetCurStr($"DCTaskType{quest.type}WordType{quest.word_type}Des", quest.parameter),
        _ => "",
    };

    private void Refresh()
    {
        panel.ArrangeInfo();
        // Leaves before the title and points are written, because both of those methods take
        // Current as present. ArrangeInfo has run by then, with or without a quest.
        if (Chain?.Current == null) return;
        RefreshTitle(anim: false);
        RefreshAddScore();
        animator.Play("Next");
    }

    private void RefreshTitle(bool anim)
    {
        title.Value = GetTitle(Chain!.Current!, Chain.taskProgress);
        if (anim) animator.Play("Trigger");
    }

    private void RefreshAddScore() => addScore.Value = "+" + Figures.Write(Chain!.Current!.points);

    private void OnWordSubmitted(CardEvent_WordSubmitSuccess submit)
    {
        if (Chain is not { } chain) return;
        // Handed over before Count, which reads it when it checks a topic.
        chain.testWord = testWord;
        if (!chain.Count(submit.Tray, submit.Word, submit.Points)) return;
        RefreshTitle(anim: true);
        TryFinish();
    }

    private void TryFinish()
    {
        // Progress may pass the target: with 3 wild cards asked for and 2 counted, a word with 2
        // more gives 4, which is done, and Advance drops the surplus. The quest's points are read
        // here, before the chain moves on.
        if (Chain is { IsDone: true, Current: { } quest } chain) (Celebration = Celebrate(panel.Run, chain, quest.points)).Forget();
    }

    private async Task Celebrate(LevelRun run, QuestChain chain, int points)
    {
        // Has to come before Advance, as the report reads the task id from the chain; the next
        // report then carries the id of the following quest.
        Report(GameReportEvents.dc_bonus_goal_finish, chain);
        // Points and chain are settled before the first await, thus within the handling of the
        // word. A run that ends during the animation has lost nothing.
        run.AddPointsUnseen(points);
        chain.Advance();
        Report(GameReportEvents.dc_bonus_goal_fresh, chain);
        // Touch stays closed until the block is left, also when a wait in it throws.
        using (run.Touch.Close())
        {
            animator.Play("Finish");
            await Wait.Seconds(FinishSeconds, panel.Board.Cards);
            AudioHelper.PlaySoundByName("add_one_tip");
            // Only now does the visible score take in the points that were added unseen above.
            run.ShowPoints(points);
            panel.PlayAddScoreEffect(points, CountSeconds);
            panel.Score.Pulse();
            await Wait.Seconds(RestSeconds, panel.Board.Cards);
            // The strip turns to the next quest only while the run goes on; after its end the
            // finished quest stays in view.
            if (!run.IsOver) Refresh();
        }
    }

    private void OnTipBtn()
    {
        if (panel.CanTouch()) PlayTips.Show(Node, I18NMgr.GetCurStr(LanguageDefine.DailyChallenge_Tip1));
    }
}
