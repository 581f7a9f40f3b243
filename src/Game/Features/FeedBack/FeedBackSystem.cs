using System.Globalization;
using System.Text.Json;
using Cardwise.Host;

namespace MainGame;

/// <summary>Passes on what players write to the makers of the game.</summary>
public sealed class FeedBackSystem : ISystem
{
    private const int LongestContent = 500;

    /// <summary>Takes a message and tells whether it arrived. Without a server it is kept beside the player's data.</summary>
    public Func<FeedBack, Task<bool>> Sender { get; set; } = Keep;

    public Task<bool> SendFeedBack(FeedBack feedBack) =>
        Sender(feedBack with { Content = feedBack.Content[..Math.Min(feedBack.Content.Length, LongestContent)] });

    private static async Task<bool> Keep(FeedBack feedBack)
    {
        try
        {
            var folder = Directory.CreateDirectory(Path.Combine(PrivateFolder.Path, "feedback")).FullName;
            var name = Engine.Current.Clock.UtcNow.ToString("yyyyMMdd-HHmmss-fff", CultureInfo.InvariantCulture);
            await File.WriteAllTextAsync(Path.Combine(folder, name + ".json"), JsonSerializer.Serialize(feedBack));
            return true;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            HostLog.Error("feedback", exception);
            return false;
        }
    }
}
