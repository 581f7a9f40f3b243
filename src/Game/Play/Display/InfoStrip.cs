/*
 * Switches the strip's cells on or off from three flags and sets their horizontal offsets side by
 * side, the score taking what the others leave.
 */
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>The strip above the board. Its cells share the width; in the first levels there is little to tell.</summary>
public sealed class InfoStrip : MyBehaviour
{
    private const float FullWidth = 1016;
    private const float RemainWidth = 180;
    private const float GoalWidth = 446;
    private const float QuestWidth = 562;
    private const float WideRemainWidth = 280;

    [Bound] private readonly Node remainRoot = null!, bonus = null!, dailyChallengeRoot = null!, scoreRoot = null!;

    public void Arrange(bool hasGoal, bool hasQuest, bool hasScore)
    {
        bonus.Active = hasGoal;
        dailyChallengeRoot.Active = hasQuest;
        scoreRoot.Active = hasScore;
        var remain = hasGoal || hasQuest || !hasScore ? RemainWidth : WideRemainWidth;
        // A goal wins over a quest. With goal and score the cells are 180, 446 and 1016 - 180 -
        // 446 = 390 wide; with the score alone, 280, 0 and 736.
        var goal = hasGoal ? GoalWidth : hasQuest ? QuestWidth : 0;
        SetCell(remainRoot, 0, remain);
        SetCell(bonus, remain, goal);
        SetCell(scoreRoot, remain + goal, FullWidth - remain - goal);
        // The left edge stays; without a score the strip ends after the second cell, at 626 with a
        // goal.
        Node.OffsetMax = Node.OffsetMin with { X = Node.OffsetMin.X + (hasScore ? FullWidth : remain + goal), Y = Node.OffsetMax.Y };
    }

    protected override void OnCreate() => PageBinding.Bind(this);

    private static void SetCell(Node cell, float x, float width)
    {
        cell.OffsetMin = cell.OffsetMin with { X = x };
        cell.OffsetMax = cell.OffsetMax with { X = x + width };
    }
}
