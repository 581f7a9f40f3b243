namespace ZendaFramework;

/// <summary>The settings file's section "saveFiles": the texts from which key and IV of the save files are made.</summary>
public sealed class SaveFileSettings
{
    private const int FewestLetters = 10;

    public string keyText { get; set => field = LongEnough(value); } = "";

    public string ivText { get; set => field = LongEnough(value); } = "";

    private static string LongEnough(string text) =>
        text.Length >= FewestLetters ? text : throw new ArgumentException($"It takes {FewestLetters} letters.");
}
