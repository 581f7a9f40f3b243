using System.Globalization;

namespace MainGame;

/// <remarks>The two reminders on the home screen that a run can begin. Each comes anew every day and after every rest.</remarks>
public sealed partial class IslandRushModel
{
    public void CheckAndRefreshRedDotDaily()
    {
        var today = ZoneTime.ToString("yyyyMMdd", CultureInfo.InvariantCulture);
        if (today == Record.lastRedDotRefreshDate) return;
        Record.lastRedDotRefreshDate = today;
        Record.redDotDismissedForCurrentSession = false;
        Record.showStartBubbleForCurrentSession = true;
        Record.SetDataDirty();
    }

    /// <summary>Only for a player who has raced before.</summary>
    public bool ShouldShowRedDot()
    {
        CheckAndRefreshRedDotDaily();
        return CanParticipate() && Record.totalParticipations > 0 && !Record.redDotDismissedForCurrentSession;
    }

    public void DismissRedDot()
    {
        Record.redDotDismissedForCurrentSession = true;
        Record.SetDataDirty();
    }

    public bool ShouldShowStartBubble()
    {
        CheckAndRefreshRedDotDaily();
        return CanParticipate() && Record.showStartBubbleForCurrentSession;
    }

    public void SetStartBubbleShown()
    {
        Record.showStartBubbleForCurrentSession = false;
        Record.SetDataDirty();
    }
}
