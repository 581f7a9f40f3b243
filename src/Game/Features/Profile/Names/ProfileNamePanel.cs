/*
 * Takes a name from the input field, stores it in the save data, tells open screens through
 * RefreshProfile and tries to push the profile. If no picture has been chosen yet, it hands over
 * to ProfileHeadPanel with the same type.
 */
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>Asks for the player's name.</summary>
[UIInfoConfig(nameof(ProfileNamePanel))]
public sealed class ProfileNamePanel : AbstractPanel
{
    [Bound] private readonly InputField filed = null!;
    [Bound] private readonly MyButton continueBtn = null!, close = null!, maskBtn = null!;

    private int type;

    private static GameData Player => SaveDataMgr.S.GetGameData();

    /// <inheritdoc cref="ProfileHelper.TryShowSelectHeadOrName"/>
    public static void Open(int type) => UIMgr.S.OpenPanel<ProfileNamePanel>(type);

    protected override void OnPanelOpen(object?[]? args)
    {
        base.OnPanelOpen(args);
        // Falls back to 0 when no argument is given, as when ProfilePanel opens it.
        type = ListHelper.TryGet(args, 0, 0);
        // The ways out show only once a name exists.
        close.Node.Active = maskBtn.Node.Active = !string.IsNullOrEmpty(Player.userName);
        ShowContinue(filed.Value);
        filed.Focus();
    }

    protected override void AddEvent()
    {
        base.AddEvent();
        filed.Changed += ShowContinue;
        filed.Submitted += OnEnter;
        OnClick(close, () => CloseSelfPanel("Close", 0));
        OnClick(maskBtn, () => CloseSelfPanel("Close", 0));
        OnClick(continueBtn, OnContinueBtn);
    }

    private void ShowContinue(string name) => continueBtn.SetColor(name == "" ? "grey" : "green");

    private void OnEnter()
    {
        if (filed.Value == "") filed.Focus();
        else continueBtn.Click();
    }

    private void OnContinueBtn()
    {
        if (filed.Value == "") return;
        // Spaces alone pass the check above, but close the panel with the stored name untouched.
        if (string.IsNullOrWhiteSpace(filed.Value))
        {
            CloseSelfPanel("Close", 0);
            return;
        }
        Player.SetUserName(filed.Value);
        Player.SetIsSetUserName(true);
        SendEvent(EventID.RefreshProfile);
        // Reads the save data, so it has to follow both setters.
        this.GetSystem<ProfileSystem>().TryPushProfileData();
        // -1 means no picture yet; this panel closes only when the next one has opened.
        if (Player.headId == -1) ProfileHeadPanel.Open(type, whenOpen: _ => CloseSelfPanel("Close", 0));
        else CloseSelfPanel("Close", 0);
    }
}
