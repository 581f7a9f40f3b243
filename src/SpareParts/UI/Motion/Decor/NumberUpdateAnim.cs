using Cardwise.Host;

namespace ZendaFramework;

/// <summary>Counts the number of a label up or down to a new one.</summary>
public sealed class NumberUpdateAnim : Component
{
    private string unit = "";
    private int number;
    private int target;
    private Tween? count;

    public void InitLabel(int number, string unit)
    {
        this.unit = unit;
        target = number;
        Show(number);
    }

    /// <summary>A running count only gets another goal, which it shows at its end.</summary>
    public void SetTargetValue(int num, float dur)
    {
        if (num == target && num == number) return;
        target = num;
        if (count is { IsActive: true }) return;
        count = Tween.Int(number, num, dur, Show).SetEase(Ease.Linear).SetTarget(this).BindTo(Node).OnComplete(() => Show(target));
    }

    private void Show(int shown)
    {
        number = shown;
        if (Get<Text>() is { } label) label.Value = FormattableString.Invariant($"{unit}{shown}");
    }
}
