/*
 * Holds the actions of the random player and the draw that chooses among them. Act makes one draw,
 * and the chosen action works on the running game through its host or robot. Most actions note
 * themselves first, so that a failure can tell what led to it. Actions that get through to the
 * game also set lastReach, which Check compares with the clock to find a game that no longer
 * responds.
 */
using System.Numerics;
using Cardwise.Host;
using ZendaFramework;

namespace MainGame.Playing;

/// <remarks>What it may do next.</remarks>
public sealed partial class Monkey
{
    /// <summary>Time passes in long frames, which saves most of them.</summary>
    private const float FrameSeconds = 0.1f;

    private const int MostWords = 60;

    private static readonly Vector2[] Windows = [new(1080, 1920), new(540, 960), new(620, 960), new(1024, 768), new(1920, 1080), new(400, 1000)];
    /// <summary>
    /// An entry that stands twice is drawn twice as often, and negative hours move the clock back.
    /// </summary>
    private static readonly double[] JumpHours = [0.02, 0.5, 3, 9, 24, 24, 72, 200, 900, -1, -30];
    private static readonly string[] Texts = ["Robin", "a", " ", "ÁñÇ", "<b>{0}", "robin@example.org", "a very long name that no field has room for"];
    private static readonly Key[] Keys = [Key.Escape, Key.Escape, Key.Enter, Key.Tab, Key.Backspace];

    /// <summary>
    /// The bounds are running sums out of 1000 and must stay in rising order: 480 to 739 taps
    /// anywhere, which is 26 %, and only 999 kills the game.
    /// </summary>
    private void Act()
    {
        switch (random.Next(1000))
        {
            case < 480: TapTarget(); break;
            case < 740: Tap(Anywhere()); break;
            case < 780: Drag(); break;
            case < 880: Idle(random.Next(1, 12)); break;
            case < 960: PlayHastily(); break;
            case < 968: PlayWords(MostWords); break;
            case < 980: UseKeyboard(); break;
            case < 988: Resize(); break;
            case < 993: Minimise(); break;
            case < 997: JumpClock(); break;
            case < 999: SetNetwork(); break;
            default: Restart("kill", game.Kill); break;
        }
    }

    /// <summary>
    /// FindTargets yields only nodes that have an aim, so the aim is there to be used. One time in
    /// twelve the same place is tapped twice, though the first tap may have changed what lies
    /// there.
    /// </summary>
    private void TapTarget()
    {
        var place = FindTargets().FirstOrDefault() is { } target ? Sight.FindAim(target)!.Value : Anywhere();
        Tap(place);
        if (random.Next(12) == 0) Tap(place);
        else if (random.Next(2) == 0) Host.Engine.Frame(FrameSeconds);
    }

    private void Tap(Vector2 place)
    {
        // What lies under the pointer and the number of panels are read before the tap, which may
        // change both.
        var hit = Host.Engine.Pointer.TopmostAt(place);
        var isReached = IsReached(hit) && !Host.Engine.Pointer.IsDeafAt(place);
        var panels = UIMgr.S.activePanelInfoList.Count;
        Note($"tap {place.X:0},{place.Y:0} {hit?.PathName}");
        Host.Tap(place);
        taps++;
        // Some popups have no button and close at any press.
        if (isReached || UIMgr.S.activePanelInfoList.Count != panels) lastReach = Now;
    }

    private void Drag()
    {
        var (from, to) = (Anywhere(), Anywhere());
        Note($"drag {from.X:0},{from.Y:0} to {to.X:0},{to.Y:0}");
        Host.Drag(from, to, seconds: 0.05f);
    }

    private void Idle(int frames)
    {
        for (var frame = 0; frame < frames; frame++) Host.Engine.Frame(FrameSeconds);
    }

    /// <summary>
    /// The run is fetched before the loop, so that a win can still be read from it when the last
    /// word has ended it.
    /// </summary>
    private void PlayWords(int most)
    {
        if (game.Find<GamePanel>()?.Run is not { IsOver: false } run) return;
        Note($"play up to {most} words");
        for (var words = 0; words < most && game.Robot.TryPlayWord(); words++) lastReach = Now;
        if (run.Board.IsWon) Wins++;
    }

    private void UseKeyboard()
    {
        var (text, key) = (random.Next(2) == 0 ? Pick(Texts) : "", Pick(Keys));
        Note($"type '{text}' and {key}");
        Host.Type(text);
        Host.PressKey(key);
    }

    private void Resize()
    {
        var size = Pick(Windows);
        Note($"resize to {size.X}x{size.Y}");
        Host.Engine.Resize(size);
    }

    private void Minimise()
    {
        Note("minimise");
        game.Minimise();
        // A jump here happens while the game is minimised, so it meets the new time on its return.
        if (random.Next(2) == 0) JumpClock();
        game.Restore();
    }

    private void JumpClock()
    {
        var hours = Pick(JumpHours);
        Note($"move the clock by {hours} h");
        game.Pass(TimeSpan.FromHours(hours));
    }

    private void SetNetwork()
    {
        // Offline always turns to online; online turns to offline half of the time.
        game.IsOnline = !game.IsOnline || random.Next(2) == 0;
        Note(game.IsOnline ? "online" : "offline");
    }

    /// <summary>
    /// The end passed in must take the running game down, as a new one is launched right after it.
    /// The logo has to be seen open first, or the wait for its closing could be over before it
    /// appears.
    /// </summary>
    private void Restart(string how, Action end)
    {
        Note(how);
        end();
        game.Launch();
        game.WaitFor<LogoPanel>();
        // There may be a question over the logo.
        game.Robot.GoOnUntil("the first screen", () => !game.IsOpen<LogoPanel>());
        lastReach = Now;
    }

    /// <summary>
    /// Each axis gets its own share from 0 up to but not including 1, measured on the root's
    /// present size, so it follows a resize.
    /// </summary>
    private Vector2 Anywhere() => Host.Root.Rect.Min + Host.Root.Rect.Size * new Vector2(random.NextSingle(), random.NextSingle());
}
