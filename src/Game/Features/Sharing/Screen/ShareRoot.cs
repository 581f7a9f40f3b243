using System.Numerics;
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>Turns a card into a square picture, of the same size in every window. Nothing below it is ever seen on the screen.</summary>
public sealed class ShareRoot : MyBehaviour
{
    private const int Side = 1024;

    private Node? card;
    private Sprite? screenshot;

    /// <summary>Draws a copy of the template without its last child, which belongs to the screen alone.</summary>
    public Sprite CaptureScreenshot(Node? template)
    {
        ReleaseInstance();
        if (template != null)
        {
            card = template.Copy(Node);
            card.Scale = Vector2.One;
            card.Position = Node.Position;
            card.Children[^1].Active = false;
            card.Active = true;
        }
        screenshot = Snapshot.TakeSprite("ScreenshotTexture", Node, Side, Side);
        card?.Active = false;
        return screenshot;
    }

    public Sprite? GetScreenshotTexture() => screenshot;

    /// <summary>Gives up the card and its picture.</summary>
    public void ReleaseInstance()
    {
        if (card == null) return;
        card.Destroy();
        (card, screenshot) = (null, null);
    }

    /// <summary>Writes the picture into the player's data folder and gives it up.</summary>
    public void SaveScreenshotToPNG(string fileName)
    {
        if (screenshot == null) return;
        var path = PrivateFolder.Combine(fileName + ".png");
        Snapshot.Save(screenshot, path);
        Log.i("Screenshot saved to: " + path);
        ReleaseInstance();
    }
}
