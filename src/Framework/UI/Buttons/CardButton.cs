using Cardwise.Host;

namespace ZendaFramework;

/// <summary>The button of a letter card: still under the finger, and code can tap it too.</summary>
public sealed class CardButton : Button, IClickHandler
{
    public bool HearsDoubleClicks { get; set; }

    public void AddClickListener(Action listener) => Clicked += listener;

    /// <summary>The one thing that happens as soon as the card is pressed.</summary>
    public void AddPointerDownListener(Action onPointerDown) => PressAction = onPointerDown;

    /// <summary>As if the card had been tapped, even while it takes no taps.</summary>
    public void Invoke()
    {
        RaiseClicked();
        PressAction?.Invoke();
    }

    public void RemoveAllListeners()
    {
        ClearClicked();
        PressAction = null;
    }
}
