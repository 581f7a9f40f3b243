namespace Cardwise.Server;

/// <summary>Says no to a request, with a code and a message for its sender.</summary>
internal sealed class Refusal(int code, string message) : Exception(message)
{
    public const int BadRequest = 400;
    public const int BadSign = 403;
    public const int Unknown = 404;
    public const int Fault = 500;

    public int Code => code;
}
