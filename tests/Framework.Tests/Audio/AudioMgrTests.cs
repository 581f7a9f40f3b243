/*
 * Follows sounds and music in AudioMgr from the id that a play call returns to their end, stop or
 * replacement. The engine reports the names it starts into heard, and the callbacks passed to
 * PlaySound put finished ids into ended. Tests move time on with Frames and compare both lists in
 * between.
 */
using Cardwise.Host;

namespace ZendaFramework.Tests.Audio;

public sealed class AudioMgrTests : EngineTest
{
    private readonly List<string> heard = [];
    private readonly List<int> ended = [];

    public AudioMgrTests() => Engine.Sound.Started += heard.Add;

    /// <summary>
    /// A missing sound also gets an id and ends some frames later, so a caller that waits for the
    /// callback goes on. The two ends may come in either order.
    /// </summary>
    [Fact]
    public void An_end_is_told_once_even_of_a_sound_that_is_missing()
    {
        var ids = new[] { "sound_14", "no such sound" }.Select(name => AudioMgr.S.PlaySound(name, callBack: ended.Add)).ToArray();
        Frames(2);
        Assert.Empty(ended);
        Frames(10);
        Assert.Equal(ids.Order(), ended.Order());
        Assert.False(AudioMgr.S.Stop(ids[0]));
        Assert.Equal(-1, AudioMgr.S.PlaySound(""));
    }

    [Fact]
    public void A_loop_goes_on_until_it_is_stopped()
    {
        var id = AudioMgr.S.PlaySound("sound_14", loop: true, ended.Add);
        Frames(20);
        Assert.True(ended.Count >= 2);
        // The running pass has started but not ended, so starts are one ahead: two ends mean three
        // starts.
        Assert.Equal(ended.Count + 1, heard.Count);
        Assert.True(AudioMgr.S.Stop(id));
        var before = heard.Count;
        Frames(20);
        Assert.Equal(before, heard.Count);
    }

    [Fact]
    public void Units_serve_again_and_never_run_out()
    {
        AudioMgr.S.maxPlaySoundCount = 2;
        for (var round = 0; round < 3; round++)
        {
            // Without ToArray, each further pass over the lazy query would play the eight sounds
            // again.
            var ids = Enumerable.Range(0, 8).Select(_ => AudioMgr.S.PlaySound("sound_14", callBack: ended.Add)).ToArray();
            // Eight sounds exceed the maximum of 2 and still get a unit each; once they have
            // ended, the pool holds 5.
            Assert.Equal(8, ids.Select(AudioUnit.GetAudioUnitByID).Distinct().Count());
            ended.Clear();
            Frames(12);
            Assert.Equal(ids, ended.Order());
            Assert.Equal(5, ObjectPool<AudioUnit>.S.currentCount);
        }
        Assert.Equal(24, heard.Count);
    }

    [Fact]
    public void Single_sounds_replay_replace_or_refuse()
    {
        var first = AudioMgr.S.PlaySoundSingleton("sound_14", replace: false);
        Assert.Equal(-1, AudioMgr.S.PlaySoundSingleton("sound_14", replace: false));
        Assert.Equal(first, AudioMgr.S.PlaySoundShoot("sound_14"));
        var second = AudioMgr.S.PlaySoundSingleton("sound_14", replace: true);
        Assert.NotEqual(first, second);
        Assert.False(AudioMgr.S.Stop(first));
        Frames(20);
        Assert.True(AudioMgr.S.PlaySoundSingleton("sound_14", replace: false) > second);
        // The starts are the first call, the shoot, which restarts under the same id, the
        // replacement and the last call; the refused one adds nothing.
        Assert.Equal(4, heard.Count);
    }

    [Fact]
    public void A_pause_puts_the_end_off_and_the_stop_is_told_once()
    {
        var stopped = new List<int>();
        var id = AudioMgr.S.PlaySound("sound_14", callBack: ended.Add);
        AudioUnit.GetAudioUnitByID(id)!.SetOnStopListener(stopped.Add);
        Frames(1);
        AudioMgr.S.Pause(id);
        Frames(30);
        Assert.Empty(ended);
        AudioMgr.S.Resume(id);
        Frames(12);
        Assert.Equal([id], ended);
        Assert.Equal([id], stopped);
        // Resume continues the sound; a restart would have added a second start.
        Assert.Single(heard);
    }

    [Fact]
    public void Music_goes_on_when_it_is_asked_for_again_and_beside_a_second_piece()
    {
        var id = AudioMgr.S.PlayBg("bgm_1");
        Frames(10);
        Assert.Equal(id, AudioMgr.S.PlayBg("bgm_1"));
        var second = AudioMgr.S.PlayMusicWithBgm("bgm_2");
        Frames(10);
        Assert.Equal(["bgm_1", "bgm_2"], heard);

        AudioMgr.S.Stop(second);
        Assert.Equal(("bgm_1", ""), (Engine.Sound.Music.Name, Engine.Sound.SecondMusic.Name));
        // A different background piece replaces the first under a new id, so the old id has
        // nothing left to stop.
        Assert.NotEqual(id, AudioMgr.S.PlayBg("bgm_2"));
        Frames(10);
        Assert.False(AudioMgr.S.Stop(id));
        Assert.Equal(["bgm_1", "bgm_2", "bgm_2"], heard);
    }

    [Fact]
    public void Sounds_that_are_switched_off_stay_so_and_still_end()
    {
        AudioMgr.S.isSoundEnable = false;
        // The next use of AudioMgr.S makes a new instance, so the switch has to be kept outside
        // the old one.
        AllSingletons.ReleaseAllSingletons();
        var id = AudioMgr.S.PlaySound("sound_14", callBack: ended.Add);
        Frames(12);
        Assert.Empty(heard);
        Assert.Equal([id], ended);
    }
}
