using System.Numerics;
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>
/// A racer on the map; its node is at its feet. The layout's scripts let it crouch, stretch and tumble, and say when it leaves
/// the ground. While it is on its way it takes no other order.
/// </summary>
public sealed class IRAvatarItem : MyBehaviour
{
    private const int BotOrder = 0, UserOrder = 100, FallingOrder = 1000;
    private const float BotScale = 0.6f;
    private const float FlightSeconds = 0.5f, ArcHeight = 100;

    /// <summary>It has arrived by then, even if its script never says so.</summary>
    private const float MoveAtMost = 1.4f;

    [Bound] private readonly PlayerHeadItem head = null!;
    [Bound] private readonly Timeline jump = null!, dead = null!;
    [Bound] private readonly Node markMe = null!;
    [Bound] private readonly Particles drops = null!;

    private IslandRushBotData botData = new();
    private bool isUserAvatar, isFalling;
    private int order;
    private Vector2 target;
    private Action? onAnimationComplete;
    private Tween? move, flight;

    public IslandRushBotData GetBotData() => botData;

    public bool IsUserAvatar() => isUserAvatar;

    public bool IsAnimating() => move != null;

    public void SetupAsUserAvatar(IslandRushBotData userData) => Setup(userData, isUser: true, "UserAvatar");

    public void SetupAsBotAvatar(IslandRushBotData bot) => Setup(bot, isUser: false, $"Bot_{bot.botId}");

    public void SetAvatarAppearance(int headId, int frameId)
    {
        head.SetHeadById(headId);
        head.SetFrameById(frameId);
    }

    public void StandAt(Vector2 position)
    {
        Node.Position = position;
        SetSortingOrder(order);
    }

    /// <summary>Among racers of the same order, the one who stands lower on the map is in front.</summary>
    public void SetSortingOrder(int sortingOrder)
    {
        order = sortingOrder;
        foreach (var racer in Node.Parent!.AllBelow<IRAvatarItem>().OrderBy(racer => racer.order).ThenByDescending(racer => racer.Node.LocalPosition.Y))
            racer.Node.MoveToFront();
    }

    public void SetToHighestLayer() => SetSortingOrder(FallingOrder);

    public void AnimateJumpToPosition(Vector2 targetPos, float delay, Action? onComplete = null) => Begin(targetPos, delay, falls: false, jump.Play, onComplete);

    public void AnimateJumpToTreasureIsland(Vector2 targetPos, float delay, Action? onComplete = null) => AnimateJumpToPosition(targetPos, delay, onComplete);

    public void AnimateHighJumpToSea(Vector2 seaPos, float delay, Action? onComplete = null) => Begin(seaPos, delay, falls: true, dead.Play, onComplete);

    /// <summary>A fall from where it stands, without a script.</summary>
    public void AnimateDirectJumpToSea(float delay, Action? onComplete = null)
    {
        const float seconds = 0.8f;
        Begin(Node.Position + new Vector2(Random.Shared.Next(-100, 101), -200), delay, falls: true, Drop, onComplete);

        void Drop() => flight = new Sequence()
            .Append(Node.MoveLocalTo(target, seconds).SetEase(Ease.OutQuad))
            .Join(Node.ScaleTo(0, seconds).SetEase(Ease.InQuad))
            .Join(Node.RotateTo(180, seconds))
            .OnComplete(Arrive).SetUnscaled().BindTo(Node);
    }

    /// <summary>Called by both scripts when the feet leave the ground.</summary>
    public void OnSignla_JumpStart()
    {
        if (!IsAnimating()) return;
        if (!isFalling) AudioHelper.PlaySoundByName("ir_jump_next");
        var from = Node.LocalPosition;
        var apex = MathF.Max(from.Y, target.Y) + ArcHeight;
        flight = Tween.Float(0, 1, FlightSeconds, Fly).SetEase(Ease.Linear).OnComplete(Land).SetUnscaled().BindTo(Node);

        void Fly(float share) => Node.LocalPosition = new(
            float.Lerp(from.X, target.X, share),
            share < 0.5f ? float.Lerp(apex, from.Y, MathF.Pow(1 - 2 * share, 2)) : float.Lerp(apex, target.Y, MathF.Pow(2 * share - 1, isFalling ? 2 : 3)));
    }

    /// <summary>Whoever waited for the end does not hear of it.</summary>
    public void StopAllAnimations()
    {
        EndMove();
        jump.Stop();
        dead.Stop();
    }

    public void ResetToNormalState()
    {
        StopAllAnimations();
        Node.Active = true;
        jump.Rewind();
        dead.Rewind();
        (Node.Scale, Node.Rotation) = (new(isUserAvatar ? 1 : BotScale), 0);
        markMe.Active = isUserAvatar;
        SetSortingOrder(isUserAvatar ? UserOrder : BotOrder);
    }

    private void Setup(IslandRushBotData data, bool isUser, string name)
    {
        PageBinding.Bind(this);
        (botData, isUserAvatar, Node.Name) = (data, isUser, name);
        dead.Ended += Arrive;
        SetAvatarAppearance(data.headId, data.frameId);
        ResetToNormalState();
    }

    private void Begin(Vector2 worldTarget, float delay, bool falls, Action start, Action? onComplete)
    {
        if (IsAnimating()) return;
        (target, isFalling, onAnimationComplete) = (Node.Parent!.ToLocal(worldTarget), falls, onComplete);
        if (falls)
        {
            SetToHighestLayer();
            markMe.Active = false;
        }
        move = new Sequence().InsertCall(delay, start).InsertCall(delay + MoveAtMost, Arrive).SetUnscaled().BindTo(Node);
    }

    /// <summary>In the sea the script goes on until the racer is under water.</summary>
    private void Land()
    {
        if (!isFalling)
        {
            Arrive();
            return;
        }
        AudioHelper.PlaySoundByName("ir_jump_to_sea");
        RushParticles.Play(drops, RushParticles.Splash);
    }

    private void Arrive()
    {
        var callback = onAnimationComplete;
        EndMove();
        Node.LocalPosition = target;
        if (isFalling) Node.Active = false;
        else SetSortingOrder(order);
        callback?.Invoke();
    }

    private void EndMove()
    {
        move?.Kill();
        flight?.Kill();
        (move, flight, onAnimationComplete) = (null, null, null);
    }
}
