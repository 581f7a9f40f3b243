namespace ZendaFramework;

/// <summary>The settings file's section "saveFiles": the texts from which key and IV of the save files are made.</summary>
public sealed class SaveFileSettings
{
    public string keyText { get; set; } = "";

    public string ivText { get; set; } = "";
}
