using Cardwise.Host;
using Xunit;
using ZendaFramework;

namespace MainGame.Tests;

/// <summary>A player who knows the solution of a level and plays it with taps, as the screen lets him.</summary>
internal sealed class ScreenPlayer(HeadlessHost host)
{
    private const float Patience = 15;

    /// <summary>Buttons that only ask the player to go on.</summary>
    private static readonly string[] GoOn = ["+ClaimBtn"];

    private static readonly Dictionary<string, string[]> Solutions = File.ReadLines(Path.Combine(AppContext.BaseDirectory, "Boards/solutions.tsv"))
        .Select(line => line.Split('\t')).ToDictionary(line => line[0], line => line[1].Split(' '));

    private static GamePanel? Screen => UIMgr.S.FindPanel<GamePanel>();

    public void Win(int level)
    {
        Wait($"level {level}", () => Screen is { Run: { IsOver: false } run } && run.level == level);
        // The cards of a board are numbered in the order in which its solution takes them.
        var cards = new Queue<BaseCard>(Screen!.Run.Board.Grid.GetAllItems().OrderBy(card => card.data.cardId));
        foreach (var word in Solutions[Screen.Run.config.levelConfigName])
        {
            foreach (var letter in word) TapUntil($"{letter} of {word}", Screen.Board.FindMono(cards.Peek())!.Node, () => cards.Peek().selected, cards);
            var run = Screen.Run;
            TapUntil(word, Screen.Submit.Node, () => run.IsOver || run.Board.Grid.selectCards.Count == 0);
        }
    }

    /// <summary>From the result of a level.</summary>
    public void GoHome()
    {
        Wait("the result", () => UIMgr.S.FindPanel<SettlePanel>() != null);
        TapUntil("continue", UIMgr.S.FindPanel<SettlePanel>()!.Node.FindBelow("ContinueBtn")!, UIMgr.S.IsBackHomePanel);
    }

    /// <summary>Taps again and again, as a player does whose tap was not taken, and takes what he is given meanwhile.</summary>
    public void TapUntil(string what, Node node, Func<bool> isDone)
    {
        var end = host.Engine.Clock.Time + Patience;
        while (!isDone())
        {
            Assert.True(host.Engine.Clock.Time < end, $"{what}: {node.PathName} takes no taps");
            host.Tap(GoOn.Select(name => host.Root.FindBelow(name, activeOnly: true)).FirstOrDefault(button => button != null) ?? node);
            host.Run(0.1f);
        }
    }

    public void Wait(string what, Func<bool> condition) => Assert.True(host.RunUntil(condition, Patience), $"{what} does not come");

    private void TapUntil(string what, Node node, Func<bool> isDone, Queue<BaseCard> cards)
    {
        TapUntil(what, node, isDone);
        cards.Dequeue();
    }
}
