using System.Globalization;
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>Lies over a demo: begins it anew, with the pile and goal of another level if its number is typed in.</summary>
[UIInfoConfig(nameof(GameDemoPanel))]
public sealed class GameDemoPanel : AbstractPanel
{
    [Bound] private readonly MyButton restartBtn = null!;
    [Bound] private readonly InputField input = null!;

    protected override void AddEvent()
    {
        base.AddEvent();
        OnClick(restartBtn, OnRestartBtn);
    }

    private void OnRestartBtn()
    {
        if (UIMgr.S.FindPanel<GamePanel>() is not { } game) return;
        var hasNumber = int.TryParse(input.Value, NumberStyles.None, CultureInfo.InvariantCulture, out var level) && level > 0;
        if (hasNumber) game.config = this.GetSystem<LevelSystem>().GetLevelConfig(level);
        new GameRestart(RestartTerms.ForCoins).Send();
    }
}
