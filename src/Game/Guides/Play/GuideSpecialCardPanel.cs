using System.Numerics;
using ZendaFramework;

namespace MainGame;

/// <summary>The lesson about a kind of card that the player has not met before.</summary>
[UIInfoConfig(nameof(GuideSpecialCardPanel))]
public sealed class GuideSpecialCardPanel : PlayGuide
{
    private const float SlideSeconds = 0.3f;

    [Bound("SafeArea/Guide1/Speech/Bubble/Words")] private readonly MyText des = null!;
    [Bound] private readonly MyButton gotBtn = null!;

    private string guideName = "";

    protected override int maxGuide => 1;

    protected override bool HasSubject => IsAbout(guideName, Grid);

    /// <param name="guideName">The lesson's name, which says what kind it is about.</param>
    public static void Open(string guideName) => UIMgr.S.OpenTopPanel<GuideSpecialCardPanel>(guideName);

    /// <summary>The kinds that a lesson shows, and its words.</summary>
    public static (List<CardType> Kinds, LanguageDefine Key) GetCardType(string guideName) => CardLessons.Get(guideName);

    /// <summary>The deal has cards that the lesson is about. A published board may have none.</summary>
    public static bool IsAbout(string guideName, VantleGrid grid) => FindCards(guideName, grid).Count > 0;

    protected override void OnPanelOpen(object?[]? args)
    {
        guideName = ListHelper.TryGet(args, 0, "");
        base.OnPanelOpen(args);
    }

    protected override void AfterCompleted() => SendEvent(EventID.TryGamepanelGuide);

    protected override void AddEvent()
    {
        base.AddEvent();
        OnClick(gotBtn, NextGuide);
    }

    protected override void ShowGuide(int step)
    {
        var cards = FindCards(guideName, Grid);
        des.Value = I18NMgr.GetCurStr(GetCardType(guideName).Key);
        // They turn over for the lesson only.
        if (cards.Exists(card => !Grid.ItemCanShow(card))) des.Value += $" {I18NMgr.GetCurStr(LanguageDefine.guide_covered_card)}";
        cards.ForEach(Show);
        foreach (var (card, place) in ShowPlaces.Find(Grid, cards)) SlideOut(card, place);
    }

    protected override void OnCompleted()
    {
        Guides.Complete(guideName);
        foreach (var kind in GetCardType(guideName).Kinds) SaveDataMgr.S.GetGameData().SetCanShowNewSpecialCard((int)kind, true);
    }

    /// <summary>A covered card lies face down, and its back says nothing.</summary>
    private void Show(BaseCard card)
    {
        Lift(card);
        if (Screen.Board.FindMono(card) is not { IsShown: false } view) return;
        view.Show();
        OnGiveBack(() =>
        {
            if (view.IsAlive) view.Sync(animated: false);
        });
    }

    private void SlideOut(BaseCard card, Vector2 place)
    {
        if (Screen.Board.FindMono(card) is not { } view) return;
        view.MoveLocal(place, SlideSeconds);
        OnGiveBack(() =>
        {
            if (view.IsAlive) view.MoveLocal(view.Home, SlideSeconds);
        });
    }

    private static List<BaseCard> FindCards(string guideName, VantleGrid grid)
    {
        var kinds = GetCardType(guideName).Kinds;
        return grid.GetAllItems().FindAll(card => !card.cleared && kinds.Contains(card.data.cardType));
    }
}
