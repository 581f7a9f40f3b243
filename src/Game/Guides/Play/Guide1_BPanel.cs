/*
 * Leads through a greeting, the first word, its submission and, if the level has one, a second
 * word. ShowGuide sets up each step, and CheckStep looks at the cards to see when it is done; only
 * the greeting ends by a press, in OnPressed.
 */
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>The first lesson: tap the letters of a word, submit it, and go on with the cards that it has uncovered.</summary>
[UIInfoConfig(nameof(Guide1_BPanel))]
public sealed class Guide1_BPanel : WordGuide
{
    private const float ReadSeconds = 2.2f;
    private const float HelpSeconds = 1.8f;

    [Bound] private readonly Node skipIcon = null!, skipHand = null!;
    [Bound("SafeArea/Guide0/Content/Scout")] private readonly Rig scout = null!;

    private bool isCanClick;

    protected override int FirstGuide => 0;

    /// <summary>
    /// Without a second word, GetWord(1) is empty and the lesson ends after the submission.
    /// </summary>
    protected override int maxGuide => GetWord(1).Count > 0 ? 3 : 2;

    protected override void ShowGuide(int step)
    {
        switch (step)
        {
            case 0:
                Greet().Forget();
                break;
            case 1:
                Hide(Screen.Info.Node);
                Lead(GetWord(0), Grid.GetTopLayerItems());
                break;
            case 2:
                AskToSubmit();
                break;
            case 3:
                IsDimmed = false;
                SpeakBelow(Screen.Remain.Node);
                // Cards already selected count too, so that letters picked before this step can
                // still belong to the word.
                Lead(GetWord(1), [.. Grid.GetShowCards(), .. Grid.selectCards]);
                Disable(Screen.Submit.Node.Get<MyButton>()!);
                break;
        }
        // The greeting is reported as "1-0" when the player leaves it, not when it appears.
        if (step > 0) Report($"1-{step}");
    }

    protected override void CheckStep()
    {
        // The last step only counts the selected cards, whereas the first word must be spelled.
        var isDone = curGuide switch
        {
            0 => false,
            1 => IsSpelled(GetWord(0)),
            2 => IsSubmitted,
            _ => Grid.selectCards.Count >= GetWord(1).Count,
        };
        if (isDone) NextGuide();
    }

    protected override void OnPressed(Node? hit)
    {
        base.OnPressed(hit);
        if (curGuide != 0 || !isCanClick) return;
        Report("1-0");
        NextGuide();
    }

    protected override void OnCompleted() => Guides.Complete("Bguide_start1");

    private async Task Greet()
    {
        scout.Play("Greet");
        scout.Queue("Wait", loops: true);
        await WaitForSeconds(ReadSeconds);
        // From here, after 2.2 seconds, a press ends the greeting; the hand follows at 4 seconds
        // for a player who has not pressed.
        isCanClick = skipIcon.Active = true;
        await WaitForSeconds(HelpSeconds);
        skipHand.Active = true;
    }
}
