namespace GridUtils;

/// <summary>A cell of the grids whose rows or columns interlock.</summary>
public class HexNode : NodeBase;
