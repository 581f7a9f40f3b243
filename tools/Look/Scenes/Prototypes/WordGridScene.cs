/*
 * Makes a six by six word grid and drags a word out of it, as far as the state asks. Run waits for
 * the board, sets the grid up and attaches its handlers before it drags, so that the selection's
 * events reach them.
 */
using Cardwise.Host;
using TesselUtility;
using UI.Tessel;
using ZendaFramework;

namespace Cardwise.Look;

public sealed class WordGridScene() : PrototypeScene("word-grid", typeof(GridHandler), typeof(RaycastArea))
{
    private static readonly List<string> Words = ["MEADOW", "RIVER", "STONE", "CLOUD", "FERN", "LAKE"];

    public override string About => "prototype: a made word grid, out of which a word is dragged";

    public override IReadOnlyList<string> States => ["fresh", "selecting", "found"];

    public override void Run(HeadlessHost host, LookOptions options)
    {
        // The board is made on another thread. Each wait lasts one frame at most and is followed
        // by a step, so the host keeps running meanwhile.
        var making = Task.Run(() => BoardCreator.Create(false, Words, 6, 6, seed: 7));
        while (!making.Wait(TimeSpan.FromSeconds(HeadlessHost.FrameSeconds))) host.Step();

        var grid = Screen.GetBelow<GridHandler>()!;
        grid.Initialize();
        grid.Setup(making.Result!);
        grid.OnSelectedWordChanged += word => Screen.Find<Text>("Word")!.Value = word;
        grid.OnWordSelected += (word, positions, _, _) =>
        {
            if (Words.Contains(word)) grid.NotifyWordFound(positions).Forget();
            else grid.PlayWordNotValidAnim(positions);
        };
        // The last word, LAKE, is dragged over with the pointer left down. Only "found" lifts it,
        // which ends the selection.
        if (options.State is "selecting" or "found") host.DragOver(grid, Words[^1]);
        if (options.State == "found") host.Release();
        host.Run(options.Seconds ?? 1.5f);
    }
}
