namespace Cardwise.Boards;

/// <summary>One letter of the solution: the card to tap, and whether that card only gives a copy and stays.</summary>
internal readonly record struct Tap(int Card, bool Copy);
