/*
 * Fills one mission row and moves its bar. SetData writes the reward and texts and sets the bar at
 * once; UpdateProgress can then let it grow from the stored Progress. Both draw through
 * UpdateProgressBar, which reads Config, so SetData has to come first.
 */
using Cardwise.Host;
using TableDataConfig;
using ZendaFramework;

namespace MainGame;

/// <summary>A mission at a glance: its reward, what it asks for and how far the player is.</summary>
public class LightweightTaskItem : MyBehaviour
{
    private const float GrowSeconds = 0.5f;

    [Bound("Reward/Prize")] private readonly Prize prize = null!;
    [Bound] private readonly MyText txtDesc = null!;
    [Bound("Progress")] private readonly ProgressBar bar = null!;
    [Bound("Progress/Fill")] private readonly Shape fill = null!;
    [Bound("Progress/Label")] private readonly MyText txtProgress = null!;

    private Tween? growth;

    protected DailyTaskConfigClass Config { get; private set; } = null!;

    protected int Progress { get; private set; }

    public void SetData(DailyTaskConfigClass config, int progress)
    {
        // Config is null only until the first SetData, so it doubles as the mark that the fields
        // are still unbound. The test must stay ahead of the assignment.
        if (Config == null) Bind();
        Config = config;
        // A reward list with fewer than two entries leaves the prize as it was.
        if (config.reward1 is [var item, var count, ..]) prize.Show(item, count);
        // A number is turned into its EnWordType name; any other text is shown as it stands.
        var words = int.TryParse(config.word_type, out var topic) ? ((EnWordType)topic).ToString() : config.word_type;
        txtDesc.Value = I18NMgr.GetCurStr(Enum.Parse<LanguageDefine>(config.key[0]), Figures.Write(config.target), words);
        UpdateProgress(progress, animate: false);
    }

    /// <summary>Shows the mission that the player is at, or nothing when there is none.</summary>
    public void ShowCurrentTask()
    {
        var model = this.GetModel<DailyTaskModel>();
        var task = model.GetCurrentExecutingDailyTask();
        Node.Active = task != null;
        if (task != null) SetData(task, model.GetTaskProgress(task.id));
    }

    public void UpdateProgress(int newProgress, bool animate)
    {
        // A growth still running would go on writing its own values over the new ones.
        growth?.Kill();
        if (animate) growth = Tween.Float(Progress, newProgress, GrowSeconds, UpdateProgressBar).SetEase(Ease.OutQuad).BindTo(Node);
        else UpdateProgressBar(newProgress);
        // Progress takes the final value while the bar is still moving. After a call for 5 is cut
        // short at 3, the next growth starts from 5.
        Progress = newProgress;
    }

    protected virtual void Bind() => PageBinding.Bind(this);

    protected void ApplyGrayMaterial(bool isGrey)
    {
        prize.Icon!.IsGrey = isGrey;
        txtDesc.Alpha = prize.Icon.Alpha = isGrey ? 0.55f : 1;
    }

    private void UpdateProgressBar(float progress)
    {
        // The colour follows the exact value and the label the rounded one: at 2.6 of 3 the label
        // already reads 3 of 3, but the fill stays blue until 3 is reached.
        bar.Value = progress / Config.target;
        fill.StyleName = progress < Config.target ? "bar-fill blue" : "bar-fill green";
        txtProgress.Value = $"{Figures.Write((int)MathF.Round(progress))}/{Figures.Write(Config.target)}";
    }
}
