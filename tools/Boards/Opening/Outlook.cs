namespace Cardwise.Boards;

/// <summary>How the plays from some cards end. In a share, every way to spell a well-known word is as likely as the next.</summary>
/// <param name="DeadEnds">The share of all plays that leave cards without a word.</param>
/// <param name="AfterLongest">The same of the plays that begin with a longest word.</param>
/// <param name="AlwaysLongest">The same of the plays that take a longest word every time.</param>
/// <param name="LeastScore">The fewest points that those last plays earn.</param>
internal readonly record struct Outlook(double DeadEnds, double AfterLongest, double AlwaysLongest, int LeastScore)
{
    public static Outlook Won => default;

    public static Outlook Stuck => new(1, 1, 1, 0);
}
