/*
 * Pops stars or a camera up in the middle of the screen, flies them to a target read once from the
 * home screen, and ends each flight in LandAtHome, which gives the node back and sends the event.
 */
using System.Numerics;
using Cardwise.Host;
using ZendaFramework;

namespace MainGame;

/// <remarks>What flies from the middle of the screen to its place on the home screen. Without that screen nothing flies.</remarks>
public sealed partial class EffectPanel
{
    private static HomePanel? Home => UIMgr.S.FindPanel<HomePanel>();

    private async Task OnStarFly(int count)
    {
        const float popSeconds = 0.3f, flySeconds = 0.75f;
        // Without a home screen StarFlySuccess is not sent either.
        if (Home?.Box_HomePanel_Box.Node.Position is not { } box) return;
        await OneAfterAnother(count, popSeconds, async () =>
        {
            var star = Take(EffectPool.Stars)!;
            Flourish.AddTrail(star, 30);
            await TweenHelper.DoScaleFromTo(star, 0, 2, popSeconds).SetEase(Ease.OutBack).Done;
            star.ScaleTo(1, flySeconds);
            await star.FollowPath([(star.Position + box) / 2 - new Vector2(120), box], flySeconds).Done;
            LandAtHome(star, EventID.OneStarFly);
        });
        // OneAfterAnother returns as the last star finishes popping up, so one more flight time
        // brings the news to its landing: two stars land at 1.05 and 1.35 seconds, and 0.6 + 0.75
        // is 1.35.
        await WaitForSeconds(flySeconds);
        SendEvent(EventID.StarFlySuccess);
    }

    private async Task OnCameraFly(int count)
    {
        const float lookSeconds = 0.5f, flySeconds = 1;
        if (Home?.Top_Camera_HomePanel_Camera.Node.Find("Coin")!.Position is not { } counter) return;
        // One camera stands for the whole count, which only its label tells.
        var camera = Take(EffectPool.Cameras)!;
        camera.Find<MyText>("Count")!.Value = $"X{count}";
        AudioHelper.PlaySoundByName("add_one_camera");
        await TweenHelper.DoScaleFromTo(camera, 0.3f, 1, lookSeconds).SetEase(Ease.OutBack).Done;
        camera.ScaleTo(0.4f, flySeconds);
        await camera.FollowPath([SwingPast(camera.Position, counter, 100), counter], flySeconds).Done;
        LandAtHome(camera, EventID.CameraFlyFinish);
    }

    private void LandAtHome(Node node, EventID news)
    {
        GiveBack(node);
        AudioHelper.PlaySound("3_1");
        VibrateHelper.VibrateTest(1);
        SendEvent(news);
    }
}
