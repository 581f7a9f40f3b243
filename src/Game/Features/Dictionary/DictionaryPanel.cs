/*
 * Asks the server about the last words played and lays the answers out as a row of pages. On
 * opening, DictionaryPages picks the words and AskServer sends them; OnReply checks the answer and
 * ShowPages makes one copy of the template page for each known word. From then on buttons and
 * drags both end in EndDrag, which turns the PageProgress, and ShowProgress brings the row, the
 * buttons, the dots and the scroll target into line with it.
 */
using System.Numerics;
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>Says what words mean, a page for each. The game's server is asked for it.</summary>
[UIInfoConfig(nameof(DictionaryPanel))]
public sealed class DictionaryPanel : AbstractPanel
{
    private const int Retries = 6;
    private const float SlideSeconds = 0.3f;

    [Bound] private readonly Node wait = null!, load = null!, disconnect = null!, dic = null!, dicContent = null!;
    [Bound] private readonly DictionaryItem page = null!;
    [Bound] private readonly DictionaryDots circleGo = null!;
    [Bound] private readonly DictionaryScrollInput dicInput = null!;
    [Bound] private readonly MyButton firstBtn = null!, endBtn = null!;
    [Bound("Wait/CloseBtn")] private readonly MyButton waitCloseBtn = null!;
    [Bound("Dic/CloseBtn")] private readonly MyButton closeBtn = null!;

    private readonly List<DictionaryItem> items = [];

    private DictionaryPages pages = new([]);
    private PageProgress progress = new(0);

    /// <param name="words">With the last one played at the end.</param>
    public static void Open(List<string> words) => UIMgr.S.OpenPanel<DictionaryPanel>(words);

    protected override void OnPanelOpen(object?[]? args)
    {
        if (!CustomExtensions.GetInternetState())
        {
            load.Active = false;
            disconnect.Active = true;
            return;
        }
        pages = new DictionaryPages(ListHelper.TryGet<List<string>>(args, 0) ?? []);
        AskServer();
        new GamePanel_AddUseTime(false).Send();
    }

    protected override void AddEvent()
    {
        OnClick(waitCloseBtn, CloseSelfPanel);
        OnClick(closeBtn, CloseSelfPanel);
        // The buttons use the same codes as the drag input, so a tap and a swipe turn the page in
        // the same way.
        OnClick(firstBtn, () => EndDrag(2));
        OnClick(endBtn, () => EndDrag(1));
        dicInput.EndDrag += EndDrag;
    }

    protected override void OnClose() => new GamePanel_AddUseTime(true).Send();

    private void AskServer()
    {
        var url = MirthNetHelper.GetRequestUrl("/api/data/get_words/", new()
        {
            ["words"] = pages.RequestWords,
            ["language"] = I18NMgr.GetLanCode(PlayedLanguage.S.Current),
        });
        var request = MirthNetHelper.CreatGetRequest(url, OnReply);
        request.MaxRetries = Retries;
        request.Send().Forget();
    }

    private void OnReply(HTTPRequest request, HTTPResponse? response)
    {
        // The answer can arrive after the player has closed the panel, when there is nothing left
        // to fill.
        if (!Node.IsAlive) return;
        if (response == null)
        {
            RequestLog.Failed("拉取单词信息失败");
            return;
        }
        if (!response.IsSuccess || response.Read<WordInfoList>() is not { code: MirthNetHelper.Success } reply) return;
        if (reply.result?.data is { Count: > 0 } data) ShowPages(pages.GetWordInfos(data));
        else Log.i("没有单词信息");
    }

    private void ShowPages(List<WordInfo> wordInfos)
    {
        load.Active = false;
        // None of the words has an entry, so the waiting view stays up, and its own close button
        // with it.
        if (wordInfos.Count == 0) return;
        wait.Active = false;
        dic.Active = true;
        foreach (var (i, info) in wordInfos.Index())
        {
            var item = page.Node.Copy(page.Node.Parent);
            // Pages stand side by side, each one width further on: with a width of 1000, the third
            // page (i = 2) stands 2000 from the template's place.
            item.LocalPosition += new Vector2(i * item.Width, 0);
            item.Active = true;
            items.Add(item.Get<DictionaryItem>()!);
            items[i].Show(info);
        }
        progress = new PageProgress(items.Count);
        // Zero seconds, so that the first page is in place at once instead of sliding in.
        ShowProgress(0);
    }

    /// <param name="direction">1 for the next page, 2 for the one before, 0 to stay.</param>
    private void EndDrag(int direction)
    {
        progress.Turn(direction switch { 1 => 1, 2 => -1, _ => 0 });
        // This runs even when no page was turned, which slides the row back to its page if it is
        // out of place.
        ShowProgress(SlideSeconds);
    }

    private void ShowProgress(float seconds)
    {
        var current = items[progress.currentScrollIndex];
        // Drags up and down and the wheel go to this view, so it has to change with the page.
        dicInput.Column = current.Scroll;
        // A slide may still be running from a quick turn before this one, and the two would pull
        // the row to different places.
        dicContent.KillTweens();
        dicContent.MoveLocalXTo(-current.Node.Width * progress.currentScrollIndex, seconds);
        firstBtn.Node.Active = progress.HasPrevious;
        endBtn.Node.Active = progress.HasNext;
        circleGo.Show(progress, seconds);
    }
}
