/*
 * Shows the field filling up before the race: a number climbs to the full count while avatars pop
 * up around the player's own. Opening builds one sequence from two tracks, counter and crowd,
 * which share only their start time, so the number does not follow the avatars on screen. The
 * sequence is kept in gathering so that going on or closing can stop it.
 */
using System.Numerics;
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <summary>The field gathers on a raft behind the player, faster and faster, before the race begins.</summary>
[UIInfoConfig(nameof(IslandRushFindPlayersPanel))]
public sealed class IslandRushFindPlayersPanel : IslandRushScreen
{
    private const int Ticks = 25;
    private const float BeginsAt = 0.5f;

    [Bound("Page/Pool/Label")] private readonly MyText txtGrandPrize = null!;
    [Bound] private readonly MyText txtPlayers = null!;
    [Bound] private readonly Node playerContainer = null!, playerTemp = null!, playerArea = null!, userAvatar = null!;

    private Tween? gathering;

    [field: Bound("ContinueBtn")] public MyButton ContinueBtn { get; } = null!;

    protected override void OnPanelOpen(object?[]? args)
    {
        base.OnPanelOpen(args);
        txtGrandPrize.Value = PrizeText;
        ShowCount(1);
        var steps = new Sequence();
        AddCounter(steps);
        AddCrowd(steps);
        gathering = steps.SetUnscaled().BindTo(Node);
    }

    protected override void AddEvent() => OnClick(ContinueBtn, OnContinueBtn);

    protected override void OnClose()
    {
        base.OnClose();
        gathering?.Kill();
    }

    private void OnContinueBtn()
    {
        // Hidden first, so that a second tap cannot open the race again.
        ContinueBtn.Node.Active = false;
        UIMgr.S.OpenPanel<IslandRushPanel>();
        gathering?.Kill();
        CloseWhenCovered();
    }

    private void AddCounter(Sequence steps)
    {
        var at = BeginsAt;
        for (var tick = 1; tick <= Ticks; tick++)
        {
            // Division rounds down, yet the last tick gives the exact total: 99 bots show 3 at
            // tick 1 and 99 at tick 25.
            var count = Model.GetInitialBotCount() * tick / Ticks;
            steps.InsertCall(at, () => ShowCount(count));
            // The gap shrinks from 0.12 s to about 0.037 s, so the count ends near 2.39 s.
            if (tick < Ticks) at += 0.12f - 0.09f * (tick - 1) / Ticks;
        }
        steps.InsertCall(at, CheerFullField).InsertCall(at + 1, () => ContinueBtn.Node.Active = true);
    }

    private void AddCrowd(Sequence steps)
    {
        var bots = Race.GetActiveBots();
        var crowd = new RaftCrowd(playerArea.Size, playerTemp.Width, Model.Luck);
        steps.InsertCall(BeginsAt, ShowPlayer);
        // Those at the back are made first, and all of them now, so that no frame of the count has work to do.
        var avatars = bots.Select((bot, turn) => (Bot: bot, Turn: turn, Place: crowd.Place(bot.botId))).OrderBy(racer => RaftCrowd.GetOrder(racer.Bot.botId));
        // Sorting runs the whole Select first, so places are found in the order of the bots; turn
        // keeps that order for their appearance.
        foreach (var (bot, turn, place) in avatars)
        {
            // Dress turns the avatar on, so it can be hidden only afterwards.
            var avatar = Dress(playerTemp.Copy(playerContainer, $"Bot_{bot.botId}_{bot.displayName}"), bot);
            (avatar.LocalPosition, avatar.Rotation, avatar.Active) = (playerArea.LocalPosition + place, crowd.GetTilt(), false);
            // 100 bots come 0.02 s apart, 40 or fewer 0.05 s, so all start within 2 s.
            steps.InsertCall(BeginsAt + 0.3f + turn * MathF.Min(2f / bots.Count, 0.05f), () =>
            {
                avatar.Active = true;
                PopUp(avatar);
            });
        }
        userAvatar.MoveToFront();
    }

    private void ShowPlayer()
    {
        Dress(userAvatar, Race.GetUserAvatarInfo());
        (userAvatar.LocalPosition, userAvatar.Scale) = (playerArea.LocalPosition + RaftCrowd.Centre, Vector2.Zero);
        new Sequence().Append(userAvatar.ScaleTo(1.1f, 0.4f).SetEase(Ease.OutBack)).Append(userAvatar.ScaleTo(1, 0.2f)).BindTo(Node);
    }

    private void ShowCount(int count) => txtPlayers.Value = $"{count}/{Model.GetInitialBotCount()}";

    private void CheerFullField()
    {
        AudioHelper.PlaySoundByName("ir_number_add");
        txtPlayers.Node.Parent!.PunchScale(new(0.12f), 0.4f, vibrations: 4);
    }
}
