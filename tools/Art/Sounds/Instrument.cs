namespace Cardwise.Art;

/// <summary>Instruments of the sound font, by their General MIDI programs.</summary>
public enum Instrument
{
    Piano = 0,
    Celesta = 8,
    Glockenspiel = 9,
    MusicBox = 10,
    Vibraphone = 11,
    Marimba = 12,
    Xylophone = 13,
    NylonGuitar = 24,
    AcousticBass = 32,
    Pizzicato = 45,
    Harp = 46,
    SlowStrings = 49,
    Choir = 52,
    Flute = 73,
    WarmPad = 89,
    Kalimba = 108,
}
