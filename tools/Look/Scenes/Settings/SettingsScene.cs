using Cardwise.Host;
using MainGame;
using ZendaFramework;

namespace Cardwise.Look;

/// <summary>The settings and what they lead to, as the home screen opens them.</summary>
public sealed class SettingsScene : Scene
{
    private static readonly Dictionary<string, Action> Panels = new()
    {
        ["settings"] = () => UIMgr.S.OpenPanel<SettingPanel>(),
        ["language"] = () => UIMgr.S.OpenPanel<ChangeLanguagePanel>(),
        ["home"] = OpenHome,
        ["home-changed"] = ChangeAtHome,
        ["delete"] = () => OpenDeletion(),
        ["delete-sure"] = () => OpenDeletion("DeleteBtn"),
        ["deleting"] = () => OpenDeletion("DeleteBtn", "AcceptBtn", "ContinueBtn"),
    };

    public override string About => "the settings of the home screen";

    public override IReadOnlyList<string> States { get; } = [.. Panels.Keys];

    public override float Seconds => 6;

    public override void Build(Node root, LookOptions options)
    {
        AddLand(root);
        ResMgr.S.Init();
        Panels[options.State.Length > 0 ? options.State : States[0]]();
    }

    private static void OpenHome()
    {
        SaveDataMgr.S.GetData<LevelsData>().SetCurLevel(72);
        GuideHelper.ForceSkipGuide();
        AppLoader.Begin();
        ZendaFramework.Timer.S.Post2Scale(_ => UIMgr.S.OpenPanel<SettingPanel>(), 3);
    }

    /// <summary>Everything was drawn in the first language and shows the second one.</summary>
    private static void ChangeAtHome()
    {
        SaveDataMgr.S.GetData<LevelsData>().SetCurLevel(72);
        GuideHelper.ForceSkipGuide();
        AppLoader.Begin();
        ZendaFramework.Timer.S.Post2Scale(_ => UIMgr.S.OpenPanel<ChangeLanguagePanel>(panel => panel.RegisterOpenAction(() =>
        {
            panel.Node.FindBelow("EsBtn")!.Get<Toggle>()!.IsOn = true;
            panel.Node.FindBelow("ConfirmBtn")!.Get<MyButton>()!.Click();
        })), 4);
        ZendaFramework.Timer.S.Post2Scale(_ => UIMgr.S.ClosePanel<SettingPanel>(), 5);
    }

    private static void OpenDeletion(params string[] taps) => UIMgr.S.OpenPanel<DeleteAccountPanel>(panel => panel.RegisterOpenAction(() =>
    {
        foreach (var name in taps)
        {
            var node = panel.Node.FindBelow(name)!;
            if (node.Get<Toggle>() is { } tick) tick.IsOn = true;
            else node.Get<MyButton>()!.Click();
        }
    }));
}
