/*
 * Tests how records get to disk and back, also when files are damaged, held, blocked or only half
 * moved. Current files lie in SaveDataMgr.Folder, the previous ones in "last-good", those being
 * written in "unfinished" and unreadable ones in "damaged". A changed record is written by
 * Host.Step or at the latest by Restart, and the next Data call loads the files. A test that
 * plants a file therefore does so after Restart and before that call, or else before the first
 * call of all.
 */
using System.Diagnostics;
using Cardwise.Host;
using Xunit;
using ZendaFramework;

namespace MainGame.Tests;

public sealed class SaveTests : PlayerTest
{
    /// <summary>These tests put something else into the files.</summary>
    protected override bool ChecksRecords => false;

    private static string Damaged => Path.Combine(SaveDataMgr.Folder, "damaged");

    [Fact]
    public void Every_record_of_a_new_player_is_on_disk_after_the_first_frame()
    {
        Assert.Equal(500, Data<ItemData>().GetItemNum(ItemId.Coin));
        Host.Step();
        var records = typeof(GameData).Assembly.GetTypes().Where(type => type is { IsClass: true, IsAbstract: false } && type.IsAssignableTo(typeof(IDataClass)));
        // Each file bears the full name of its class. The lists must be equal, so a stray file in
        // the folder fails the test as well as a missing one.
        Assert.Equal(records.Select(type => type.FullName).Order(), Directory.GetFiles(SaveDataMgr.Folder).Select(Path.GetFileName).Order());
    }

    [Fact]
    public void A_record_can_be_kept_in_a_place_of_its_own()
    {
        var first = Open();
        first.ResetAsNew();
        first.data!.AddAdsSpinCount();
        first.Save(force: false);
        Assert.True(File.Exists(Path.Combine(SaveDataMgr.Folder, "extra", "wheel")));

        // A handler of its own has nothing in memory, so the count can only come from the file.
        var second = Open();
        second.Load();
        Assert.Contains("[name=adsSpinCount,value=1]", second.data!.ToString());

        // Name and folder have to be set before Load or Save, as they make up the path.
        static DataClassHandler<SpinData> Open()
        {
            var handler = new DataClassHandler<SpinData>(new(SaveDataMgr.Folder));
            handler.SetFileName("wheel");
            handler.SetFilePathDir("extra");
            return handler;
        }
    }

    [Fact]
    public void What_changed_in_a_frame_is_there_after_a_restart()
    {
        var day = new DateTime(2025, 8, 6, 0, 0, 0, DateTimeKind.Local);
        // These records hold what is hard to write as JSON: a date as key, maps within maps,
        // tuples, a whole board and items of different classes.
        Data<GameData>().SetOpenSecDic(day, 1.5);
        Data<HalloweenData25>().SetBonusRewardMap(new() { [0] = new() { [1] = [(1001, 50)] } });
        Data<DailyChallengeData>().SetChallengeData(new ChallengeSaveData { levelSaveData = CreateLevel() });
        PlayerArchitecture.S.GetSystem<InventorySystem>().AddItem(ItemId.Heads, 7);
        PlayerArchitecture.S.GetSystem<InventorySystem>().AddItem(5, 2);
        Host.Step();
        Restart();

        Assert.Equal(1.5, Data<GameData>().openSecDic[day]);
        Assert.Equal((1001, 50), Data<HalloweenData25>().GetBonusRewardMap(0, 1)![0]);
        // The loaded board is another object, so it is compared member by member with a fresh one.
        Assert.Equivalent(CreateLevel(), Data<DailyChallengeData>().challengeSaveData!.levelSaveData, strict: true);
        Assert.Equal([7], PlayerArchitecture.S.GetSystem<InventorySystem>().GetHeadIds());
        Assert.True(PlayerArchitecture.S.GetSystem<InventorySystem>().IsEnough(5, 2));
    }

