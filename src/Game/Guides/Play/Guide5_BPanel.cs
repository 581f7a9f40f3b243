using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>
/// The lesson about the extra pile: it has the last letter of a word. Once that word is submitted the player is on his own, and
/// the lesson counts when the level is won.
/// </summary>
[UIInfoConfig(nameof(Guide5_BPanel))]
public sealed class Guide5_BPanel : WordGuide
{
    [Bound("SafeArea/Guide1/Speech/Bubble/Words")] private readonly MyText leadTxt = null!;
    [Bound("SafeArea/Guide2/Speech/Bubble/Words")] private readonly MyText wordTxt = null!;

    protected override int maxGuide => 2;

    /// <inheritdoc cref="Guide3_BPanel.GetLevel"/>
    public static int GetLevel() => 5;

    /// <summary>A level that is taken up again may have lost the cards of the word.</summary>
    protected override bool HasSubject => base.HasSubject && !Grid.GetTopLayerItems().Exists(card => card.cleared);

    protected override void ShowGuide(int step)
    {
        if (step == 1)
        {
            LiftTray();
            Lift(Screen.Extra.Node);
            Lead(GetWord(0), Grid.GetTopLayerItems(), Run.Board.Extra.rightCardStack.LastOrDefault());
            leadTxt.Value = I18NMgr.GetCurStr(IsPileNext ? LanguageDefine.GuideB_Level5Des1 : LanguageDefine.GuideB_Level5Des0, Run.config.words[0]);
            return;
        }
        wordTxt.Value = I18NMgr.GetCurStr(LanguageDefine.Game_PlayGuide_Lv2_1_1, Run.config.words[0]);
        AskToSubmit();
        Report("5-2");
    }

    protected override void CheckStep()
    {
        if (curGuide == 1 ? IsSpelled(GetWord(0)) : IsSubmitted) NextGuide();
    }

    protected override void OnCompleted() => Report("5-3");
}
