/*
 * Small panels for the manager's tests, each registered under its class name through its
 * attribute. Those derived from NotingPanel write their hooks to one shared list, so a test can
 * check the order of events across several panels.
 */
using Cardwise.Host;

namespace ZendaFramework.Tests;

/// <summary>A panel that notes what happens to it.</summary>
public abstract class NotingPanel : AbstractPanel
{
    /// <summary>
    /// Static, so it has to be cleared between tests, which PanelTest does in its constructor.
    /// </summary>
    public static List<string> Notes { get; } = [];

    public Action? WhenOpened { get; set; }

    protected override void OnUIInit()
    {
        base.OnUIInit();
        Note("init");
    }

    protected override void OnPanelOpen(object?[]? args)
    {
        Note("open " + string.Join(",", args ?? []));
        // Runs after the note, so an opening is recorded even when this hook throws or closes the
        // panel.
        WhenOpened?.Invoke();
    }

    protected override void OnClose() => Note("close");

    public override void OnBecomeHide() => Note("hide");

    /// <summary>
    /// Only the first letter of the class name is written, as in "A open 2", so panels noted
    /// together need different first letters.
    /// </summary>
    protected void Note(string what) => Notes.Add($"{GetType().Name[0]} {what}");
}

[UIInfoConfig(nameof(APanel))]
public sealed class APanel : NotingPanel;

[UIInfoConfig(nameof(BPanel))]
public sealed class BPanel : NotingPanel;

[UIInfoConfig(nameof(CPanel))]
public sealed class CPanel : NotingPanel;

/// <summary>
/// One closed instance is kept alive for the next opening.
/// </summary>
[UIInfoConfig(nameof(DPanel), cacheCount: 1)]
public sealed class DPanel : NotingPanel
{
    protected override void AddEvent() => OnClick(Node.GetOrAdd<Button>(), () => Note("click"));
}

[UIInfoConfig(nameof(EDialog), cacheCount: 1)]
public sealed class EDialog : BaseDialogPanel
{
    protected override void OnUIInit()
    {
        base.OnUIInit();
        animRoot = Node.Find("Inner");
    }
}

/// <summary>A whole screen that fades in over the others.</summary>
[UIInfoConfig(nameof(FScreen))]
public sealed class FScreen : NotingPanel
{
    protected override void OnUIInit()
    {
        base.OnUIInit();
        // Starts unseen. A test raises the alpha to 1 when the screen is meant to show.
        Node.Add(new Group { Alpha = 0 });
    }

    /// <summary>
    /// Does not call the base, so opening this screen leaves no note.
    /// </summary>
    protected override void OnPanelOpen(object?[]? args) => CoverAll().Forget();
}

/// <summary>Its layout does not exist.</summary>
[UIInfoConfig(nameof(MissingPanel))]
public sealed class MissingPanel : NotingPanel;
