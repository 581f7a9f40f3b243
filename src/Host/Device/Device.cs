using System.Diagnostics;
using System.Globalization;
using System.Net.NetworkInformation;
using System.Reflection;

namespace Cardwise.Host;

/// <summary>What the game asks about the machine it runs on, and asks of it.</summary>
public static class Device
{
    /// <summary>Of a desktop screen that is not scaled.</summary>
    internal const float PlainDpi = 96;

    private const string IdKey = "device-id";
    private const long NetworkAnswerLasts = 2000;

    private static string? id;
    private static string? idFolder;
    private static bool hasNetwork;
    private static long networkAsked = -NetworkAnswerLasts;

    /// <summary>A random name for this installation. It is made once and stored; where storing fails it lasts as long as the program.</summary>
    public static string Id
    {
        get
        {
            if (id != null && idFolder == PrivateFolder.Path) return id;
            idFolder = PrivateFolder.Path;
            id = Preferences.GetText(IdKey);
            if (id.Length > 0) return id;
            id = Guid.NewGuid().ToString("N");
            Preferences.SetText(IdKey, id);
            Preferences.Save();
            return id;
        }
    }

    /// <summary>From now on this is another installation.</summary>
    public static void ForgetId()
    {
        Preferences.Remove(IdKey);
        Preferences.Save();
        id = null;
    }

    /// <summary>That of all programs here, such as "1.4.0". Directory.Build.props says it.</summary>
    public static string Version { get; } = typeof(Device).Assembly.GetName().Version!.ToString(3);

    /// <summary>The language that the player's system speaks. The process itself always formats in the same way.</summary>
    public static CultureInfo Locale { get; set; } = CultureInfo.CurrentUICulture;

    /// <summary>Two letters, such as "DE"; empty when the system does not say.</summary>
    public static string Country
    {
        get
        {
            if (Locale.IsNeutralCulture || Locale.Name.Length == 0) return "";
            var region = new RegionInfo(Locale.Name).TwoLetterISORegionName;
            return region.Length == 2 ? region : "";
        }
    }

    /// <summary>Pixels to an inch, as the system reckons them on the window's screen. Never 0.</summary>
    public static float Dpi { get; internal set; } = PlainDpi;

    public static Reachability Reachability { get; set; }

    /// <summary>The game's server stands on another machine. As long as it does not, no network is missed.</summary>
    public static bool NeedsNetwork { get; set; }

    public static bool IsOnline => Reachability switch
    {
        Reachability.On => true,
        Reachability.Off => false,
        _ => !NeedsNetwork || HasNetwork(),
    };

    /// <summary>How a web address is opened. Without a window it is only noted.</summary>
    public static Action<string> Browser { get; set; } = address => Process.Start(new ProcessStartInfo(address) { UseShellExecute = true })?.Dispose();

    /// <summary>Puts a text into the player's clipboard; false when that fails, as it does without a window.</summary>
    public static Func<string, bool> Clipboard { get; set; } = static _ => false;

    /// <summary>The text in the player's clipboard; empty when there is none.</summary>
    public static Func<string> ClipboardText { get; set; } = static () => "";

    /// <summary>Where the player keeps his pictures. It need not exist yet.</summary>
    public static string PicturesFolder => ChosenPicturesFolder
        ?? (Environment.GetFolderPath(Environment.SpecialFolder.MyPictures, Environment.SpecialFolderOption.DoNotVerify) is { Length: > 0 } usual
            ? usual
            : PrivateFolder.Combine("pictures"));

    internal static string? ChosenPicturesFolder { get; set; }

    /// <summary>The last trembling that was asked for. Desktop machines stay still.</summary>
    public static Vibration? LastVibration { get; private set; }

    /// <summary>Shows a page in the player's browser. Anything but a web or mail address is refused; false when nothing was opened.</summary>
    public static bool OpenAddress(string address)
    {
        if (!Uri.TryCreate(address, UriKind.Absolute, out var uri) || uri.Scheme is not ("https" or "http" or "mailto"))
        {
            HostLog.Warning($"'{address}' is no web address and is not opened.");
            return false;
        }

        try
        {
            Browser(uri.AbsoluteUri);
            return true;
        }
        catch (Exception exception)
        {
            HostLog.Warning($"No program here opens {uri.AbsoluteUri}: {exception.Message}");
            return false;
        }
    }

    public static void Vibrate(Vibration vibration) => LastVibration = vibration;

    /// <summary>Starts another copy of this program with the same options. To be called when everything else is done.</summary>
    public static void StartProgramAgain()
    {
        var options = Environment.GetCommandLineArgs();
        // Run by the shared runtime, the first argument is the program's file and not an option.
        var isHosted = Path.GetFileNameWithoutExtension(Environment.ProcessPath) == "dotnet";
        Process.Start(Environment.ProcessPath!, options.Skip(isHosted ? 0 : 1))?.Dispose();
    }

    private static bool HasNetwork()
    {
        var now = Environment.TickCount64;
        if (now - networkAsked < NetworkAnswerLasts) return hasNetwork;
        networkAsked = now;
        return hasNetwork = NetworkInterface.GetIsNetworkAvailable();
    }
}
