namespace ZendaFramework;

/// <summary>
/// The settings file's section "saveFiles": the texts from which key and IV of the save files are made. The defaults are those
/// of the shipped file, so that a save outlives its loss.
/// </summary>
public sealed class SaveFileSettings
{
    private const int FewestLetters = 10;

    public string keyText { get; set => field = LongEnough(value); } = "quietmeadow";

    public string ivText { get; set => field = LongEnough(value); } = "silverbirch";

    private static string LongEnough(string text) =>
        text.Length >= FewestLetters ? text : throw new ArgumentException($"It takes {FewestLetters} letters.");
}
