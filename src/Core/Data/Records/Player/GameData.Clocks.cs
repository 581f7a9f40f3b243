using ZendaFramework;

namespace MainGame;

/// <remarks>What the device's clock and the server's have shown, in UTC.</remarks>
public sealed partial class GameData
{
    /// <summary>The last moment of play. It changes in every frame and is written with what else has changed.</summary>
    public DateTime deviceClockSeen { get; set; }

    /// <inheritdoc cref="deviceClockSeen"/>
    public DateTime serverClockSeen { get; set; }

    /// <summary>The latest last.</summary>
    public List<ClockSetback> deviceClockSetbacks { get; set; } = [];

    /// <inheritdoc cref="deviceClockSetbacks"/>
    public List<ClockSetback> serverClockSetbacks { get; set; } = [];

    /// <summary>For a save from before they were kept.</summary>
    private void FillClocks()
    {
        if (deviceClockSeen != default) return;
        deviceClockSeen = serverClockSeen = DateHelper.GetUTCZoneDateTimeFromStampSec(lastOpenTimeStamp / 1000);
        lastGivenDay = Changed(lastRefreshTime);
    }
}