    [Theory]
    [InlineData("")]
    [InlineData("no Base64!")]
    [InlineData("bm8gY2lwaGVy")]
    public void A_damaged_file_gives_way_to_the_last_good_copy_and_is_kept(string content)
    {
        // The first frame writes 1. The second writes 2 and leaves the 1 as the last good copy,
        // which is what the damaged file gives way to.
        Data<ShopData>().AddConsumptionAmount(1);
        Host.Step();
        Data<ShopData>().AddConsumptionAmount(1);
        Host.Step();
        Restart();
        File.WriteAllText(FileOf<ShopData>(), content);

        Assert.Equal(1, Data<ShopData>().buyCount);
        // The content must be unchanged, so that the player's file could still be looked into.
        Assert.Equal(content, File.ReadAllText(Assert.Single(Directory.GetFiles(Damaged))));
    }

    [Fact]
    public void A_file_of_an_older_version_loads()
    {
        // A list that is null becomes empty, an unknown member is ignored, and a missing one keeps
        // its default, here the 2 free rewards. None of this makes the file a damaged one.
        WriteFile<GameData>("""{"userName":"","dailyRedPointList":null,"propItems":null,"gone":[1],"isDirty":true}""");
        WriteFile<LevelsData>("""{"lanCheckSaveData":{"English":{"level":3,"findWords":null}},"lanCurLevel":{"English":30}}""");

        Assert.Equal("", Data<GameData>().userName);
        Assert.Equal(2, Data<GameData>().freeRewardCount);
        Assert.Empty(Data<GameData>().dailyRedPointList);
        Assert.Empty(PlayerArchitecture.S.GetSystem<InventorySystem>().GetHeadIds());
        Assert.Empty(Data<LevelsData>().GetSaveData()!.findWords);
        // The file has no lanCurOpenLevel, so its 30 is derived from lanCurLevel on loading.
        Assert.Equal(30, Data<LevelsData>().lanCurOpenLevel[AllLanguage.English]);
    }

