using Model.Tessel;

namespace UI.Tessel;

/// <summary>A letter on a ground.</summary>
public class LetterTile : UIViewBehaviour
{
    public Group? LetterTileGroup { get; set; }

    public Text LetterText { get; set; } = null!;

    public Image bkgImage { get; set; } = null!;

    public virtual void Setup(char letter, Vector2 scale)
    {
        LetterText.Value = letter.ToString();
        if (letter == BoardData.Empty) SetBlank();
        else SetShown();
    }

    /// <summary>For tiles that look different without a letter.</summary>
    public virtual void SetBlank() { }

    public virtual void SetShown() { }

    /// <summary>For tiles whose look follows a theme.</summary>
    public virtual void OnThemeChanged() { }
}
