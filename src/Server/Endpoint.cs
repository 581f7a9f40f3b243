namespace Cardwise.Server;

/// <summary>Answers one path. A new one is a class of its own and a line in <see cref="GameServer"/>.</summary>
internal abstract class Endpoint(HttpMethod method, string path)
{
    public bool Serves(ServerRequest request) => request.Method == method && request.Path == path;

    /// <summary>Gets ready what takes long, on another thread. The game goes on meanwhile.</summary>
    public virtual Task Prepare() => Task.CompletedTask;

    /// <summary>The result that the reply carries. A <see cref="Refusal"/> says no.</summary>
    public abstract object Answer(ServerRequest request);
}
