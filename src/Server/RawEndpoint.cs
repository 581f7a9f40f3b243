using ZendaFramework;

namespace Cardwise.Server;

/// <summary>
/// Answers an address that the server has handed out itself. There is no sign and no envelope: bytes go out as they are, any other
/// result as JSON, and a refusal is the HTTP status.
/// </summary>
internal abstract class RawEndpoint(HttpMethod method, string path) : Endpoint(method, path)
{
    /// <summary>A longer copy could not be opened again.</summary>
    public override int LongestBody => MemoryZip.MostPacked;

    public abstract override void Admit(ServerRequest request);

    public sealed override Reply Wrap(object result) =>
        result is byte[] bytes ? new Reply(Reply.Success, "application/octet-stream", bytes) : Reply.Json(result);

    public sealed override Reply Wrap(Refusal refusal) => Reply.Bare(refusal.Code);
}
