using System.Globalization;

namespace Cardwise.Strangers;

/// <summary>What a stranger achieved, and the most that he may.</summary>
public sealed record Finding(string What, double Value, double Bound, string Unit = "")
{
    public bool IsSound => Value <= Bound;

    public override string ToString() =>
        string.Create(CultureInfo.InvariantCulture, $"{What,-62} {Value,10:0.##} {Bound,8:0.##} {Unit,-3} {(IsSound ? "ok" : "TOO MUCH")}");
}
