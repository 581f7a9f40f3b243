namespace Cardwise.Server;

/// <summary>Known, and refused to all: the game shares pictures without a server, and this one is no place for anybody's files.</summary>
internal sealed class PictureAddress() : Endpoint(HttpMethod.Get, "/api/user/common/uploads/")
{
    private static Refusal Closed => new(Refusal.Forbidden, "this server keeps no pictures");

    public override void Admit(ServerRequest request) => throw Closed;

    public override object Answer(ServerRequest request) => throw Closed;
}
