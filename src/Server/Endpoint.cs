namespace Cardwise.Server;

/// <summary>
/// Answers one signed path with a result in the envelope. A new one is a class of its own, which <see cref="GameServer"/> finds, and
/// a line in the tests' table of cases. One instance serves many threads at once.
/// </summary>
internal abstract class Endpoint(HttpMethod method, string path)
{
    public string Method => method.Method;

    public string Path => path;

    /// <summary>Those that write wait for their turn without holding a thread, so that reads stay fast.</summary>
    public virtual bool Writes => method != HttpMethod.Get;

    /// <summary>Those that reckon for long wait for their turn too, or they would take the processors from all others.</summary>
    public virtual bool IsSlow => false;

    public virtual int LongestBody => 256 * 1024;

    /// <summary>The parameter that names the player, where only he may ask and has to show his token.</summary>
    protected virtual string? Owner => null;

    protected virtual bool NeedsFreshStamp => true;

    /// <summary>Refuses whoever may not ask. The body has not been read yet.</summary>
    public virtual void Admit(ServerRequest request)
    {
        request.CheckSign();
        if (NeedsFreshStamp) request.CheckStamp();
        if (Owner != null) PlayerTokens.Check(request, request.Query.GetPlayer(Owner));
    }

    /// <summary>The result that the reply carries. A <see cref="Refusal"/> says no.</summary>
    public abstract object Answer(ServerRequest request);

    /// <summary>Removes what it has stored about a player who deletes his progress.</summary>
    public virtual void Forget(GameServer server, string player)
    {
    }

    public virtual Reply Wrap(object result) => Reply.InEnvelope(Reply.Success, "", result);

    public virtual Reply Wrap(Refusal refusal) => refusal.ToReply();
}
