/*
 * Shows a taken photo enlarged under its title, with the subject passed as loose panel arguments
 * that are read back by position.
 */
using ZendaFramework;

namespace MainGame;

/// <summary>A closer look at a photo of the page.</summary>
[UIInfoConfig(nameof(JournalPhotoPreviewPanel))]
public sealed class JournalPhotoPreviewPanel : JournalPhotoPopup
{
    [Bound("Sheet/Ribbon/Label")] private readonly MyText title = null!;
    [Bound("Sheet/Close")] private readonly MyButton closeBtn = null!;

    /// <summary>
    /// The order is fixed: ShowPhoto reads arguments 0, 2 and 3, and OnPanelOpen takes the title
    /// from 1.
    /// </summary>
    public static void Open(Subject shown) =>
        UIMgr.S.OpenPanel<JournalPhotoPreviewPanel>(shown.Photo, shown.Title, shown.Description, shown.Scale);

    protected override void OnPanelOpen(object?[]? args)
    {
        base.OnPanelOpen(args);
        if (ShowPhoto(args)) title.Value = ListHelper.TryGet(args, 1, "");
    }

    protected override void AddEvent()
    {
        base.AddEvent();
        OnClick(closeBtn, CloseSelfPanel);
    }
}
