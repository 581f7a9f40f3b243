/*
 * Remembers one-time steps of the daily challenge in two ways: single flags that hold for all
 * boards, and maps that hold an entry per board day. Setters pass each new value through Changed
 * as they store it. Getters leave the maps as they are and read a day without an entry as false.
 */
namespace MainGame;

/// <summary>What the player was shown and has pressed.</summary>
public sealed partial class DailyChallengeData
{
    public Dictionary<string, bool> showedDCGuideMap { get; set; } = [];

    /// <summary>The board's play button was pressed, which puts out the red dot.</summary>
    public Dictionary<string, bool> dateClickPlayBtn { get; set; } = [];

    public Dictionary<string, bool> datePlayedSettleAd { get; set; } = [];

    public bool showedHowToPlay { get; set; }

    public bool clickedPlayBtn { get; set; }

    /// <summary>
    /// One flag for all boards, while showedDCGuideMap answers for a single day.
    /// </summary>
    public bool showedDCGuide { get; set; }

    public bool clickedHomepanelIcon { get; set; }

    public bool showedHomepanelHand { get; set; }

    public Dictionary<string, bool> dailyRewardShowed { get; set; } = [];

    /// <summary>The kinds of pop-up that were shown for a board.</summary>
    public Dictionary<string, List<int>> dailyRewardPopMap { get; set; } = [];

    public void SetShowedHowToPlay() => showedHowToPlay = Changed(true);

    public void SetClickedPlayBtn() => clickedPlayBtn = Changed(true);

    /// <summary>
    /// Takes the value as an argument, so this flag can also go back to false; the other setters
    /// here only ever turn theirs on.
    /// </summary>
    public void SetShowedDCGuide(bool isShown) => showedDCGuide = Changed(isShown);

    public void SetClickedHomepanelIcon() => clickedHomepanelIcon = Changed(true);

    public void SetShowedHomepanelHand() => showedHomepanelHand = Changed(true);

    public void SetDateClickPlayBtn(string day) => dateClickPlayBtn[day] = Changed(true);

    public bool GetDateClickPlayBtn(string day) => dateClickPlayBtn.GetValueOrDefault(day);

    public void SetDatePlayedSettleAd(string day) => datePlayedSettleAd[day] = Changed(true);

    public bool GetDatePlayedSettleAd(string day) => datePlayedSettleAd.GetValueOrDefault(day);

    public void SetShowedDCGuideMap(string day) => showedDCGuideMap[day] = Changed(true);

    public bool GetShowedDCGuideMap(string day) => showedDCGuideMap.GetValueOrDefault(day);

    public void SetDailyRewardShowed(string day) => dailyRewardShowed[day] = Changed(true);

    public void SetDailyRewardPop(string day, int type)
    {
        // The new list goes into the map before the kind is added, so the first pop-up of a day is
        // kept too.
        if (!dailyRewardPopMap.TryGetValue(day, out var types)) dailyRewardPopMap[day] = types = [];
        // Repeats are not filtered: kind 2 noted twice gives [2, 2], which DailyRewardPoped
        // answers just like [2].
        types.Add(Changed(type));
    }

    public bool DailyRewardPoped(string day, int type) => dailyRewardPopMap.GetValueOrDefault(day)?.Contains(type) ?? false;
}
