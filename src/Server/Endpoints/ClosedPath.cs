namespace Cardwise.Server;

/// <summary>Known, and refused to all: these name a player by his id alone, and a public id would open anybody's files.</summary>
internal abstract class ClosedPath(HttpMethod method, string path) : Endpoint(method, path)
{
    public override void Admit(ServerRequest request) => throw Closed;

    public override object Answer(ServerRequest request) => throw Closed;

    private static Refusal Closed => new(Refusal.Forbidden, "this server keeps no files without a login");

    private sealed class ArchiveUpload() : ClosedPath(HttpMethod.Get, "/api/user/data-archive/uploads-pre/");

    private sealed class ArchiveConfirmation() : ClosedPath(HttpMethod.Post, "/api/user/data-archive/uploads-ok/");

    private sealed class ArchiveDownload() : ClosedPath(HttpMethod.Get, "/api/user/data-archive/download-url/");

    private sealed class PictureUpload() : ClosedPath(HttpMethod.Get, "/api/user/common/uploads/");
}
