using System.Net;
using System.Text;

namespace MainGame;

public sealed record HTTPResponse(HttpStatusCode StatusCode, string Message, byte[] Data)
{
    public bool IsSuccess => (int)StatusCode is >= 200 and <= 299 or 304;

    public string DataAsText => Encoding.UTF8.GetString(Data);
}
