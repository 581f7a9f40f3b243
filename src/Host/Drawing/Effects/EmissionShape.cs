namespace Cardwise.Host;

/// <summary>Where particles begin: in the node's pivot, on the rim of or inside an ellipse, or anywhere in the node's rectangle.</summary>
public enum EmissionShape { Point, Ring, Disc, Rectangle }
