/*
 * Builds replies either as a bare status with no body or as UTF-8 JSON, which envelopes also pass
 * through.
 */
using System.Text;
using Newtonsoft.Json;

namespace Cardwise.Server;

/// <summary>What goes back, with its HTTP status.</summary>
public sealed record Reply(int Status, string? ContentType, byte[] Body)
{
    public const int Success = 200;

    internal static Reply Bare(int status) => new(status, null, []);

    internal static Reply Json(object value) =>
        new(Success, "application/json; charset=utf-8", Encoding.UTF8.GetBytes(JsonConvert.SerializeObject(value)));

    /// <summary>
    /// The HTTP status stays 200 even for a refusal: code 404 appears only inside the body.
    /// </summary>
    internal static Reply InEnvelope(int code, string message, object? result) => Json(new { code, st = "", message, result });
}
