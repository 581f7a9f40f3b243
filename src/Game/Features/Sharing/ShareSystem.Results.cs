/*
 * Translates what the platforms answer into ShareResult and writes dialog answers into the log.
 * Share in the sending half uses ConvertNativeShareResult for each answer of a helper.
 */
using ZendaFramework;

namespace MainGame;

/// <remarks>What others say about a share, in the game's own terms.</remarks>
public sealed partial class ShareSystem
{
    /// <summary>
    /// Goes by name because the numbers differ: a native 1 is Failed, while 1 in ShareResult is
    /// Cancelled. An unknown number such as 7 counts as Failed.
    /// </summary>
    public static ShareResult ConvertNativeShareResult(int result) => (NativeShareResult)result switch
    {
        NativeShareResult.Success => ShareResult.Success,
        NativeShareResult.Cancelled => ShareResult.Cancelled,
        _ => ShareResult.Failed,
    };

    /// <summary>Both platforms answer in the same numbers.</summary>
    public static ShareResult ConvertInstagramShareResult(int result) => ConvertNativeShareResult(result);

    /// <summary>
    /// The first match wins, so a cancelled answer stays Cancelled even with an error text. An
    /// answer with neither is a success, even without a RawResult.
    /// </summary>
    public static ShareResult GetShareResult(ShareDialogResult? result) => result switch
    {
        { Cancelled: true } => ShareResult.Cancelled,
        null or { Error.Length: > 0 } => ShareResult.Failed,
        _ => ShareResult.Success,
    };

    /// <summary>Writes the answer into the log.</summary>
    public static void HandleResult(ShareDialogResult? result)
    {
        if (result == null)
        {
            GameLog.log_Share("Null Response\n");
            return;
        }
        // Here the error text is asked for before Cancelled.
        if (!string.IsNullOrEmpty(result.Error)) Tell("Error", result.Error);
        else if (result.Cancelled) Tell("Cancelled", result.RawResult);
        else if (!string.IsNullOrEmpty(result.RawResult)) Tell("Success", result.RawResult);
        else Log.logRed("Empty Response\n");
        GameLog.log_Share(result);

        static void Tell(string outcome, string? details)
        {
            GameLog.log_Share($"{outcome} - Check log for details");
            GameLog.log_Share($"{outcome} Response:\n{details}");
        }
    }
}
