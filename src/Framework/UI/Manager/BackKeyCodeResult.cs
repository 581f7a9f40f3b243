namespace ZendaFramework;

/// <summary>A panel's answer to the back key.</summary>
[Flags]
public enum BackKeyCodeResult
{
    NONE = 0,

    /// <summary>Lower panels are not asked.</summary>
    BLOCK = 1,

    /// <summary>The key has done its work.</summary>
    PROCESS = 2,

    PROCESS_AND_BLOCK = 3,
}
