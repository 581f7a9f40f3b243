using ZendaFramework;

namespace Cardwise.Server;

internal sealed class ServerTime() : Endpoint(HttpMethod.Get, "/api/common/timestamp/")
{
    public override object Answer(ServerRequest request) => new { timestamp = DateHelper.GetNowTimeStampSec() };
}
