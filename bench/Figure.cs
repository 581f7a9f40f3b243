using System.Globalization;

namespace Cardwise.Bench;

/// <summary>One measured value and the bound it must not pass, if it has one.</summary>
public sealed record Figure(string Name, double Value, double? Bound, string Unit)
{
    public override string ToString() => string.Create(CultureInfo.InvariantCulture,
        $"{Name,-48} {Value,10:0.##} {Bound,10:0.##} {Unit,-6} {(Bound == null ? "" : Value <= Bound ? "ok" : "short")}");
}
