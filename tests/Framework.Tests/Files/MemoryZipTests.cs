/*
 * Feeds MemoryZip archives with awkward names, too much content or damaged bytes, and checks that
 * unpacking gives plain file names and bounded content, or fails with InvalidDataException.
 */
using System.Buffers.Binary;
using System.IO.Compression;
using Xunit;

namespace ZendaFramework.Tests;

public sealed class MemoryZipTests
{
    /// <summary>
    /// A name is cut down to its last part; where that is empty or "..", the entry is left out and
    /// SingleOrDefault gives a null Name.
    /// </summary>
    [Theory]
    [InlineData("../../up", "up")]
    [InlineData(@"..\..\up", "up")]
    [InlineData("/etc/passwd", "passwd")]
    [InlineData("C:drive", "drive")]
    [InlineData("folder/..", null)]
    [InlineData("folder/", null)]
    public void No_entry_names_a_path(string name, string? given) =>
        Assert.Equal(given, MemoryZip.Unpack(MemoryZip.Pack([(name, [1])])).SingleOrDefault().Name);

    [Fact]
    public void A_small_archive_cannot_fill_the_memory()
    {
        using var packed = new MemoryStream();
        using (var archive = new ZipArchive(packed, ZipArchiveMode.Create))
        using (var entry = archive.CreateEntry("zeros").Open())
            entry.Write(new byte[MemoryZip.MostUnpacked + 1]);
        // The archive writes its directory when it is disposed, so the bytes may be taken only
        // after the using above has ended.
        var bomb = packed.ToArray();
        Assert.Throws<InvalidDataException>(() => MemoryZip.Unpack(bomb));

        // The unpacked size in the archive's directory.
        BinaryPrimitives.WriteInt32LittleEndian(bomb.AsSpan(bomb.AsSpan().LastIndexOf("PK\x01\x02"u8) + 24), 10);
        // The directory now claims 10 bytes while the data holds far more, and the content stops
        // at the claimed size.
        Assert.All(MemoryZip.Unpack(bomb), file => Assert.Equal(10, file.Content.Length));
    }

    [Fact]
    public void A_damaged_archive_gives_what_can_be_read_or_is_refused_in_one_way()
    {
        var whole = MemoryZip.Pack([("a", new byte[300]), ("b", [1, 2, 3])]);
        // One byte at a time is inverted in a fresh copy, and the message names the place that
        // failed.
        for (var place = 0; place < whole.Length; place++)
        {
            var damaged = whole.ToArray();
            damaged[place] ^= 0xFF;
            Assert.True(Record.Exception(() => MemoryZip.Unpack(damaged)) is null or InvalidDataException, $"at {place}");
        }
    }
}
