using System.Numerics;
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>An island of the race: where racers stand on it and fall from it, what it has to say, and how it sinks.</summary>
public sealed class IRIslandItem : MyBehaviour
{
    /// <summary>It is gone by then, even if its script has not ended.</summary>
    private const float SinkAtMost = 1.5f;

    /// <summary>Of so many random places a racer takes the one with the most room.</summary>
    private const int Tries = 12;

    [Bound] private readonly Node transPos = null!, transArea = null!, jumpToSeaPos = null!, number = null!;
    [Bound] private readonly Timeline sink = null!;
    [Bound] private readonly Animator land = null!;
    [Bound] private readonly Group rings = null!;
    [Bound] private readonly Particles foam = null!, sparks = null!;
    [Bound] private readonly MyButton btnRoot = null!;

    private Action<IRIslandItem>? onIslandClicked;
    private Action? onSinkAnimationComplete, onClosePanel;
    private Tween? sinking;

    public int islandIndex { get; private set; } = -1;

    public bool isSunken { get; private set; }

    /// <summary>The level that leads here is written on it.</summary>
    public bool ShowsNumber { set => number.Active = value; }

    /// <summary>Bubbles stand above their island; the treasure has room only below it.</summary>
    private bool HasTipAbove => !IsFinalIsland();

    public static int GetCurrentIslandIndex(IslandRushStatusInfo info) => info.FieldIsland;

    public void Init(int index, Action<IRIslandItem>? onIslandClicked = null, Action? onSinkAnimationComplete = null, Action? onClosePanel = null)
    {
        PageBinding.Bind(this);
        islandIndex = index;
        (this.onIslandClicked, this.onSinkAnimationComplete, this.onClosePanel) = (onIslandClicked, onSinkAnimationComplete, onClosePanel);
        number.Find<MyText>("Label")!.Value = $"{index}";
        sink.Ended += EndSinking;
        btnRoot.AddListener(OnTap);
    }

    public bool IsCurrentIsland(IslandRushStatusInfo info) => GetCurrentIslandIndex(info) == islandIndex;

    public bool IsFinalIsland() => islandIndex == IslandRushStatusInfo.TreasureIsland;

    /// <summary>Where the player stands.</summary>
    public Node GetPosTransform() => transPos;

    /// <summary>Where the others do.</summary>
    public Node GetAreaTransform() => transArea;

    public Vector2 GetRandomPositionInArea() =>
        transArea.ToWorldPoint(transArea.Rect.Min + transArea.Size * new Vector2(Random.Shared.NextSingle(), Random.Shared.NextSingle()));

    /// <summary>Random places for a crowd in which every face can be seen.</summary>
    public List<Vector2> GetStandingPlaces(int count)
    {
        // The player is taller, and hides what is behind his head.
        List<Vector2> taken = [transPos.Position, transPos.Position + new Vector2(0, 40)];
        for (var i = 0; i < count; i++)
            taken.Add(Enumerable.Range(0, Tries).Select(_ => GetRandomPositionInArea()).MaxBy(place => taken.Min(other => Vector2.Distance(place, other))));
        return taken[^count..];
    }

    public List<Vector2> GetJumpToSeaPositions() => [.. jumpToSeaPos.Children.Where(point => point.Active).Select(point => point.Position)];

    public Vector2? GetRandomJumpToSeaPosition() => GetJumpToSeaPositions() is { Count: > 0 } sea ? sea[Random.Shared.Next(sea.Count)] : null;

    /// <summary>It gives a little under the player who has landed.</summary>
    public void Welcome()
    {
        ShowsNumber = false;
        land.Play("Give");
        RushParticles.Play(sparks, RushParticles.Sparks);
    }

    public void AnimateSink(float delay, Action? onComplete = null)
    {
        onSinkAnimationComplete = onComplete ?? onSinkAnimationComplete;
        StopAllAnimations();
        sinking = new Sequence().InsertCall(delay, BeginSinking).InsertCall(delay + SinkAtMost, EndSinking).SetUnscaled().BindTo(Node);
    }

    public void ResetToNormalState()
    {
        Rest(sunken: false);
        sink.Rewind();
    }

    /// <summary>Only rings in the water tell where it was.</summary>
    public void SetSunkenState() => Rest(sunken: true);

    public void StopAllAnimations()
    {
        sinking?.Kill();
        sink.Stop();
    }

    public void SetCanClickShowPop(bool canClick) => btnRoot.Node.Active = canClick && !isSunken;

    /// <summary>The lesson's words about this island. It takes no taps until <see cref="SetCanClickShowPop"/>.</summary>
    public void ShowGuidePop(bool canClickClose)
    {
        SetCanClickShowPop(false);
        var info = this.GetSystem<IslandRushSystem>().GetActivityStatusInfo();
        var words = IsCurrentIsland(info) ? I18NMgr.GetCurStr(LanguageDefine.island_rush_guide2, info.remainingBots)
            : IsFinalIsland() ? I18NMgr.GetCurStr(LanguageDefine.island_rush_guide4, Figures.Write(this.GetModel<IslandRushModel>().GetTotalCoinPool()))
            : I18NMgr.GetCurStr(LanguageDefine.island_rush_guide3);
        GameTipPanel.Open(Node.Position, words, HasTipAbove, distance: Node.Height, closesAtTap: canClickClose);
    }

    public void CloseIslandRushPanel() => onClosePanel?.Invoke();

    private void OnTap()
    {
        onIslandClicked?.Invoke(this);
        if (islandIndex < 1) return;
        land.Play("Give");
        UIMgr.S.ClosePanel<GameTipWithBtnPanel>();
        GameTipWithBtnPanel.Open(Node.Position, I18NMgr.GetCurStr(LanguageDefine.island_rush_guide3), HasTipAbove, Node.Height, OnAnswer);
    }

    private void OnAnswer(bool wantsToPlay)
    {
        if (!wantsToPlay) return;
        UIMgr.S.FindPanel<HomePanel>()?.ForceOpenLevelPanel(isPlaying =>
        {
            if (isPlaying) CloseIslandRushPanel();
        });
    }

    private void BeginSinking()
    {
        AudioHelper.PlaySoundByName("ir_island_down");
        rings.Node.Active = true;
        RushParticles.Play(foam, RushParticles.Foam);
        rings.Alpha = 0;
        rings.FadeTo(1, 0.5f).SetDelay(0.3f).SetUnscaled();
        sink.Play();
    }

    private void EndSinking()
    {
        SetSunkenState();
        onSinkAnimationComplete?.Invoke();
    }

    private void Rest(bool sunken)
    {
        StopAllAnimations();
        isSunken = sunken;
        (sink.Node.Active, rings.Node.Active) = (!sunken, sunken);
        if (sunken) SetCanClickShowPop(false);
    }
}
