/*
 * Lets the player try a name and password as often as he likes. Both buttons lead to Send, which
 * shows the wait, asks AccountRequest, and either sets Account and closes or shows the problem and
 * lets him try again. PasswordLogin waits until Account is set or the panel is gone, and takes the
 * latter for a cancelled login.
 */
using System.Numerics;
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>Asks for the name and the password of an account, old or new, until the server takes them or the player leaves.</summary>
[UIInfoConfig(nameof(LoginPanel))]
public sealed class LoginPanel : AbstractPanel
{
    [Bound] private readonly InputField nameField = null!, passwordField = null!;
    [Bound] private readonly MyButton close = null!, logInBtn = null!, newBtn = null!;
    [Bound] private readonly MyText problem = null!;
    [Bound] private readonly Node note = null!, waiting = null!;

    private bool isLeaving;

    /// <summary>Null until the server has said yes.</summary>
    public Account? Account { get; private set; }

    protected override void OnPanelOpen(object?[]? args)
    {
        base.OnPanelOpen(args);
        nameField.Focus();
    }

    protected override void AddEvent()
    {
        base.AddEvent();
        nameField.Submitted += passwordField.Focus;
        // Enter in the second field logs in to an existing account; a new one takes a click on its
        // own button.
        passwordField.Submitted += () => logInBtn.Click();
        OnClick(logInBtn, () => Send(isNew: false).Forget());
        OnClick(newBtn, () => Send(isNew: true).Forget());
        OnClick(close, Leave);
    }

    private async Task Send(bool isNew)
    {
        // The visible wait doubles as the lock against a second request. Showing a problem hides
        // it and so opens the lock; after a success it stays shut.
        if (waiting.Active) return;
        Show(waiting);
        var (account, reason) = await AccountRequest.Send(nameField.Value, passwordField.Value, isNew);
        // A reply that comes after the player has left is dropped, so Account stays null and the
        // login counts as cancelled.
        if (!IsAlive || isLeaving) return;
        Account = account;
        if (account != null)
        {
            Leave();
            return;
        }
        problem.SetKeyValue(reason);
        Show(problem.Node);
        // Ends a shake that is still running at its final position, so that quick failures do not
        // start the next one from an offset.
        problem.Node.KillTweens(complete: true);
        problem.Node.PunchPosition(new Vector2(14, 0), 0.35f);
        (reason == LanguageDefine.login_taken || nameField.Value.Trim() == "" ? nameField : passwordField).Focus();
    }

    /// <summary>The three share one place under the fields.</summary>
    private void Show(Node shown)
    {
        foreach (var part in (Node[])[note, waiting, problem.Node]) part.Active = part == shown;
    }

    private void Leave()
    {
        isLeaving = true;
        CloseSelfPanel("Close", 0);
    }
}
