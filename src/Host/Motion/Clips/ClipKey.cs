namespace Cardwise.Host;

/// <param name="Time">Seconds since the clip's start.</param>
/// <param name="Ease">How the value comes here from the key before.</param>
public readonly record struct ClipKey(float Time, float Value, EaseCurve Ease);
