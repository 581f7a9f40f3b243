using System.Globalization;
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>
/// Words that the player's books still miss. Their button tells how many of them the open cards spell now; it opens the list
/// below the board, so that the player can look for their letters.
/// </summary>
public sealed class LostWordHints : MyBehaviour
{
    private const string Spelled = "#2B7F3E";

    [Bound] private readonly Node words = null!;
    [Bound] private readonly MyButton guideLostWordBtn = null!, refreshLostWordBtn = null!, closeLostWordBtn = null!;

    private LevelRun run = null!;
    private MyButton button = null!;
    private List<string> current = [];

    public Node Button => button.Node;

    private BookShelfSystem Shelf => this.GetSystem<BookShelfSystem>();

    public void Init(MyButton lostWordBtn)
    {
        PageBinding.Bind(this);
        button = lostWordBtn;
        button.AddListener(OnLostWordBtnClick);
        refreshLostWordBtn.AddListener(OnRefreshLostWordBtnClick);
        guideLostWordBtn.AddListener(OnGuideLostWordBtnClick);
        closeLostWordBtn.AddListener(HideLostPanel);
    }

    /// <summary>Gathers the words anew, for a run that begins. They are shown with its tray.</summary>
    public void InitLostWord(LevelRun newRun)
    {
        run = newRun;
        HideLostPanel();
        current = [];
        if (!IsCanShowLostWordBtn()) return;
        Shelf.InitSortWordList();
        current = Shelf.GetNextLostWord();
    }

    /// <summary>The word was found.</summary>
    public void RemoveFindLostWord(string word)
    {
        if (!IsCanShowLostWordBtn()) return;
        Shelf.RemoveFindWord(word);
        current.Remove(word);
        if (current.Count == 0) current = Shelf.GetNextLostWord();
        RefreshBtnShowWord();
    }

    /// <summary>Looks which words the open cards spell.</summary>
    public void RefreshBtnShowWord()
    {
        button.Node.Active = current.Count > 0;
        if (current.Count == 0)
        {
            HideLostPanel();
            return;
        }
        List<BaseCard> cards = [.. WandSpelling.GetCards(run.Board), .. run.Board.Grid.selectCards];
        var spelled = GetSpelled(cards);
        var dot = button.Node.Find("Dot")!;
        dot.Active = spelled.Count > 0;
        dot.Find<MyText>("Label")!.Value = spelled.Count.ToString(CultureInfo.InvariantCulture);
        var nearest = Shelf.GetNiceMatch(GetLetters(cards), current);
        for (var i = 0; i < words.Children.Count; i++)
        {
            var label = words.Children[i].Get<MyText>()!;
            label.Node.Active = i < current.Count;
            if (i >= current.Count) continue;
            label.Value = current[i];
            label.Color = Styles.Color(spelled.Contains(current[i]) ? Spelled : current[i] == nearest ? "ink" : "ink2");
        }
    }

    public void HideLostPanel()
    {
        if (!Node.Active) return;
        Node.Active = false;
        new GamePanel_AddUseTime(true).Send();
    }

    /// <summary>Opens the list below the board, or closes it.</summary>
    private void OnLostWordBtnClick()
    {
        if (Node.Active || !run.TakesTaps)
        {
            HideLostPanel();
            return;
        }
        PlayReports.ReportTap(GameReportEvents.lost_word_icon);
        new GamePanel_AddUseTime(false).Send();
        Node.Active = true;
        TweenHelper.DoScaleFromTo(Node, 0.9f, 1, 0.2f).SetEase(Ease.OutBack);
    }

    private bool IsCanShowLostWordBtn() => this.GetSystem<FeatureSystem>().IsEnabled(FeatureDefine.LostWord) && !PlayedLanguage.S.IsForeign;

    private List<string> GetSpelled(List<BaseCard> cards)
    {
        var (wand, spelling) = (this.GetModel<MagicWandModel>(), this.GetModel<WordMapModel>());
        // It takes a heart where it can, though a word may only do without.
        var ways = Array.ConvertAll([cards, cards.FindAll(card => card is not HeartCard)], way => (Cards: way, Letters: GameHelper.GetLetterData(way)));
        return current.FindAll(word => ways.Any(way => IsInReach(spelling.ResetWord(word), way.Cards, way.Letters)));

        bool IsInReach(string word, List<BaseCard> way, LettersData letters)
        {
            // Golden cards make no word by themselves, nor do silver ones.
            var fitting = way.FindAll(card => card.data.IsWild || word.Contains(card.data.word, StringComparison.Ordinal));
            return !fitting.TrueForAll(card => card is GoldenCard or GoldenCloneCard) && !fitting.TrueForAll(card => card is SilverCard or SilverCloneCard)
                && wand.CanWordBeFormed(word, letters).isFind;
        }
    }

    /// <summary>A card with copies counts for as many as a word can hold.</summary>
    private static List<string> GetLetters(List<BaseCard> cards) =>
        [.. cards.SelectMany(card => Enumerable.Repeat(card.data.word, Math.Clamp(card.remain, 1, VantleSelectGrid.Slots)))];

    private void OnRefreshLostWordBtnClick()
    {
        PlayReports.ReportTap(GameReportEvents.lost_word_fresh);
        current = Shelf.GetNextLostWord();
        RefreshBtnShowWord();
    }

    private void OnGuideLostWordBtnClick()
    {
        PlayReports.ReportTap(GameReportEvents.lost_word_guide_icon);
        PlayTips.Show(guideLostWordBtn.Node, I18NMgr.GetCurStr(LanguageDefine.lost_words_guide), above: true);
    }
}
