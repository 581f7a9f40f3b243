using Cardwise.Host;

namespace ZendaFramework;

/// <summary>A message with a picture, whose sprite is the third argument.</summary>
[UIInfoConfig(nameof(PublicMessageIconPanel))]
public sealed class PublicMessageIconPanel : PublicMessagePanel
{
    [Bound] private readonly Image icon = null!;

    protected override void OnPanelOpen(object?[]? args)
    {
        base.OnPanelOpen(args);
        icon.SpriteName = ListHelper.TryGet(args, 2, "");
        icon.UseNativeSize();
    }
}
