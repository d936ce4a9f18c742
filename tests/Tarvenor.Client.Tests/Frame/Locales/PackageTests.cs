/*
 * Fixes the binary form of text packages, and checks that reading restores what was written and
 * refuses damaged data. Written gives the bytes of a package and Read loads a new package from
 * such bytes, so the tests can alter the bytes in between. Keys are stored as hashes, which is why
 * lookups hash the name first.
 */
using poSerializer;
using Key = poSerializer.Key;

namespace Tarvenor.Client.Tests.Frame.Locales;

public sealed class PackageTests
{
    static byte[] Written(params (string Key, Localization Text)[] texts)
    {
        using var stream = new MemoryStream();
        Package.Write(stream, texts.ToDictionary(t => new Key(t.Key), t => t.Text, new poSerializer.EqualityComparer()));
        return stream.ToArray();
    }

    static Package Read(byte[] file)
    {
        var package = new Package();
        package.Read(new MemoryStream(file), useLocalizationCache: true);
        return package;
    }

    [Fact]
    public void The_bytes_are_the_agreed_ones()
    {
        // Literal bytes reveal a change of layout even if writer and reader still agree with each
        // other.
        Assert.Equal("01010000006100000000000000070000000001000000" + "0178", Convert.ToHexString(Written(("a", new("x")))));
        // Multiplies by 31 before adding each char: (97 * 31 + 98) * 31 + 99 = 96354.
        Assert.Equal(96354, Key.Hash("abc"));
    }

    [Fact]
    public void What_was_written_is_read()
    {
        string longText = string.Concat(Enumerable.Repeat("ż", 100));        // 200 bytes, whose length is encoded in two bytes
        var package = Read(Written(("one", new("a", null)), ("two", new(longText) { IsDevText = true }), ("none", new())));
        Assert.True(package.GetData(Key.Hash("one"), out var one));
        Assert.True(package.GetData(Key.Hash("two"), out var two));
        Assert.True(package.GetData(Key.Hash("none"), out var none));
        Assert.False(package.GetData(Key.Hash("three"), out _));
        // Join writes null like an empty text, so this proves that the second place was kept, not
        // which of the two it holds.
        Assert.Equal("a|", string.Join('|', one.Values));
        Assert.Equal((longText, true), (Assert.Single(two.Values), two.IsDevText));
        // The key is found although it has no values, unlike "three", which is unknown.
        Assert.Empty(none.Values);
        package.GetData(Key.Hash("one"), out var again);
        // A repeated lookup gives the object that was built the first time.
        Assert.Same(one, again);
    }

    [Fact]
    public void Damaged_packages_are_refused()
    {
        byte[] file = Written(("a", new("x")), ("b", new("y")));
        // The version is the first byte, so replacing it is enough to have the package refused.
        Assert.Equal("Package.Read: Invalid Stream Version '2', expected '1'!", Assert.Throws<InvalidDataException>(() => Read([2, .. file[1..]])).Message);
        // Nine bytes end right after the first key, in the middle of the table.
        Assert.Throws<EndOfStreamException>(() => Read(file[..9]));
        // The hashes of "a" and "b", 97 and 98, differ in their lowest byte alone, so copying one
        // byte is enough.
        file[13] = file[5];                                                  // makes the second key equal to the first one
        Assert.Throws<ArgumentException>(() => Read(file));
    }
}
