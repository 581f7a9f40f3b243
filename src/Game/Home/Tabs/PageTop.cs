using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>The title and the way back of a screen that otherwise is a tab. With the bar of tabs it is not there.</summary>
public sealed class PageTop : MyBehaviour
{
    /// <param name="page">Moves down to make room.</param>
    public void ShowWithoutTabs(Node page, Action goBack)
    {
        if (Switches.IsHomeSwitch) return;
        Node.Active = true;
        Node.Find<MyButton>("BackBtn")!.AddListener(goBack);
        page.AnchoredPosition -= Node.Size with { X = 0 };
    }
}
