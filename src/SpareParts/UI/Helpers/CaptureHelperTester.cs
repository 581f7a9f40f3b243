using Cardwise.Host;

namespace ZendaFramework;

/// <summary>Shows a picture of the whole interface in the image beside it, to see that capturing works.</summary>
public sealed class CaptureHelperTester : Component
{
    protected override void OnCreate() => CaptureHelper.Capture(UIMgr.S.uiRoot.Node, autoSave: false, (picture, _) => Get<Image>()?.Sprite = picture).Forget();
}
