using System.Globalization;

namespace Cardwise.Boards;

/// <summary>A bonus goal of a level: its kind and the one or two numbers that it asks for.</summary>
/// <param name="Text">The numbers as the level tables hold them.</param>
internal sealed record Goal(GoalKind Kind, int Length, int Count, string Text)
{
    /// <summary>Reads the number of a level row: "L_N" for goals about words of a length, else one number.</summary>
    public static Goal Read(int kind, string number)
    {
        var parts = number.Split('_');
        var last = (int)double.Parse(parts[^1], CultureInfo.InvariantCulture);
        return new Goal((GoalKind)kind, parts.Length > 1 ? int.Parse(parts[0], CultureInfo.InvariantCulture) : 0, last, number);
    }
}
