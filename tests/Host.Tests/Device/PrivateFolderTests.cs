/*
 * Checks that PrivateFolder has a path only while a HeadlessHost lives, and throws before and
 * after instead of falling back on a real folder.
 */
namespace Cardwise.Host.Tests;

public sealed class PrivateFolderTests
{
    [Fact]
    public void Before_and_after_its_own_folder_a_test_has_none()
    {
        Assert.Throws<InvalidOperationException>(() => PrivateFolder.Path);
        using (new HeadlessHost()) Assert.True(Directory.Exists(PrivateFolder.Path));
        Assert.Throws<InvalidOperationException>(() => PrivateFolder.Combine("cache"));
    }
}
