namespace MainGame;

/// <summary>What the player was shown about the shelf.</summary>
public sealed partial class BookShelfData
{
    /// <summary>The home screen's book shelf has never been pressed.</summary>
    public bool isFristClick { get; set; } = true;

    /// <summary>The hint about many waiting rewards was shown.</summary>
    public bool isTwentyGuide { get; set; }

    public bool isGuideClaimLostWord { get; set; }

    public bool isGuideClaimLostWordInBookPanel { get; set; }

    public bool isGuideLostWordBtn { get; set; }

    /// <summary>Books of an older version were repaired.</summary>
    public bool fixedBookShelf { get; set; }

    public void SetFristClick(bool isFirst) => isFristClick = Changed(isFirst);

    public void SetIsTwentyGuide(bool isShown) => isTwentyGuide = Changed(isShown);

    public void SetIsGuideClaimLostWord(bool isShown) => isGuideClaimLostWord = Changed(isShown);

    public void SetIsGuideClaimLostWordInBookPanel(bool isShown) => isGuideClaimLostWordInBookPanel = Changed(isShown);

    public void SetIsGuideLostWordBtn(bool isShown) => isGuideLostWordBtn = Changed(isShown);

    public void SetFixedBookShelf(bool isFixed) => fixedBookShelf = Changed(isFixed);
}
