using ZendaFramework;

namespace MainGame;

/// <summary>The rules of the word missions, which this build has switched off.</summary>
public sealed class DailyTaskSystem : ISystem
{
    /// <summary>How long the day's missions still last.</summary>
    public (string Text, int Seconds) GetNextDailyResetTime()
    {
        var model = this.GetModel<DailyTaskModel>();
        var seconds = (int)(model.GetDailyEndTime() - model.GetServerTime()).TotalSeconds;
        return (DateHelper.FormatLeftTimeTwo(seconds), seconds);
    }

    /// <summary>Shows the progress that was made since the last such scene.</summary>
    public void TriggerToShowTaskPopCard(int scene)
    {
    }
}
