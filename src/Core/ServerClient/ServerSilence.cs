using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>Knows whether the server leaves its questions unanswered. Whoever would only like to have an answer need not wait then.</summary>
public sealed class ServerSilence : TSingleton<ServerSilence>
{
    private const float Patience = 3;

    /// <summary>When the first question was asked since the last answer, by the frame clock; null when none was.</summary>
    private float? askedAt;

    public bool IsSilent => Now - askedAt >= Patience;

    private static float Now => Engine.Current.Clock.UnscaledTime;

    public void OnAsked() => askedAt ??= Now;

    /// <summary>A refused connection is an answer too.</summary>
    public void OnAnswered() => askedAt = null;
}
