using ZendaFramework;

namespace MainGame.Playing;

/// <remarks>What happens between two frames: the checks, and the kills.</remarks>
public sealed partial class Year
{
    private const int LongestAim = 4;

    /// <summary>The rest of an errand is left in peace, or one that pays in many steps might never end.</summary>
    private const int MostKillsInErrand = 3;

    private const int RememberedSteps = 20;

    private readonly Queue<string> lastSteps = new();
    private List<UIMgr.PanelInfo> openScreens = [];
    private long frames, killFrame;
    private bool mayKill;

    /// <summary>By the screen that was on top.</summary>
    public Tally Kills { get; } = new();

    /// <summary>After a kill he starts the program again and does the same from its beginning, as somebody would who is not sure that it counted.</summary>
    private void Do(string errand, Action steps)
    {
        doing = errand;
        Ledger.BeginErrand();
        Note($"[{errand}]");
        for (var kills = 0; ; kills++)
        {
            mayKill = kills < MostKillsInErrand;
            try
            {
                if (kills > 0) game.Start();
                steps();
                break;
            }
            catch (Killed)
            {
                Note("[killed]");
                game.Kill();
            }
        }
        mayKill = false;
        game.ThrowIfErrors();
    }

    private void Watch()
    {
        killFrame = frames + LongestAim + random.Next(2 * plan.FramesBetweenKills);
        game.Host.FrameEnded += OnFrameEnded;
    }

    private void AimKill()
    {
        if (Chance(plan.KillsAfterGains)) killFrame = Math.Min(killFrame, frames + 1 + random.Next(LongestAim));
    }

    private void OnFrameEnded()
    {
        if (game.Host.Engine.IsQuitting) return;
        frames++;
        var panels = UIMgr.S.activePanelInfoList;
        NoteScreens(panels);
        if (panels.Count > 0 && !UIMgr.S.IsOpenOrLoading<LogoPanel>()) Ledger.Check();
        if (!mayKill || frames < killFrame) return;
        Kills.Add(panels.Where(panel => panel.abstractPanel is not (null or EffectPanel or DialogPanel or GameFloatingPanel))
            .MaxBy(panel => panel.abstractPanel!.sortingOrder)?.name ?? "no screen");
        throw new Killed();
    }

    private void NoteScreens(IEnumerable<UIMgr.PanelInfo> panels)
    {
        foreach (var panel in panels.Except(openScreens))
        {
            seenScreens.Add(panel.name);
            Note(panel.name);
        }
        openScreens = [.. panels];
    }

    private void Note(string step)
    {
        lastSteps.Enqueue($"{step} ({frames})");
        if (lastSteps.Count > RememberedSteps) lastSteps.Dequeue();
    }

    private sealed class Killed : Exception;
}
