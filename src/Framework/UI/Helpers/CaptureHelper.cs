using System.Globalization;
using Cardwise.Host;

namespace ZendaFramework;

/// <summary>Takes pictures of what is on the screen and keeps them in the player's folder.</summary>
public static class CaptureHelper
{
    public static string persistentDataPath4Capture => Directory.CreateDirectory(Path.Combine(PrivateFolder.Path, "Capture")).FullName;

    /// <summary>The same file for the same name, whatever characters that has.</summary>
    public static string GetTextureSavePath(string prefixName) =>
        Path.Combine(persistentDataPath4Capture, UIDataTable.IdOf(prefixName).ToString(CultureInfo.InvariantCulture) + ".png");

    /// <summary>Saves a node with all below it once this frame is drawn; an earlier picture of that name is replaced.</summary>
    /// <returns>The file, or null when it could not be written.</returns>
    public static async Task<string?> CaptureAsUIArea(string prefixName, Node area)
    {
        await Wait.EndOfFrame(area);
        var path = GetTextureSavePath(prefixName);
        try
        {
            Snapshot.Save(area, path, Engine.Current.Scaler.PixelsPerUnit);
            return path;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            HostLog.Error(path, exception);
            return null;
        }
    }
}