    [Fact]
    public void What_is_saved_for_a_language_that_only_another_version_knows_is_passed_over()
    {
        // The entries under the unknown language do not even fit their types, yet they must not
        // spoil the rest of the file.
        WriteFile<LevelsData>("""{"lanLevelMap":{"Quenya":{"1":null}},"lanCheckSaveData":{"Quenya":{"level":[3]}},"lanCurLevel":{"Quenya":3,"English":30}}""");
        Assert.Equal(30, Data<LevelsData>().GetCurLevel());
        Assert.False(Directory.Exists(Damaged));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_file_that_another_program_holds_is_waited_for_and_never_taken_for_damaged(bool isLetGo)
    {
        // Level 20 becomes the last good copy and Restart writes 21. Reading 20 at the end would
        // mean that the held file had been given up for its copy.
        Data<LevelsData>().SetCurLevel(20);
        Host.Step();
        Data<LevelsData>().SetCurLevel(21);
        Restart();
        // FileShare.None keeps everyone else from opening the file. If the thread does not let go
        // of it, the end of the block does, so the last checks can read it either way.
        using (var held = new FileStream(FileOf<LevelsData>(), FileMode.Open, FileAccess.Read, FileShare.None))
        {
            // A thread of its own, as those of the pool may be busy for longer than the game waits.
            if (isLetGo) new Thread(LetGoSoon).Start();
            Data<LevelsData>().AddPassNum();
            Host.Step();
            Restart();

            void LetGoSoon()
            {
                Thread.Sleep(500);
                held.Dispose();
            }
        }

        // The game goes on if the file comes free in time and otherwise ends with a failure. In
        // both cases the level is still 21 and nothing was set aside.
        Assert.Equal(isLetGo, Host.Engine.Failure == null);
        Assert.Equal(21, Data<LevelsData>().GetCurLevel());
        Assert.False(Directory.Exists(Damaged));
    }

    [Fact]
    public void A_damaged_file_that_cannot_be_set_aside_is_not_overwritten()
    {
        // Puts a first file on disk. It is written only once, so there is no last good copy and
        // the count starts from 0 afterwards.
        Data<ShopData>();
        Restart();
        File.WriteAllText(FileOf<ShopData>(), "?");
        // A file under this name keeps the folder for damaged files from being made.
        File.WriteAllText(Damaged, "in the way");
        for (var frame = 0; frame < 3; frame++)
        {
            Data<ShopData>().AddConsumptionAmount(1);
            Host.Run(6);
            // The game plays on with a record in memory, but the damaged file is the only one
            // there is and has to stay until it has been set aside.
            Assert.Equal("?", File.ReadAllText(FileOf<ShopData>()));
        }

        File.Delete(Damaged);
        // The way is free now. Without any further change the old file is moved away and the 3
        // from memory is written.
        Host.Run(6);
        Restart();
        Assert.Equal("?", File.ReadAllText(Assert.Single(Directory.GetFiles(Damaged))));
        Assert.Equal(3, Data<ShopData>().buyCount);
    }

    /// <summary>
    /// All three decrypt and are valid JSON. The first has the members of another class, the second
    /// has none, and the third has a level without its result.
    /// </summary>
    [Theory]
    [InlineData("""{"itemMaps":{"1":5},"purchases":[]}""")]
    [InlineData("{}")]
    [InlineData("""{"lanLevelMap":{"English":{"1":null}}}""")]
    public void A_file_with_a_strangers_content_or_a_hole_gives_way_to_the_last_good_copy(string json)
    {
        Data<LevelsData>().SetCurLevel(20);
        Host.Step();
        Data<LevelsData>().SetCurLevel(21);
        Restart();
        WriteFile<LevelsData>(json);

        Assert.Equal(20, Data<LevelsData>().GetCurLevel());
        Assert.Single(Directory.GetFiles(Damaged));
    }

    [Fact]
    public void Null_collections_become_empty_at_every_depth()
    {
        // Here the map of a language is null, which counts as empty. A null in the place of a
        // single level's result counts as damage instead, as the test above shows.
        WriteFile<LevelsData>("""{"lanLevelMap":{"English":null},"lanCheckSaveData":{"English":null},"lanCurLevel":{"English":30}}""");
        WriteFile<HalloweenData25>("""{"bonusRewardMap":{"0":{"1":null}}}""");

        Assert.Empty(Data<LevelsData>().TryGetLanLevelMap());
        Assert.Null(Data<LevelsData>().GetSaveData());
        Assert.Empty(Data<HalloweenData25>().GetBonusRewardMap(0, 1)!);
        Assert.False(Directory.Exists(Damaged));
    }

    [Theory]
    [InlineData("anothermeadow", "silverbirch")]
    [InlineData("quietmeadow", "copperbeech")]
    public void A_save_under_another_key_ends_the_game_and_stays_as_it_is(string key, string iv)
    {
        // Touching the manager and restarting leaves a full set of files, which are then encrypted
        // anew with their content intact.
        _ = SaveDataMgr.S;
        Restart();
        var ours = Settings.Section<SaveFileSettings>("saveFiles");
        foreach (var file in Directory.GetFiles(SaveDataMgr.Folder))
            File.WriteAllText(file, EncryptUtil.AesStr(EncryptUtil.UnAesStr(File.ReadAllText(file), ours.keyText, ours.ivText), key, iv));
        var before = ReadAll();

        Data<ShopData>().AddConsumptionAmount(1);
        Host.Step();
        Restart();

        // When no file can be read the key is wrong rather than the files, so the game stops and
        // names the settings section to look at.
        Assert.Contains("saveFiles", Host.Engine.Failure);
        Assert.Equal(before, ReadAll());

        // Includes the subfolders, so a file set aside or a new copy would show as a difference.
        static Dictionary<string, string> ReadAll() =>
            Directory.GetFiles(SaveDataMgr.Folder, "*", SearchOption.AllDirectories).ToDictionary(file => file, File.ReadAllText);
    }

    [Fact]
    public void Counts_stop_at_their_largest_value()
    {
        var items = Data<ItemData>();
        // With the 500 coins of a new player the sum would be 400 above the largest int. It stops
        // there and does not turn negative.
        items.AddItem(ItemId.Coin, int.MaxValue - 100);
        Assert.Equal(int.MaxValue, items.GetItemNum(ItemId.Coin));
    }

    [Fact]
    public void A_file_cannot_name_classes_of_its_own()
    {
        // The class named here is no item of the game. The whole record is refused, so uid is the
        // "0" of a new player and not the 5 from the file.
        WriteFile<GameData>("""{"uid":"5","propItems":{"1":{"$type":"System.IO.FileInfo, System.Runtime","id":1}}}""");
        Assert.Equal("0", Data<GameData>().uid);
        Assert.NotEmpty(Directory.GetFiles(Damaged));
    }

    [Theory]
    [InlineData("Game")]
    [InlineData("Core")]
    public void A_class_is_known_whichever_assembly_held_it_when_the_file_was_written(string assembly)
    {
        // Only the class name decides. The assembly part may differ, as classes move between
        // assemblies while old files keep the former name.
        WriteFile<GameData>($$"""{"propItems":{"1":{"$type":"MainGame.HeadPropItem, {{assembly}}","id":1,"headIds":[7]} } }""");
        Assert.Equal([7], Assert.IsType<HeadPropItem>(Data<GameData>().propItems[1]).headIds);
    }

    [Fact]
    public void A_failed_write_is_logged_once_and_tried_again()
    {
        Data<ShopData>();
        Host.Step();
        // A folder where the unfinished file should go makes each write fail until it is removed.
        var inTheWay = Directory.CreateDirectory(Path.Combine(SaveDataMgr.Folder, "unfinished", "MainGame.ShopData"));
        var errors = new List<string>();
        HostLog.Written += Listen;
        Data<ShopData>().AddConsumptionAmount(1);
        Host.Run(12);
        // The event is static and would go on calling this listener after the test.
        HostLog.Written -= Listen;
        inTheWay.Delete();
        // Nothing changes in these frames, so the record must still be waiting to be written from
        // before.
        Host.Run(6);
        Restart();

        Assert.Single(errors);
        Assert.Equal(1, Data<ShopData>().buyCount);

        void Listen(HostLogLevel level, string text)
        {
            if (level == HostLogLevel.Error) errors.Add(text);
        }
    }

    [Fact]
    public void No_frame_waits_for_the_disk()
    {
        if (OperatingSystem.IsWindows()) return;
        Data<ShopData>();
        Host.Step();
        Host.Engine.IsStepped = false;
        // Whoever writes into a pipe waits until someone reads.
        var pipe = Path.Combine(SaveDataMgr.Folder, "unfinished", "MainGame.ShopData");
        Process.Start("mkfifo", [pipe]).WaitForExit();
        using var seen = new ManualResetEventSlim();
        // The reader does not start until the frames are through. If a frame waited for the pipe,
        // the wait would end after 20 seconds with false and the reading would free the writer, so
        // the test fails and does not hang.
        var read = Task.Run(() => (seen.Wait(TimeSpan.FromSeconds(20)), File.ReadAllBytes(pipe).Length));

        Data<ShopData>().AddConsumptionAmount(1);
        Host.Step(3);
        seen.Set();
        var (hasGoneOn, length) = Await(() => read);
        Assert.True(hasGoneOn);
        // Shows that the save did go into the pipe, as otherwise the frames would have had nothing
        // to wait for.
        Assert.NotEqual(0, length);
    }

    [Fact]
    public void A_record_that_cannot_be_written_does_not_hold_back_the_others()
    {
        Data<GameData>().propItems[1] = new UnknownItem();
        // The item was put straight into the map, which sets no mark, so the record has to be
        // marked by hand to be written at all.
        Data<GameData>().SetDataDirty();
        Data<ShopData>().AddConsumptionAmount(1);
        Host.Step();
        Restart();
        Assert.Equal(1, Data<ShopData>().buyCount);
    }

    /// <summary>
    /// Without the seal both records fall back to 0. With it both reach 1, even if one of the two
    /// files had already been moved to its place.
    /// </summary>
    [Theory]
    [InlineData(false, false, 0)]
    [InlineData(true, false, 1)]
    [InlineData(true, true, 1)]
    public void A_save_point_that_was_cut_short_counts_whole_or_not_at_all(bool isSealed, bool isHalfMoved, int expected)
    {
        Data<ShopData>();
        Host.Step();
        Data<ShopData>().AddConsumptionAmount(1);
        Data<ItemData>().ModifyItem(ItemId.Star, 1, sendEvent: false);
        Host.Step();
        Restart();
        // Rebuilds the moment between writing and moving: the new file is back in "unfinished" and
        // the previous one is in its place again. For a half moved save point ItemData stays where
        // it is.
        TakeBack(FileOf<ShopData>());
        if (!isHalfMoved) TakeBack(FileOf<ItemData>());
        // The presence of this file says that all files of the save point were written.
        if (isSealed) File.WriteAllText(Path.Combine(SaveDataMgr.Folder, "unfinished", "sealed"), "");

        Assert.Equal((expected, expected), (Data<ShopData>().buyCount, Data<ItemData>().GetItemNum(ItemId.Star)));
        // The remains are cleared away on loading, whether they were used or dropped.
        Assert.Empty(Directory.GetFiles(Path.Combine(SaveDataMgr.Folder, "unfinished")));

        static void TakeBack(string file)
        {
            File.Move(file, Path.Combine(SaveDataMgr.Folder, "unfinished", Path.GetFileName(file)));
            File.Move(Path.Combine(SaveDataMgr.Folder, "last-good", Path.GetFileName(file)), file);
        }
    }

    /// <summary>
    /// The disk refuses either the writing of the new file or its move to the final place.
    /// </summary>
    [Theory]
    [InlineData("unfinished/MainGame.ShopData")]
    [InlineData("MainGame.ShopData")]
    public void A_file_that_the_disk_refuses_holds_back_what_changed_with_it(string refused)
    {
        Data<ShopData>();
        Host.Step();
        File.Delete(Path.Combine(SaveDataMgr.Folder, refused));
        var inTheWay = Directory.CreateDirectory(Path.Combine(SaveDataMgr.Folder, refused));
        Spend();
        Kill();
        var spent = Data<ShopData>().buyCount;
        // Both changed in the same frame, so both are saved or neither is. Which of the two
        // depends on where the disk refused.
        Assert.Equal(spent, Data<ItemData>().GetItemNum(ItemId.Star));

        Spend();
        inTheWay.Delete();
        // The blocked changes are tried again once the folder is gone, and both counts are then
        // one higher than before.
        Host.Run(6);
        Kill();
        Assert.Equal((spent + 1, spent + 1), (Data<ShopData>().buyCount, Data<ItemData>().GetItemNum(ItemId.Star)));

        void Spend()
        {
            Data<ShopData>().AddConsumptionAmount(1);
            Data<ItemData>().AddItem(ItemId.Star, 1);
            Host.Step();
        }

        // Abandon drops the manager without a last save, so the next start finds only what was
        // already on disk.
        void Kill()
        {
            SaveDataMgr.S.Abandon();
            Restart();
        }
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void What_is_kept_from_its_place_at_the_end_is_there_at_the_next_start(bool isKilled)
    {
        Data<ShopData>();
        Host.Step();
        // Nothing can take the place of a folder.
        File.Delete(FileOf<ShopData>());
        Directory.CreateDirectory(FileOf<ShopData>());
        // Shop counts go up in three frames and stars only from the second on, so later save
        // points have to join the one that is waiting: 3 and 2.
        for (var frame = 1; frame <= 3; frame++)
        {
            Data<ShopData>().AddConsumptionAmount(1);
            if (frame > 1) Data<ItemData>().AddItem(ItemId.Star, 1);
            Host.Step();
        }
        if (isKilled) SaveDataMgr.S.Abandon();
        Restart();
        Assert.Equal((3, 2), (Data<ShopData>().buyCount, Data<ItemData>().GetItemNum(ItemId.Star)));

        // The place is still taken during this start, and the waiting save must outlast it too.
        // Once the folder is gone, the next loading moves the file to where it belongs.
        Restart();
        Directory.Delete(FileOf<ShopData>());
        Assert.Equal((3, 2), (Data<ShopData>().buyCount, Data<ItemData>().GetItemNum(ItemId.Star)));
        Assert.True(File.Exists(FileOf<ShopData>()));
    }

    /// <summary>
    /// The older save point waits sealed in "unfinished" and the newer one lies in "newer" below
    /// it. Unsealed, the newer one is dropped and both counts are 1. Sealed, it wins with 2, also
    /// when one of its files has already replaced the older one.
    /// </summary>
    [Theory]
    [InlineData(false, false, 1)]
    [InlineData(true, false, 2)]
    [InlineData(true, true, 2)]
    public void A_save_point_that_replaces_a_waiting_one_counts_whole_or_not_at_all(bool isSealed, bool isHalfMoved, int expected)
    {
        string[] places = [SaveDataMgr.Folder, Path.Combine(SaveDataMgr.Folder, "unfinished"), Path.Combine(SaveDataMgr.Folder, "unfinished", "newer")];
        List<(string Name, byte[] Content)[]> states = [];
        Data<ItemData>().ModifyItem(ItemId.Star, 0, sendEvent: false);
        // Takes the bytes of both files after each frame, so the three states hold the counts 0, 1
        // and 2.
        foreach (var _ in places)
        {
            Host.Step();
            states.Add([.. new[] { FileOf<ShopData>(), FileOf<ItemData>() }.Select(file => (Path.GetFileName(file), File.ReadAllBytes(file)))]);
            Data<ShopData>().AddConsumptionAmount(1);
            Data<ItemData>().AddItem(ItemId.Star, 1);
        }
        // Has to come before the files are planted, as the save at the end of the session would
        // write over them.
        Restart();
        foreach (var (place, files) in places.Zip(states))
        {
            Directory.CreateDirectory(place);
            foreach (var (name, content) in files) File.WriteAllBytes(Path.Combine(place, name), content);
        }
        File.WriteAllText(Path.Combine(places[1], "sealed"), "");
        if (isSealed) File.WriteAllText(Path.Combine(places[2], "sealed"), "");
        // Moves only the shop file, so "unfinished" holds one file of each save point.
        if (isHalfMoved) File.Move(Path.Combine(places[2], states[0][0].Name), Path.Combine(places[1], states[0][0].Name), overwrite: true);

        Assert.Equal((expected, expected), (Data<ShopData>().buyCount, Data<ItemData>().GetItemNum(ItemId.Star)));
        Assert.Empty(Directory.GetFiles(places[1], "*", SearchOption.AllDirectories));
    }

    [Fact]
    public void The_end_waits_until_the_disk_takes_the_save()
    {
        Data<ShopData>();
        Host.Step();
        var inTheWay = Directory.CreateDirectory(Path.Combine(SaveDataMgr.Folder, "unfinished", "MainGame.ShopData"));
        // Frees the place from another thread, because the test's own thread is busy with the end
        // of the game.
        new Thread(() =>
        {
            Thread.Sleep(700);
            inTheWay.Delete();
        }).Start();
        Data<ShopData>().AddConsumptionAmount(1);
        Host.Engine.Quit();
        Host.Step();
        // Reads the file itself, since asking Data would give the record in memory.
        Assert.Equal(1, ((ShopData)SaveDataMgr.S.ReadRecord("MainGame.ShopData", File.ReadAllBytes(FileOf<ShopData>()))!).buyCount);
    }

    [Fact]
    public void A_folder_that_does_not_open_is_not_that_of_a_new_player()
    {
        if (OperatingSystem.IsWindows()) return;
        Data<LevelsData>().SetCurLevel(20);
        Restart();
        var (folder, aside) = (SaveDataMgr.Folder, SaveDataMgr.Folder + "-aside");
        Directory.Move(folder, aside);
        // A link to itself opens for nobody, not even for the one whom no rights hold back.
        File.CreateSymbolicLink(folder, folder);
        // If the folder were taken for a missing one, this would begin a new player and the next
        // frame would write the records. The game has to stop with a failure instead.
        Data<LevelsData>().AddPassNum();
        Host.Step();
        Restart();
        Assert.Contains("cannot be opened", Host.Engine.Failure);

        File.Delete(folder);
        Directory.Move(aside, folder);
        // With the folder back in place the old progress is there, so nothing was lost by the
        // failed start.
        Assert.Equal(20, Data<LevelsData>().GetCurLevel());
    }

    [Fact]
    public void After_a_restart_the_old_records_write_nothing()
    {
        // Keeps the object beyond the restart, as code with an old reference would. Its second
        // change stays in memory, so the count on disk remains 1.
        var old = Data<ShopData>();
        old.AddConsumptionAmount(1);
        Restart();
        Assert.Equal(1, Data<ShopData>().buyCount);

        old.AddConsumptionAmount(1);
        Host.Step();
        Restart();
        Assert.Equal(1, Data<ShopData>().buyCount);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void What_others_write_down_on_pause_and_at_the_end_is_saved(bool isPause)
    {
        // The record is fetched first, so the save manager exists before these listeners are
        // added. Its save must still contain what they change, though they were added later.
        var shop = Data<ShopData>();
        Host.Engine.PauseChanged += _ => shop.AddConsumptionAmount(1);
        Host.Engine.Quitting += () => shop.AddConsumptionAmount(1);
        if (isPause) Host.Engine.SetPaused(true);
        else Host.Engine.Quit();
        Host.Step();

        var saved = (ShopData)SaveDataMgr.S.ReadRecord("MainGame.ShopData", File.ReadAllBytes(FileOf<ShopData>()))!;
        Assert.Equal(1, saved.buyCount);
    }

    [Fact]
    public void A_deleted_player_starts_anew()
    {
        Data<ShopData>().AddConsumptionAmount(1);
        Host.Step();
        SaveDataMgr.S.DeleteAll();
        // This change comes after the deletion and must not bring the player back at the restart.
        Data<ShopData>().AddConsumptionAmount(1);
        Restart();
        Assert.Equal(0, Data<ShopData>().buyCount);
    }

    [Fact]
    public void Thousands_of_results_are_saved_while_the_game_goes_on()
    {
        var levels = Data<LevelsData>();
        Host.Engine.IsStepped = false;
        // Loading drops results above the current level, so it is set well beyond the 2000 that
        // are written.
        levels.SetCurLevel(3000, test: true);
        for (var level = 1; level <= 2000; level++)
        {
            levels.SetData(level, 3, bonus: true, win: true, costExtraNum: 0, test: true);
            // Gives 40 frames in all, with saving and further changes going on side by side.
            if (level % 50 == 0) Host.Step();
        }
        levels.SetSaveData(CreateLevel());
        // The file must hold the latest state when the pause begins. The board is removed from
        // memory afterwards and no frame follows, so finding it in the file proves that the pause
        // saved it.
        Host.Engine.SetPaused(true);
        Host.Engine.SetPaused(false);
        levels.SetSaveData(null);

        var saved = (LevelsData)SaveDataMgr.S.ReadRecord("MainGame.LevelsData", File.ReadAllBytes(FileOf<LevelsData>()))!;
        Assert.Equal(2000, saved.TryGetLanLevelMap().Count);
        Assert.Equivalent(CreateLevel(), saved.GetSaveData(), strict: true);
    }

    [Fact]
    public void A_new_day_begins_once_by_the_clock_that_tells_it()
    {
        Assert.True(SaveDataMgr.S.TryBeginNewDay());
        Data<GameData>().ReduceFreeRewardCount();
        Assert.False(SaveDataMgr.S.TryBeginNewDay());
        // One of the 2 free rewards was used, and the refused second call must not give it back.
        // The next day by the test clock does.
        Assert.Equal(1, Data<GameData>().freeRewardCount);

        Time.Now = Time.Now.AddDays(1);
        Assert.True(SaveDataMgr.S.TryBeginNewDay());
        Assert.Equal(2, Data<GameData>().freeRewardCount);
    }

    /// <summary>
    /// Makes a new object at each call, so what was saved can be compared with a copy that the game
    /// has not touched. It fills nested classes, lists and a map.
    /// </summary>
    private static LevelSaveData CreateLevel() => new()
    {
        level = 3,
        time = 12.5f,
        gridData = new GridData { data = [new CardData(1, 2.5f, 3, "QU", CardType.Lock, "a", 4, LetterRule.Fixed) { UID = 9 }] },
        config = new LevelConfig { id = 3, words = ["WORD"] },
        baseCardDataList = [new BaseCardData { uid = 9, word = "QU" }],
        extraSaveData = new ExtraSaveData { leftCardData = [new ExtraCardSaveData { word = "E" }] },
        triggeredDic = { [1] = 2 },
    };

    /// <summary>
    /// Encrypts the text with the game's own key, so only its content is being tested. The folder
    /// is created because it may not exist before the manager is first used.
    /// </summary>
    private static void WriteFile<T>(string json)
    {
        var keys = Settings.Section<SaveFileSettings>("saveFiles");
        Directory.CreateDirectory(SaveDataMgr.Folder);
        File.WriteAllText(FileOf<T>(), EncryptUtil.AesStr(json, keys.keyText, keys.ivText));
    }

    /// <summary>
    /// An item class outside the game's assemblies, which makes the record that holds it impossible
    /// to write.
    /// </summary>
    private sealed class UnknownItem : PropItemBase;
}
