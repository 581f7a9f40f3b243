/*
 * Checks EncryptUtil and ZipHelper by round trips and against fixed outputs. A round trip alone
 * would still pass if both directions changed together, though texts from other programs could
 * then no longer be read. Malformed digits and oversized packed texts are tried as well.
 */
namespace ZendaFramework.Tests;

public class CipherTests
{
    /// <summary>
    /// Eleven characters are shorter than an AES key or block, so EncryptUtil has to bring them to
    /// length.
    /// </summary>
    private const string Key = "abcdefghijk";

    [Theory]
    [InlineData("")]
    [InlineData("sixteen letters!")]
    [InlineData("Größe 東京 🂡")]
    public void Texts_come_back(string text)
    {
        Assert.Equal(text, EncryptUtil.UnAesStr(EncryptUtil.AesStr(text, Key, Key), Key, Key));
        Assert.Equal(text, ZipHelper.DeZipStr(ZipHelper.ZipStr(text)));
        // Text that was not packed comes back unchanged.
        Assert.Equal(text, ZipHelper.DeZipStr(text));
    }

    /// <summary>Other programs read these forms, so they are checked against values made elsewhere.</summary>
    [Fact]
    public void Forms_are_the_published_ones()
    {
        Assert.Equal("D41D8CD98F00B204E9800998ECF8427E", EncryptUtil.Md532(""));
        // The key and the argument after it differ here, so mixing them up would show.
        Assert.Equal("nbZhxg9mSw39pOQvyJMT1Q==", EncryptUtil.AesStr("hello", Key, "zyxwvutsrqp"));
        Assert.Equal("hello", ZipHelper.DeZipStr("H4sIAAAAAAACA8tIzcnJBwCGphA2BQAAAA=="));
    }

    [Theory]
    [InlineData("0a 1B", "0A1B")]
    [InlineData("", "")]
    [InlineData("0A1", null)]
    public void Hexadecimal_digits_are_read_in_pairs(string digits, string? bytes)
    {
        if (bytes == null) Assert.Throws<FormatException>(() => EncryptUtil.StrToHexByte(digits));
        else Assert.Equal(bytes, EncryptUtil.ToHexString(EncryptUtil.StrToHexByte(digits)));
        // With an odd number of digits StrToHexByte throws, while Str2Bytes drops the last: 0A1
        // gives 0A.
        Assert.Equal(bytes ?? "0A", EncryptUtil.ToHexString(EncryptUtil.Str2Bytes(digits)));
    }

    [Fact]
    public void A_small_text_cannot_unpack_to_a_huge_one()
    {
        var packed = ZipHelper.ZipStr(new string('a', ZipHelper.MaxUnpackedBytes + 1));
        Assert.Throws<InvalidDataException>(() => ZipHelper.DeZipStr(packed));
    }
}
