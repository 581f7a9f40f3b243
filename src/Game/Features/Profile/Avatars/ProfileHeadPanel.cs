/*
 * Lets the player pick one of the pictures laid out in the panel, then saves it and moves on.
 * Select only remembers and marks the choice; nothing is stored until OnUseBtn, which saves, tells
 * the listeners, pushes the profile and closes. The type from Open then decides where he goes
 * next.
 */
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>A player's first choice of a picture.</summary>
[UIInfoConfig(nameof(ProfileHeadPanel))]
public sealed class ProfileHeadPanel : AbstractPanel
{
    [Bound] private readonly MyButton continueBtn = null!;
    [Bound] private readonly Node heads = null!, selectGo = null!;

    /// <summary>
    /// -1 means that nothing is chosen yet; OnUseBtn does nothing until Select has replaced it.
    /// </summary>
    private int headId = -1;
    private int type;

    /// <inheritdoc cref="ProfileHelper.TryShowSelectHeadOrName"/>
    public static void Open(int type, Action<AbstractPanel>? whenOpen = null) => UIMgr.S.OpenPanel<ProfileHeadPanel>(whenOpen, type);

    protected override void OnPanelOpen(object?[]? args)
    {
        base.OnPanelOpen(args);
        type = ListHelper.TryGet(args, 0, 0);
        continueBtn.SetColor("grey");
        var choices = heads.AllBelow<PlayerHeadItem>();
        for (var i = 0; i < choices.Count; i++)
        {
            // The place in the layout is the picture's id, so the third item offers id 2 and
            // moving nodes changes what they offer. The copies are needed because the listeners
            // would otherwise share i, which equals choices.Count by the time of a tap.
            var (id, choice) = (i, choices[i]);
            choice.SetHeadById(id);
            choice.SetFrameById(SaveDataMgr.S.GetGameData().headFrameId);
            choice.AddListener(() => Select(id, choice.Node));
        }
    }

    protected override void AddEvent()
    {
        base.AddEvent();
        OnClick(continueBtn, OnUseBtn);
    }

    private void Select(int id, Node choice)
    {
        headId = id;
        selectGo.Active = true;
        selectGo.Position = choice.Position;
        continueBtn.SetColor("green");
    }

    private void OnUseBtn()
    {
        if (headId == -1) return;
        SaveDataMgr.S.GetGameData().SetHeadId(headId);
        SendEvent(EventID.RefreshProfile);
        this.GetSystem<ProfileSystem>().TryPushProfileData();
        CloseSelfPanel();
        // Any type other than 1, 2 or 3 just leaves the panel closed.
        switch (type)
        {
            case 1: UIMgr.S.OpenPanel<ProfilePanel>(); break;
            case 2: new TriggerHomePanel_dc().Send(); break;
            case 3: SendEvent(EventID.TriggerHomePanel_IslandRush); break;
        }
    }
}
