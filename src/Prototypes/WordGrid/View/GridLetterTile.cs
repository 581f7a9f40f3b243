namespace UI.Tessel;

/// <summary>A tile of the word grid with its looks and motions. The template sets how strong and how long they are.</summary>
public sealed class GridLetterTile : LetterTile
{
    private const float RemoveSeconds = 0.2f, SwellSeconds = 0.06f, SettleSeconds = 0.02f;

    private static readonly Color Marked = new(1, 0, 0);

    /// <summary>The size and the place to which the motions come back.</summary>
    private Vector2 m_Scale, m_AnchoredPos;

    private Node? m_TipStarEffect;
    private Action<Node>? m_AnimFinishAction;

    public Sprite? normalBgSprite { get; set; }

    /// <summary>The ground of a hinted tile; one that is only selected keeps its own.</summary>
    public Sprite? selectBgSprite { get; set; }

    public Color normalLetterColor { get; set; }

    public Color selectedLetterColor { get; set; }

    public int shakeAmount { get; set; }

    public float shakeForce { get; set; }

    public float shakeAnimDuration { get; set; }

    public int twistAmount { get; set; }

    public float twistForce { get; set; }

    public float twistAnimDuration { get; set; }

    public int pulseAmount { get; set; }

    public float pulseForce { get; set; }

    public float pulseAnimDuration { get; set; }

    public float moveAnimDuration { get; set; }

    public bool m_Initialized { get; private set; }

    /// <summary>Where in the world it stood when it was set up.</summary>
    public Vector2 StartPos { get; private set; }

    public bool IsHintDisplayed { get; private set; }

    public void Initialize() => m_Initialized = true;

    /// <summary>Takes the tile's place as its home and the scale as its size, and changes neither.</summary>
    public override void Setup(char letter, Vector2 scale)
    {
        Initialize();
        base.Setup(letter, scale);
        (m_Scale, m_AnchoredPos, StartPos) = (scale, Node.AnchoredPosition, Node.Position);
        CG.Alpha = 1;
        IsHintDisplayed = false;
        SetSelected(false, false);
    }

    public Rect GetRect() => Node.Rect;

    public bool IsShowSkin() => false;

    public void NoviceSetAnchoredPos(Vector2 pos) => m_AnchoredPos = pos;

    public void SetSelected(bool isSelected, bool justSelected)
    {
        bkgImage.Tint = isSelected || IsHintDisplayed ? Marked : Color.White;
        if (justSelected) Pulse();
        if (!isSelected) HideTipEffect();
    }

    public void ShowHint(bool animate)
    {
        (IsHintDisplayed, bkgImage.Sprite, LetterText.Color) = (true, selectBgSprite, selectedLetterColor);
        if (animate) Pulse();
    }

    public void HideHint(bool animate)
    {
        (IsHintDisplayed, bkgImage.Sprite, LetterText.Color) = (false, normalBgSprite, normalLetterColor);
        HideTipEffect();
        if (animate) Pulse();
    }

    public void SetTipStarEffect(Node? obj) => m_TipStarEffect = obj;

    public void HideTipEffect()
    {
        m_TipStarEffect?.Destroy();
        m_TipStarEffect = null;
    }

    /// <summary>A move that is under way turns to the new goal, and those who wait for it are called there.</summary>
    public void Move(Vector2 toPos, Action<Node>? animFinished)
    {
        UIAnimation.PositionX(Node, toPos.X, moveAnimDuration).Play();
        var upright = UIAnimation.PositionY(Node, toPos.Y, moveAnimDuration);
        upright.OnAnimationFinished += animFinished;
        upright.Play();
        m_AnchoredPos = toPos;
    }

    public void Remove(Action<Node>? animFinished)
    {
        HideTipEffect();
        LetterText.Node.Active = false;
        m_AnimFinishAction = animFinished;
        TweenHelper.DoScale(Node, 0, RemoveSeconds).OnComplete(() => OnRemove(Node));
    }

    public void OnRemove(Node obj)
    {
        m_AnimFinishAction?.Invoke(obj);
        m_AnimFinishAction = null;
    }

    public void EnterScaleAnim(float delay)
    {
        Node.Scale = Vector2.Zero;
        Wake();
        new Sequence().AppendInterval(delay).Append(Node.ScaleTo(m_Scale * 1.1f, SwellSeconds)).Append(Node.ScaleTo(m_Scale, SettleSeconds));
    }

    /// <summary>Comes back to where it stands from <paramref name="offsetY"/> below.</summary>
    /// <param name="targetPos">Makes no difference.</param>
    /// <param name="delay">How long the way takes.</param>
    public void DropAnim(Vector2 targetPos, float offsetY, float delay)
    {
        var home = Node.LocalPosition.Y;
        Node.SetLocalY(home - offsetY);
        Wake();
        Node.MoveLocalYTo(home, delay);
    }

    public void Shake(int axis) => Shake(axis, m_AnchoredPos, shakeAmount, shakeForce, shakeAnimDuration);

    public void Twist() => Twist(twistAmount, twistForce, twistAnimDuration);

    public void StopAllAnim()
    {
        Node.KillTweens();
        UIAnimation.DestroyAllAnimations(Node);
    }

    public void Reset()
    {
        StopAllAnim();
        m_Initialized = false;
        (Node.Scale, Node.Pivot) = (Vector2.One, new(0.5f));
    }

    private void Pulse() => Pulse(m_Scale, pulseAmount, pulseForce, pulseAnimDuration);

    private void Wake()
    {
        Node.Active = true;
        Node.KillTweens();
    }
}
