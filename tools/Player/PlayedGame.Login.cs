namespace MainGame.Playing;

/// <remarks>The way through the login.</remarks>
public sealed partial class PlayedGame
{
    /// <summary>From the home screen to the login dialog.</summary>
    public void OpenLogin()
    {
        Tap<HomePanel>("FBBtn");
        Tap<SavePanel>("SaveBtn");
        WaitFor<LoginPanel>();
    }

    /// <summary>Fills in the open dialog anew and sends it.</summary>
    public void EnterAccount(string name, string password, bool isNew = false)
    {
        foreach (var (part, text) in new[] { ("NameField", name), ("PasswordField", password) })
        {
            Tap<LoginPanel>(part);
            Step();
            Host.Engine.Keyboard.Focus!.Value = "";
            Host.Type(text);
        }
        Tap<LoginPanel>(isNew ? "NewBtn" : "LogInBtn");
        Step();
    }
}
