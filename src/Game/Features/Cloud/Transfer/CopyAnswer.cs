namespace MainGame;

/// <summary>What a server says to a copy that is put there.</summary>
internal enum CopyAnswer
{
    /// <summary>Nothing that tells whether it is there.</summary>
    None,

    Kept,

    /// <summary>Another machine has put one there that it does not replace.</summary>
    OtherCopy,

    /// <summary>It is too large, or there is no room. The next try will meet the same.</summary>
    Refused,
}
