using System.Numerics;

namespace Cardwise.Host;

/// <summary>A sprite in the node's rectangle.</summary>
public sealed class Image : Graphic, IPreferredSize
{
    private Sprite? sprite;
    private Borders? borders;
    private bool preservesAspect;
    private bool isGrey;

    public Sprite? Sprite { get => sprite; set => Change(ref sprite, value); }

    /// <summary>The sprite by its name; an empty name shows nothing.</summary>
    public string SpriteName
    {
        get => sprite?.Name ?? "";
        set => Sprite = value.Length == 0 ? null : Sprites.Get(value);
    }

    /// <summary>The parts that are not stretched. Null: as the sprite itself says.</summary>
    public Borders? Borders { get => borders; set => Change(ref borders, value); }

    /// <summary>Shows the picture as large as it fits without distortion, centred.</summary>
    public bool PreservesAspect { get => preservesAspect; set => Change(ref preservesAspect, value); }

    /// <summary>Without colour, as things are shown that cannot be used yet.</summary>
    public bool IsGrey { get => isGrey; set => Change(ref isGrey, value); }

    /// <summary>The share that is shown, from 0 to 1.</summary>
    public float FilledAmount { get; set; } = 1;

    public FillDirection FillDirection { get; set; }

    public Vector2 PreferredSizeFor(float width) => sprite?.Size ?? Vector2.Zero;

    /// <summary>Gives the node the size at which the sprite was drawn.</summary>
    public void UseNativeSize()
    {
        if (sprite != null) Node.Size = sprite.Size;
    }
}
