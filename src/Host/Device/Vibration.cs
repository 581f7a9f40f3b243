namespace Cardwise.Host;

/// <summary>A short trembling of the device, its strength and sharpness from 0 to 1.</summary>
public readonly record struct Vibration(float Strength, float Sharpness, float Seconds);
