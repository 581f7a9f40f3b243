namespace Cardwise.Server;

/// <summary>Tells whoever is logged in where his copy is put or fetched.</summary>
internal abstract class CopyAddresses(string path) : Endpoint(HttpMethod.Get, path)
{
    /// <summary>Each address has a new ticket.</summary>
    public override bool Writes => true;

    public override void Admit(ServerRequest request)
    {
        base.Admit(request);
        CloudLogin.GetAccount(request);
    }

    private sealed class Upload() : CopyAddresses("/api/user/user-archive/uploads-pre/")
    {
        public override object Answer(ServerRequest request)
        {
            var account = CloudLogin.GetAccount(request);
            return new
            {
                presigned_url = CopyFile.MakeAddress(request.Server, HttpMethod.Put, account),
                download_url = CopyFile.MakeAddress(request.Server, HttpMethod.Get, account),
            };
        }
    }

    /// <summary>Success with an empty address is the one way to say that there is no copy: no refusal may be taken for that.</summary>
    private sealed class Download() : CopyAddresses("/api/user/user-archive/download-url/")
    {
        public override object Answer(ServerRequest request)
        {
            var account = CloudLogin.GetAccount(request);
            return new { download_url = CopyFile.Exists(request.Server, account) ? CopyFile.MakeAddress(request.Server, HttpMethod.Get, account) : "" };
        }
    }
}
