using System.Globalization;
using System.Numerics;
using Cardwise.Host;

namespace ZendaFramework;

/// <summary>Takes pictures of what is on the screen and keeps them in the player's folder.</summary>
public static class CaptureHelper
{
    public static string persistentDataPath4Capture => Directory.CreateDirectory(Path.Combine(PrivateFolder.Path, "Capture")).FullName;

    /// <summary>The same file for the same name, whatever characters that has.</summary>
    public static string GetTextureSavePath(string prefixName) =>
        Path.Combine(persistentDataPath4Capture, UIDataTable.IdOf(prefixName).ToString(CultureInfo.InvariantCulture) + ".jpg");

    /// <summary>Another file in every frame.</summary>
    public static string GetTextureSavePath(Node view) => GetTextureSavePath(FormattableString.Invariant($"{view.Name}{Engine.Current.Clock.FrameCount}"));

    /// <summary>Saves pixels of the window, counted from its lower left corner, at this frame's end. An earlier picture of that name is replaced.</summary>
    /// <param name="callBack">Hears whether the file was written, and its path.</param>
    public static async Task CaptureScreenTexture(string prefixName, int capX, int capY, int width, int height, Action<bool, string>? callBack)
    {
        await Wait.EndOfFrame();
        var path = GetTextureSavePath(prefixName);
        var isSaved = TrySave(Take(Engine.Current.Root), path, new Rect(capX, capY, width, height));
        callBack?.Invoke(isSaved, path);
    }

    /// <summary>The same for what lies between two nodes.</summary>
    public static Task CaptureAsUIArea(string prefixName, Node leftBottom, Node topRight, Action<bool, string>? callBack)
    {
        var scaler = Engine.Current.Scaler;
        var (low, high) = (scaler.ToPixel(leftBottom.Position), scaler.ToPixel(topRight.Position));
        return CaptureScreenTexture(prefixName, (int)low.X, (int)(scaler.Pixels.Y - low.Y), (int)(high.X - low.X), (int)(low.Y - high.Y), callBack);
    }

    /// <summary>Takes a picture of a node with all below it at this frame's end.</summary>
    /// <param name="listener">Gets the picture, and its file or an empty text when none was written.</param>
    public static async Task Capture(Node? view, bool autoSave, Action<Sprite, string>? listener)
    {
        if (view == null || listener == null) return;
        await Wait.EndOfFrame(view);
        var picture = Take(view);
        var path = autoSave ? GetTextureSavePath(view) : "";
        var isSaved = autoSave && TrySave(picture, path, null);
        if (isSaved) Log.log("Success Save Capture to:" + path);
        listener(picture, isSaved ? path : "");
    }

    private static Sprite Take(Node view)
    {
        var pixels = Vector2.Max(Vector2.One, Vector2.Round(view.Size * Engine.Current.Scaler.PixelsPerUnit));
        return Snapshot.TakeSprite(view.Name, view, (int)pixels.X, (int)pixels.Y);
    }

    private static bool TrySave(Sprite picture, string path, Rect? part)
    {
        try
        {
            Snapshot.SaveJpeg(picture, path, part);
            return true;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            HostLog.Error(path, exception);
            return false;
        }
    }
}
