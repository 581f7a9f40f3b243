namespace ZendaFramework;

/// <summary>A row of a language's file.</summary>
public sealed class LocalizationString
{
    /// <summary>The name of a <see cref="LanguageDefine"/>.</summary>
    public string? key { get; set; }

    public string? data { get; set; }
}
