using Cardwise.Host;
using ZendaFramework;

namespace Cardwise.Server;

/// <summary>Where newer content is downloaded from, if the settings of the server's own copy say so.</summary>
internal sealed class BundleAddress() : Endpoint(HttpMethod.Get, "/api/data/bundle_resource/")
{
    public override object Answer(ServerRequest request)
    {
        request.Query.Require("platform", "packageVersion");
        var address = ResUpdateConfig.RES_WEB_URL;
        return address.Length == 0 ? new { } : new { domain = address, path = "", resourceVersion = Device.Version };
    }
}
