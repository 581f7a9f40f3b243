namespace Cardwise.Landscapes;

/// <summary>A volcano behind a land.</summary>
public enum VolcanoKind
{
    None,
    Snow,
    Green,
}
