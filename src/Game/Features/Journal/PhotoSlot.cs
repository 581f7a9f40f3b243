namespace MainGame;

/// <summary>A place for a photo on a page.</summary>
/// <param name="Type">The photo's size.</param>
/// <param name="Index">Which of that size, from 1.</param>
public readonly record struct PhotoSlot(PhotoType Type, int Index)
{
    /// <summary>Where a page's layout keeps the place: "Small/2".</summary>
    public string Path => $"{Type}/{Index}";

    /// <summary>"MountFuji_small_2".</summary>
    public string GetPictureName(string source) => $"{source}_{JournalData.GetPhotoId(Type, Index)}";

    public string GetDescriptionKey(string source) => $"{source}_desc_{JournalData.GetPhotoId(Type, Index)}";
}
