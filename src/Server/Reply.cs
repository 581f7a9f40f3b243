namespace Cardwise.Server;

/// <summary>The envelope of every answer. The names are those of its text.</summary>
internal sealed record Reply(int code, string st, string message, object? result)
{
    public const int Success = 200;
}
