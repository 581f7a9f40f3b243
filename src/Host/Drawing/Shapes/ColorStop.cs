namespace Cardwise.Host;

/// <summary>A colour at a share (0 to 1) of a gradient's way.</summary>
public readonly record struct ColorStop(float At, Color Color);
