using System.Numerics;
using Cardwise.Host;

namespace MainGame;

public sealed partial class CardMono
{
    private Tween? shake;

    /// <summary>Says no: the card rocks to both sides.</summary>
    public void PlayShakeAnim(float seconds = 0.15f, float angle = 20, int times = 2)
    {
        shake?.Kill(complete: true);
        shake = new Sequence()
            .Append(face.RotateTo(angle, seconds / 2))
            .Append(face.RotateTo(-angle, seconds))
            .Append(face.RotateTo(0, seconds / 2))
            .SetLoops(times).SetTarget(face).OnComplete(() => face.Rotation = 0);
    }

    /// <summary>The card trembles in its place, less and less.</summary>
    public void PlayShake(float duration, float strength, int vibrato)
    {
        shake?.Kill(complete: true);
        shake = face.ShakePosition(new(strength), duration, vibrato);
    }

    /// <summary>For developers: a dot says whether the card counts as open.</summary>
    public void SetDebugShow(bool show)
    {
        var dot = (Node.Find("Debug") ?? new Node("Debug", Node) { Size = new(48) }).GetOrAdd<Image>();
        (dot.SpriteName, dot.Tint, dot.TakesTaps) = ("spark", Styles.Color(show ? "#00FF00" : "#FF0000"), false);
    }

    /// <summary>Swells for a moment.</summary>
    public void Pulse(float scale = 1.18f)
    {
        face.KillTweens(complete: true);
        face.ScaleTo(scale, 0.12f).OnComplete(() => face.ScaleTo(1, 0.18f).SetEase(Ease.OutBack));
    }

    /// <summary>The card bursts and is gone.</summary>
    public void OnHammer(Action? gone = null)
    {
        Node.KillTweens();
        btn.RemoveAllListeners();
        SetMoving(true);
        Node.GetOrAdd<Group>().FadeTo(0, 0.2f).SetEase(Ease.InOutSine);
        Node.ScaleTo(1.2f, 0.2f).SetEase(Ease.InOutSine).OnComplete(() => gone?.Invoke());
    }

    /// <summary>What kept the card shut bursts off: it shrinks, takes on its new look and springs back.</summary>
    public void DoUnlock()
    {
        Hold();
        face.KillTweens(complete: true);
        face.ScaleTo(0.6f, 0.2f).OnComplete(() =>
        {
            Release(animated: false);
            CardBurst.Play(Node, CardBurst.Sparks);
            face.ScaleTo(1, 0.25f).SetEase(Ease.OutBack);
        });
    }

    /// <summary>A shutter rolls up from the card or down over it.</summary>
    public void Roll(bool up)
    {
        const float rolled = 0.12f, seconds = 0.2f;
        var before = picture.Look;
        Sync(animated: false);
        if (!IsShown) return;
        // The shut look lies over the open one, cut off where the shutter ends.
        var shutter = new Node("Shutter", face) { Pivot = new(0.5f, 1), AnchorMin = new(0.5f, 1), AnchorMax = new(0.5f, 1) };
        shutter.Size = new(face.Width + 28, face.Height + 28);
        shutter.AnchoredPosition = new(0, 14);
        shutter.Add<ClipMask>();
        var full = shutter.Height;
        var slats = new Node("Slats", shutter) { Pivot = new(0.5f, 1), AnchorMin = new(0.5f, 1), AnchorMax = new(0.5f, 1), Size = face.Size };
        slats.AnchoredPosition = new(0, -14);
        slats.Add<LetterCard>().Look = up ? before : picture.Look;
        if (!up) picture.Look = before;
        Hold();
        Tween.Float(up ? full : rolled * full, up ? rolled * full : full, seconds, height => shutter.Height = height).SetTarget(shutter)
            .OnComplete(() =>
            {
                shutter.Destroy();
                Release(animated: false);
            });
    }

    /// <summary>To the middle and out of sight, or back from there.</summary>
    public void GlovesMove(Vector2 local, bool hide)
    {
        const float height = 300;
        SetMoving(true);
        var way = GetPath(Node.LocalPosition, local, height);
        Node.GetOrAdd<Group>().FadeTo(hide ? 0 : 1, MoveSeconds);
        Node.ScaleTo(hide ? 0.3f : 1, MoveSeconds);
        Node.FollowLocalPath(way, MoveSeconds).OnComplete(() => SetMoving(false));
    }
}
