namespace ZendaFramework.Tests;

public class CipherTests
{
    private const string Key = "abcdefghijk";

    [Theory]
    [InlineData("")]
    [InlineData("sixteen letters!")]
    [InlineData("Größe 東京 🂡")]
    public void Texts_come_back(string text)
    {
        Assert.Equal(text, EncryptUtil.UnAesStr(EncryptUtil.AesStr(text, Key, Key), Key, Key));
        Assert.Equal(text, ZipHelper.DeZipStr(ZipHelper.ZipStr(text)));
        Assert.Equal(text, ZipHelper.DeZipStr(text));
    }

    /// <summary>Other programs read these forms, so they are checked against values made elsewhere.</summary>
    [Fact]
    public void Forms_are_the_published_ones()
    {
        Assert.Equal("D41D8CD98F00B204E9800998ECF8427E", EncryptUtil.Md532(""));
        Assert.Equal("nbZhxg9mSw39pOQvyJMT1Q==", EncryptUtil.AesStr("hello", Key, "zyxwvutsrqp"));
        Assert.Equal("hello", ZipHelper.DeZipStr("H4sIAAAAAAACA8tIzcnJBwCGphA2BQAAAA=="));
    }

    [Fact]
    public void A_small_text_cannot_unpack_to_a_huge_one()
    {
        var packed = ZipHelper.ZipStr(new string('a', ZipHelper.MaxUnpackedBytes + 1));
        Assert.Throws<InvalidDataException>(() => ZipHelper.DeZipStr(packed));
    }
}
