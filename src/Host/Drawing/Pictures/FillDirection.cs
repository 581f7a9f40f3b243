namespace Cardwise.Host;

/// <summary>From where a partly filled image grows. The radial ones start at the top.</summary>
public enum FillDirection { ToRight, ToLeft, ToTop, ToBottom, Clockwise, CounterClockwise }
