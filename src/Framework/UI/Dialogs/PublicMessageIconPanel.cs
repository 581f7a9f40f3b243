/*
 * Adds a picture to the message panel, which fills in the words and handles the buttons; Open here
 * sets no answer callback.
 */
using Cardwise.Host;

namespace ZendaFramework;

/// <summary>A message with a picture.</summary>
[UIInfoConfig(nameof(PublicMessageIconPanel))]
public sealed class PublicMessageIconPanel : PublicMessagePanel
{
    [Bound] private readonly Image icon = null!;

    public static void Open(string title, string words, string sprite) => UIMgr.S.OpenPanel<PublicMessageIconPanel>(title, words, sprite);

    protected override void OnPanelOpen(object?[]? args)
    {
        base.OnPanelOpen(args);
        icon.SpriteName = ListHelper.TryGet(args, 2, "");
        // Comes after the sprite is set, so the size follows the new picture.
        icon.UseNativeSize();
    }
}
