using System.Net;
using System.Text;
using ZendaFramework;

namespace MainGame;

public sealed record HTTPResponse(HttpStatusCode StatusCode, string Message, byte[] Data)
{
    public bool IsSuccess => (int)StatusCode is >= 200 and <= 299 or 304;

    public string DataAsText => Encoding.UTF8.GetString(Data);

    /// <summary>The code in the envelope of the game's server; null for any other text.</summary>
    public int? GetCode() => JsonHelper.ToObject<Respond<object>>(DataAsText)?.code;
}
