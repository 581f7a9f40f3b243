using System.Numerics;
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

public sealed partial class CardMono
{
    private const float RowHeight = 120;
    private const int UnknownRows = 7;

    public bool IsReelTurning { get; private set; }

    /// <summary>Pulls the lever of a slot card and lets its reel run from one letter to the card's new one.</summary>
    public void TurnReel(string before)
    {
        const float leverSeconds = 0.267f, reelSeconds = 1.25f;
        var window = new Vector2(0, GlobalVar.Height / 2 - 72.5f);
        IsReelTurning = true;
        SetMoving(true);
        Hold();
        picture.Look = picture.Look with { Letter = "", Score = null };
        var mask = new Node("Window", face) { Size = new(104, 105), AnchoredPosition = window };
        mask.Add<ClipMask>().Radius = 13;
        var reel = new Node("Reel", mask) { AnchoredPosition = -window };
        string[] letters = [before, .. Enumerable.Repeat("?", UnknownRows), card.data.word];
        for (var row = 0; row < letters.Length; row++)
        {
            var letter = new Node("Row", reel) { Size = face.Size, AnchoredPosition = new(0, row * RowHeight) };
            letter.Add<LetterCard>().Look = CardLook.LetterOnly(letters[row], CardLettering.Slot);
        }
        Tween.Delay(leverSeconds, static () => AudioHelper.PlaySound("slot_card_spin")).BindTo(Node);
        reel.MoveAnchoredYTo(-window.Y - (letters.Length - 1) * RowHeight, reelSeconds).SetDelay(leverSeconds).SetEase(Ease.OutQuart).OnComplete(() =>
        {
            mask.Destroy();
            SetMoving(false);
            Release(animated: false);
            IsReelTurning = false;
            EnumEventSystem.S.Send(EventID.SlotCardFinish);
        });
    }
}
