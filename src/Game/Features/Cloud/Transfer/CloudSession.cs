using ZendaFramework;

namespace MainGame;

/// <summary>
/// What the running program knows of one login's cloud copy. It outlasts a soft restart and ends with the login, so that nothing
/// is ever sent to a former account.
/// </summary>
internal sealed class CloudSession
{
    private Task uploading = Task.CompletedTask;
    private bool isUploadWanted;

    private CloudSession(Account account) => Account = account;

    /// <summary>Null while nobody is logged in.</summary>
    public static CloudSession? Current => Shared.S.Follow(OutsideServices.Login.Account);

    /// <summary>The player is logging in, and may yet have to choose between two saves.</summary>
    public static bool IsChoosing { get => Shared.S.IsChoosing; set => Shared.S.IsChoosing = value; }

    public Account Account { get; }

    /// <summary>The server login: its id and the bearer token, which is never logged.</summary>
    public FBLoginRequest? Login { get; set; }

    /// <summary>The server no longer knows the access token.</summary>
    public bool IsRefused { get; set; }

    /// <summary>What was found last. <see cref="TwoSaves.Verdict.Nothing"/>: the start or a login could not reach the copy.</summary>
    public TwoSaves.Verdict Verdict { get; set; } = TwoSaves.Verdict.Upload;

    /// <inheritdoc cref="TwoSaves.HasNews"/>
    public bool HasNews => TwoSaves.HasNews(SaveContent.Current, Account.AccountId);

    /// <summary>The save did not go on from the account's copy, also because that came too late for the start.</summary>
    public bool HasQuestion => !IsChoosing && !HasAsked && Verdict is TwoSaves.Verdict.Ask or TwoSaves.Verdict.Restore;

    /// <summary>What the start has fetched, so that the question need not keep the player waiting for it once more.</summary>
    public CloudCopy? Fetched { get; set; }

    /// <summary>No upload asks again: whoever has closed the question hears it after the next start.</summary>
    public bool HasAsked { get; set; }

    /// <summary>To be asked after every wait.</summary>
    public bool IsCurrent => Current == this;

    /// <summary>One upload at a time, or an older save could arrive last. All that are asked for meanwhile become one more.</summary>
    public Task UploadInTurn(Func<Task> upload)
    {
        isUploadWanted = true;
        return uploading.IsCompleted ? uploading = UploadWhileWanted() : uploading;

        async Task UploadWhileWanted()
        {
            while (isUploadWanted && IsCurrent)
            {
                isUploadWanted = false;
                await upload();
            }
        }
    }

    private sealed class Shared : TSingleton<Shared>
    {
        private CloudSession? session;

        public bool IsChoosing { get; set; }

        public CloudSession? Follow(Account? account)
        {
            if (session?.Account != account) session = account == null ? null : new CloudSession(account);
            return session;
        }
    }
}
