using ZendaFramework;

namespace MainGame;

/// <summary>The badge on the submit button. Hearts go in twos: it says how many of them are in the tray.</summary>
public sealed class GamePanel_SubmitHeart : MyBehaviour
{
    public void VisAble(bool bol, int count)
    {
        if (bol && count > 0) Show(count);
        else Hide();
    }

    public void Show(int count)
    {
        Node.Active = true;
        Node.Find<MyText>("+SubmitHeartText")!.Value = $"{count}/2";
    }

    public void Hide() => Node.Active = false;
}
