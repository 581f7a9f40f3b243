namespace ZendaFramework;

/// <summary>What happens to the letters of a translated text.</summary>
public enum TransTxtPostType
{
    None = 0,
    ToUpper = 1,
    ToLower = 2,

    /// <summary>Small letters with a capital at the beginning.</summary>
    Capital1st = 3,

    /// <summary>Small letters with a capital at the beginning of each word.</summary>
    Capital1stAny = 4,
}
