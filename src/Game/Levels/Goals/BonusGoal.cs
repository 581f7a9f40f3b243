using System.Globalization;
using ZendaFramework;

namespace MainGame;

/// <summary>What a level asks for on top of clearing its cards.</summary>
/// <param name="Number">How many or how much; the length for <see cref="BonusGoalType.NoWords"/>, seconds for a time.</param>
/// <param name="Length">The least length of the words that count; 0 where length does not matter.</param>
public sealed record BonusGoal(BonusGoalType Type, int Number, int Length = 0)
{
    private const int LongestWord = 9;

    /// <summary>The goal of a level's row. One that cannot be read is none, and then the result is null.</summary>
    public static BonusGoal? Read(int type, string text)
    {
        var kind = (BonusGoalType)type;
        if (kind == BonusGoalType.None || !Enum.IsDefined(kind)) return null;
        float[] numbers = [.. text.Split('_').Select(part => float.TryParse(part, CultureInfo.InvariantCulture, out var number) ? number : -1)];
        return kind is BonusGoalType.Word or BonusGoalType.Head
            ? numbers is [>= 1, >= 1] ? new(kind, (int)numbers[1], (int)numbers[0]) : null
            : numbers is [>= 1] ? new(kind, (int)numbers[0]) : null;
    }

    /// <summary>The goal in words; <see cref="Value"/> stands below them.</summary>
    public string Title => Type switch
    {
        BonusGoalType.Points => Say(LanguageDefine.Game_BonusGoal_Score),
        BonusGoalType.Word => Say(LanguageDefine.Home_Start_WordBonusTitleNoWord, Length < LongestWord ? $"{Length}+" : Length),
        BonusGoalType.Time => Say(LanguageDefine.bonus_goal_timer),
        BonusGoalType.NoWords => Say(LanguageDefine.bonus_goal_no2, Number),
        BonusGoalType.Submit => Say(LanguageDefine.bonus_goal_submit_words, Number),
        BonusGoalType.Head => Say(LanguageDefine.HeadCard_BonusType8Des1, Length),
        BonusGoalType.UseGolden or BonusGoalType.UseSilver => Say(LanguageDefine.GoldenCard_BonusType6Des3, Number),
        _ => Say(LanguageDefine.GoldenCard_BonusType7Des3, Number),
    };

    /// <summary>The number that the title does not name; empty when it says everything.</summary>
    public string Value => Type switch
    {
        BonusGoalType.Points or BonusGoalType.Word or BonusGoalType.Head => Number.ToString(CultureInfo.InvariantCulture),
        BonusGoalType.Time => DateHelper.FormatMinutesAndSeconds(Number),
        _ => "",
    };

    /// <summary>The picture beside the goal. It tells what is to be used, so the words need not.</summary>
    public string Icon => Type switch
    {
        BonusGoalType.UseGolden or BonusGoalType.WordUseGolden => "card-golden",
        BonusGoalType.UseSilver or BonusGoalType.WordUseSilver => "card-silver-5",
        _ => "sports-medal",
    };

    private static string Say(LanguageDefine key, params object?[] values) => I18NMgr.GetCurStr(key, values);
}
