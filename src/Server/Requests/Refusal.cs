namespace Cardwise.Server;

/// <summary>Says no to a request, with a code and a message for its sender.</summary>
internal sealed class Refusal(int code, string message) : Exception(message)
{
    public const int BadRequest = 400;
    public const int BadToken = 401;

    /// <summary>A wrong sign, stamp or ticket, or something that nobody may ask.</summary>
    public const int Forbidden = 403;

    public const int Unknown = 404;
    public const int Taken = 409;
    public const int TooLarge = 413;
    public const int TooMany = 429;
    public const int Fault = 500;
    public const int Full = 507;

    public int Code => code;

    /// <summary>Limits are told by the HTTP status, which proxies understand too; everything else in the envelope.</summary>
    public Reply ToReply() => code is TooLarge or TooMany ? Reply.Bare(code) : Reply.InEnvelope(code, Message, null);
}
