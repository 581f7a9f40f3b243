namespace Cardwise.Landscapes;

internal enum RoofForm
{
    /// <summary>Stepped or pointed, towards the street.</summary>
    Gable,
    Hip,
    Chalet,
    Curved,

    /// <summary>Flat, with a dome here and there.</summary>
    Flat,
}
