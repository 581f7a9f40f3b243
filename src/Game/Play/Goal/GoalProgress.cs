namespace MainGame;

/// <summary>How far a run has come with its bonus goal.</summary>
public static class GoalProgress
{
    /// <summary>The verdict comes with the end of the level; until then the goal can only be missed.</summary>
    public static bool IsJudgedAtEnd(this BonusGoal goal) =>
        goal.Type is BonusGoalType.Time or BonusGoalType.NoWords or BonusGoalType.Submit;

    /// <param name="gameover">The level is finished with that.</param>
    public static bool IsReached(this BonusGoal goal, LevelSaveData run, int score, bool gameover) => goal.IsJudgedAtEnd()
        ? gameover && !goal.IsMissed(run)
        : goal.GetDone(run, score) >= goal.Number;

    /// <summary>The goal cannot be reached any more.</summary>
    public static bool IsMissed(this BonusGoal goal, LevelSaveData run) => goal.Type switch
    {
        BonusGoalType.Time => run.useTime > goal.Number,
        BonusGoalType.NoWords => run.submitWordList.Exists(word => word.Length == goal.Number),
        BonusGoalType.Submit => run.submitWordList.Count > goal.Number,
        _ => false,
    };

    /// <summary>What counts towards the goal's number so far.</summary>
    public static int GetDone(this BonusGoal goal, LevelSaveData run, int score) => goal.Type switch
    {
        BonusGoalType.Points => score,
        BonusGoalType.Word => run.submitWordList.Count(word => GameHelper.SplitString(word).Count >= goal.Length),
        BonusGoalType.Time => (int)run.useTime,
        BonusGoalType.Submit => run.submitWordList.Count,
        BonusGoalType.UseGolden => run.usedGoldenList.Sum(),
        BonusGoalType.WordUseGolden => run.usedGoldenList.DefaultIfEmpty().Max(),
        BonusGoalType.Head => run.useHeadList.Count(cards => cards >= goal.Length),
        BonusGoalType.UseSilver => run.usedSilverList.Sum(),
        BonusGoalType.WordUseSilver => run.usedSilverList.DefaultIfEmpty().Max(),
        _ => 0,
    };
}
