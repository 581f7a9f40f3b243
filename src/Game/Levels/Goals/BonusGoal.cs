using System.Globalization;
using ZendaFramework;

namespace MainGame;

/// <summary>What a level asks for on top of clearing its cards.</summary>
/// <param name="Number">How many or how much; the length for <see cref="BonusGoalType.NoWords"/>, seconds for a time.</param>
/// <param name="Length">The least length of the words that count; 0 where length does not matter.</param>
public sealed record BonusGoal(BonusGoalType Type, int Number, int Length = 0)
{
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

    /// <summary>The whole goal in one phrase.</summary>
    public string Title => Type switch
    {
        BonusGoalType.Points => Say(LanguageDefine.goal_points, Figures.Write(Number)),
        BonusGoalType.Word => SayWords(LanguageDefine.goal_word_one, LanguageDefine.goal_word_few, LanguageDefine.goal_word_many),
        BonusGoalType.Time => Say(LanguageDefine.goal_time, DateHelper.FormatMinutesAndSeconds(Number)),
        BonusGoalType.NoWords => Say(LanguageDefine.bonus_goal_no2, Number),
        BonusGoalType.Submit => Say(LanguageDefine.bonus_goal_submit_words, Number),
        BonusGoalType.Head => SayWords(LanguageDefine.goal_head_one, LanguageDefine.goal_head_few, LanguageDefine.goal_head_many),
        BonusGoalType.UseGolden or BonusGoalType.UseSilver => Say(LanguageDefine.GoldenCard_BonusType6Des3, Number),
        _ => Say(LanguageDefine.GoldenCard_BonusType7Des3, Number),
    };

    /// <summary>Such as 4+, but 9 alone: no longer word fits into the tray.</summary>
    public string LeastLength => Length < VantleSelectGrid.Slots ? Figures.WriteLeast(Length) : $"{Length}";

    /// <summary>The picture beside the goal. It tells what is to be used, so the words need not.</summary>
    public string Icon => Type switch
    {
        BonusGoalType.UseGolden or BonusGoalType.WordUseGolden => "card-golden",
        BonusGoalType.UseSilver or BonusGoalType.WordUseSilver => "card-silver-5",
        _ => "sports-medal",
    };

    /// <summary>The Slavic languages have a form of their own for two to four.</summary>
    private string SayWords(LanguageDefine one, LanguageDefine few, LanguageDefine many) =>
        Say(Number switch { 1 => one, <= 4 => few, _ => many }, Number, LeastLength);

    private static string Say(LanguageDefine key, params object?[] values) => I18NMgr.GetCurStr(key, values);
}
