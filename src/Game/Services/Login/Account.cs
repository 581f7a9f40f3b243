namespace MainGame;

/// <param name="AccessToken">Stands for the password. It is never logged.</param>
/// <param name="Expires">When the token would have ended, in Unix seconds. Each use of it moves the end, so only the server knows.</param>
/// <param name="Picture">An address; the accounts of the game's own server have none.</param>
public sealed record Account(string AccountId, string Name, string AccessToken, long Expires, string? Picture = null)
{
    public override string ToString() => Name;
}
