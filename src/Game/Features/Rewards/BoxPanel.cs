using ZendaFramework;

namespace MainGame;

/// <summary>A box that opens. Arguments: the box, its look. Whoever opened the screen closes it.</summary>
[UIInfoConfig(nameof(BoxPanel))]
public sealed class BoxPanel : AbstractPanel
{
    /// <summary>Runs when the box is open.</summary>
    public Action? boxOpenCallback { get; set; }
}
