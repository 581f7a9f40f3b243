using System.Net;
using System.Text;
using System.Text.Json;

namespace MainGame;

public sealed record HTTPResponse(HttpStatusCode StatusCode, string Message, byte[] Data)
{
    public bool IsSuccess => (int)StatusCode is >= 200 and <= 299 or 304;

    public string DataAsText => Encoding.UTF8.GetString(Data);

    /// <summary>The code in the envelope of the game's server; null for any other text.</summary>
    public int? GetCode()
    {
        try
        {
            using var reply = JsonDocument.Parse(Data);
            return reply.RootElement.TryGetProperty("code", out var code) && code.TryGetInt32(out var number) ? number : null;
        }
        catch (Exception exception) when (exception is JsonException or InvalidOperationException)
        {
            return null;
        }
    }
}
