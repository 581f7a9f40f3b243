/*
 * Checks that preferences, the device id and the player's folder survive restarts, damage and
 * files held by others. Each test gets its own HeadlessHost, and with it a folder of its own.
 * StartAnew plays a restart of the program by switching PrivateFolder.Path away and back, so that
 * what follows is read from the disk again.
 */
namespace Cardwise.Host.Tests;

public sealed class PlayerDataTests : IDisposable
{
    private readonly HeadlessHost host = new();

    public void Dispose() => host.Dispose();

    [Fact]
    public void Preferences_and_the_device_id_outlive_the_program_once_saved()
    {
        var id = Device.Id;
        Preferences.SetText("name", "Zoë \"Z\"\n");
        Preferences.SetInt("level", 12);
        Preferences.SetFloat("volume", 0.1f);
        Preferences.Save();
        // This comes after Save and must be gone after the restart, where 12 is expected.
        Preferences.SetInt("level", 13);

        StartAnew();
        Assert.Equal(("Zoë \"Z\"\n", 12, 0.1f), (Preferences.GetText("name"), Preferences.GetInt("level"), Preferences.GetFloat("volume")));
        // A number asked for under a name that holds a text gives the default, as a missing name
        // does.
        Assert.Equal((5, "none"), (Preferences.GetInt("name", 5), Preferences.GetText("missing", "none")));
        Assert.Equal(id, Device.Id);
    }

    [Fact]
    public void Only_its_owner_opens_the_player_s_folder()
    {
        if (OperatingSystem.IsWindows()) return;
        const UnixFileMode owners = UnixFileMode.UserRead | UnixFileMode.UserWrite | UnixFileMode.UserExecute;
        var open = Directory.CreateDirectory(PrivateFolder.Combine("open")).FullName;
        // The folder starts out readable by others; setting it as the path has to take those
        // rights away.
        File.SetUnixFileMode(open, owners | UnixFileMode.GroupRead | UnixFileMode.OtherRead | UnixFileMode.OtherExecute);
        PrivateFolder.Path = open;
        Assert.Equal(owners, File.GetUnixFileMode(PrivateFolder.Path));
    }

    [Fact]
    public void Where_no_folder_can_be_made_it_is_known_that_the_player_s_is_a_temporary_one()
    {
        if (OperatingSystem.IsWindows()) return;
        var (usual, own) = (Environment.GetEnvironmentVariable("TMPDIR"), PrivateFolder.Path);
        Assert.False(PrivateFolder.IsTemporary);
        File.WriteAllText(Path.Combine(own, "file"), "");
        // On Unix the temporary folder is taken from TMPDIR. The path below cannot be made because
        // "file" is a file, so the player's folder has to move here.
        Environment.SetEnvironmentVariable("TMPDIR", own);
        PrivateFolder.Path = Path.Combine(own, "file/folder");
        Assert.Equal((Path.Combine(own, "Cardwise"), true), (PrivateFolder.Path, PrivateFolder.IsTemporary));
        // The variable belongs to the whole process, so other tests would see the change.
        Environment.SetEnvironmentVariable("TMPDIR", usual);
    }

    [Fact]
    public void A_damaged_file_is_set_aside()
    {
        var file = PrivateFolder.Combine("preferences.json");
        // Cut off in the middle, so it cannot be parsed.
        File.WriteAllText(file, "{ \"level\": 1");
        StartAnew();
        Assert.Equal(7, Preferences.GetInt("level", 7));
        Preferences.SetInt("level", 2);
        Preferences.Save();
        StartAnew();
        Assert.Equal(2, Preferences.GetInt("level"));
        // The damaged text is kept unchanged beside the new file, and only one copy is made.
        Assert.Equal("{ \"level\": 1", File.ReadAllText(Assert.Single(Directory.GetFiles(PrivateFolder.Path, "*.bad"))));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_file_that_another_program_holds_is_waited_for_and_never_overwritten(bool isLetGo)
    {
        var id = Device.Id;
        // FileShare.None shuts out other openings. FileMode.Open needs the file to exist, so it
        // must have been written by now.
        var held = new FileStream(PrivateFolder.Combine("preferences.json"), FileMode.Open, FileAccess.Read, FileShare.None);
        if (isLetGo) new Thread(LetGoSoon).Start();
        StartAnew();
        // If the file is freed after 700 ms, the old id is read and the engine reports no failure.
        // If it stays held, the program goes on with another id and a failure.
        Assert.Equal(isLetGo, Device.Id == id);
        Assert.Equal(isLetGo, host.Engine.Failure == null);
        // Both ways of saving are tried while the file may still be held. Neither may put the
        // substitute id in place of the real one, which has to be back at the end.
        Preferences.SaveInBackground();
        Preferences.Save();
        held.Dispose();
        StartAnew();
        Assert.Equal(id, Device.Id);

        void LetGoSoon()
        {
            Thread.Sleep(700);
            held.Dispose();
        }
    }

    [Theory]
    [InlineData("https://example.org/a?b=c", true)]
    [InlineData("mailto:help@example.org", true)]
    [InlineData("file:///etc/passwd", false)]
    [InlineData("/usr/bin/true", false)]
    [InlineData("calc.exe", false)]
    public void Only_web_and_mail_addresses_are_opened(string address, bool isOpened)
    {
        Assert.Equal(isOpened, Device.OpenAddress(address));
        // The host notes the addresses instead of opening them, so a refused one has to leave the
        // list empty.
        Assert.Equal(isOpened ? [address] : [], host.OpenedAddresses);
    }

    /// <summary>What was in memory is forgotten as soon as another folder was looked at.</summary>
    private static void StartAnew()
    {
        var folder = PrivateFolder.Path;
        PrivateFolder.Path = Path.Combine(folder, "other");
        _ = Device.Id;
        PrivateFolder.Path = folder;
    }
}
