using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>A photo at full size with a line about it.</summary>
public abstract class JournalPhotoPopup : AbstractPanel
{
    /// <summary>At this scale a middle or small photo fills the frame, as a big one does at 1.</summary>
    public const float SmallScale = 1.6f;

    [Bound("Dim")] private readonly MyButton mask = null!;
    [Bound("Sheet/Print/Picture")] private readonly JournalPhoto imgContent = null!;
    [Bound] private readonly MyText des = null!;

    [field: Bound("Sheet/btnConfirm")] public MyButton btnConfirm { get; } = null!;

    /// <param name="Photo">Its name.</param>
    /// <param name="Scale">1 for a big photo, <see cref="SmallScale"/> for the others.</param>
    public readonly record struct Subject(string Photo, string Title, string Description, float Scale);

    protected override void AddEvent()
    {
        base.AddEvent();
        OnClick(mask, CloseSelfPanel);
        OnClick(btnConfirm, CloseSelfPanel);
    }

    /// <summary>False when the arguments name no photo.</summary>
    protected bool ShowPhoto(object?[]? args)
    {
        if (args is not [string photo, _, string description, ..]) return false;
        (imgContent.Photo, des.Value) = (photo, description);
        // A photo is painted as large as it is shown, which keeps a small one sharp.
        var share = ListHelper.TryGet(args, 3, 0f) / (photo.Contains("_big_", StringComparison.Ordinal) ? 1 : SmallScale);
        imgContent.Node.Scale = new(share);
        return true;
    }
}
