using System.Numerics;
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

public sealed partial class CardMono
{
    private const float RowHeight = 120;
    private const int UnknownRows = 7;

    /// <summary>Stands over the letter while the reel turns behind it.</summary>
    private Node? reelWindow;

    public bool IsReelTurning => reelWindow != null;

    /// <summary>Pulls the lever of a slot card and lets its reel run from one letter to the card's new one.</summary>
    public void TurnReel(string before)
    {
        const float leverSeconds = 0.267f, reelSeconds = 1.25f;
        EndReel();
        // The card may still turn over, if the word's last letter lay on it.
        face.KillTweens(complete: true);
        Hold();
        picture.Look = picture.Look with { Sprite = "card-slot-pulled", Letter = "", Score = null };
        var place = new Vector2(0, GlobalVar.Height / 2 - 72.5f);
        reelWindow = new Node("Window", face) { Size = new(104, 105), AnchoredPosition = place };
        reelWindow.Add<ClipMask>().Radius = 13;
        var reel = new Node("Reel", reelWindow) { AnchoredPosition = -place };
        string[] letters = [before, .. Enumerable.Repeat("?", UnknownRows), card.data.word];
        for (var row = 0; row < letters.Length; row++)
        {
            var letter = new Node("Row", reel) { Size = face.Size, AnchoredPosition = new(0, row * RowHeight) };
            letter.Add<LetterCard>().Look = CardLook.LetterOnly(letters[row], CardLettering.Slot);
        }
        Tween.Delay(leverSeconds, () =>
        {
            picture.Look = picture.Look with { Sprite = "card-slot" };
            AudioHelper.PlaySound("slot_card_spin");
        }).BindTo(reelWindow);
        reel.MoveAnchoredYTo(-place.Y - (letters.Length - 1) * RowHeight, reelSeconds).SetDelay(leverSeconds).SetEase(Ease.OutQuart).OnComplete(EndReel);
    }

    /// <summary>The card shows its new letter and can be taken.</summary>
    private void EndReel()
    {
        if (reelWindow == null) return;
        reelWindow.Destroy();
        reelWindow = null;
        Release(animated: false);
        EnumEventSystem.S.Send(EventID.SlotCardFinish);
    }
}
