namespace Cardwise.Host;

/// <summary>What is held while another key goes down, by what it does in a text. The platform knows which keys of its own these are.</summary>
[Flags]
public enum KeyModifiers
{
    None = 0,

    /// <summary>Moving the caret selects.</summary>
    Shift = 1,

    /// <summary>A letter is a command, such as C for copying.</summary>
    Command = 2,

    /// <summary>The arrows go by whole words.</summary>
    Word = 4,
}
