namespace Cardwise.Host;

/// <summary>
/// Plays one of its named states at a time. Code polls <see cref="NormalisedTime"/>: a state that does not exist counts as
/// over at once, so that nobody waits for it for ever.
/// </summary>
public sealed class Animator : ClipPlayer
{
    private List<Clip> states = [];

    public IReadOnlyList<Clip> States { get => states; set => states = [.. value]; }

    /// <summary>Played whenever the node wakes, unless another state was asked for while it slept.</summary>
    public string StartState { get; set; } = "";

    public string CurrentState => Current?.Name ?? "";

    /// <summary>Seconds; 0 without a state.</summary>
    public float CurrentLength => Current?.Length ?? 0;

    /// <summary>1 at the end of the state; a repeating one goes on to 2, 3, ...</summary>
    public float NormalisedTime => Progress;

    public bool Has(string state) => states.Exists(clip => clip.Name == state);

    /// <summary>Starts a state from a share of its length; 1 shows its end.</summary>
    public void Play(string state, float normalisedTime = 0)
    {
        if (states.Find(clip => clip.Name == state) is { } clip)
        {
            Begin(clip, normalisedTime, clip.Loops);
            return;
        }
        HostLog.Warning($"{Node.PathName} has no animation state '{state}'.");
        Leave();
    }

    protected internal override void OnEnable()
    {
        base.OnEnable();
        if (Current == null && StartState != "") Play(StartState);
    }

    protected internal override void OnDisable()
    {
        base.OnDisable();
        Leave();
    }
}
