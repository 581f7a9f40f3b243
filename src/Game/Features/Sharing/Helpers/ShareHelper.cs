using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>Hands shares to one platform and tells each caller once how his share ended.</summary>
public abstract class ShareHelper<T>(ShareSystem.SharePlatform platform) : TSingleton<T> where T : ShareHelper<T>, new()
{
    private readonly Dictionary<string, Action<NativeShareResult>?> callbacks = [];

    /// <summary>The id of the latest share while it has no result.</summary>
    public string? PendingCallbackId { get; private set; }

    /// <summary>Nobody answers for a share that was handed over, so it counts as done in the next frame.</summary>
    public void ExecuteShare(Action? shareAction, Action<NativeShareResult>? onComplete)
    {
        var id = PendingCallbackId = Guid.NewGuid().ToString();
        callbacks[id] = onComplete;
        try
        {
            shareAction?.Invoke();
        }
        catch (Exception exception)
        {
            Log.e($"{platform} Share Error: {exception.Message}");
            OnShareResultFromCallback(id + "|failed");
            return;
        }
        SucceedInNextFrame(id).Forget();
    }

    /// <param name="text">A share's id, "|" and a word for its result. Anything else is ignored.</param>
    public void OnShareResultFromCallback(string? text)
    {
        if (text?.Split('|') is not [var id, var word] || !callbacks.Remove(id, out var callback)) return;
        if (PendingCallbackId == id) PendingCallbackId = null;
        callback?.Invoke(word switch
        {
            "success" => NativeShareResult.Success,
            "cancelled" => NativeShareResult.Cancelled,
            _ => NativeShareResult.Failed,
        });
    }

    public void SimulateShareSuccessIfPending()
    {
        if (PendingCallbackId is { } id) OnShareResultFromCallback(id + "|success");
    }

    protected void ShareText(string text, Action<NativeShareResult>? onComplete) =>
        ExecuteShare(() => OutsideServices.Sharing.Send(platform, text, null), onComplete);

    /// <param name="kind">Names the share in the log.</param>
    protected void ShareImage(string kind, string imagePath, string text, Action<NativeShareResult>? onComplete)
    {
        if (File.Exists(imagePath))
        {
            ExecuteShare(() => OutsideServices.Sharing.Send(platform, text, imagePath), onComplete);
            return;
        }
        Log.e($"{platform} {kind} Share: Image file not found at path: {imagePath}");
        onComplete?.Invoke(NativeShareResult.Failed);
    }

    private async Task SucceedInNextFrame(string id)
    {
        await Wait.NextFrame();
        OnShareResultFromCallback(id + "|success");
    }
}
