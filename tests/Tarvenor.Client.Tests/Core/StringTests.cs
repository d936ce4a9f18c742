/*
 * Pins the text helpers: formatting in the game's language, comparing beginnings and ends,
 * cutting, timestamps and Roman numbers. Formatting depends on a current culture that is set
 * separately, so the test sets it before each format. The other helpers are given all their input
 * as arguments.
 */
using Tarvenor.Core;
using Tarvenor.Engine.Testing;
using Tarvenor.Frame.Devices;

namespace Tarvenor.Client.Tests.Core;

public sealed class StringTests : IDisposable
{
    readonly TestRig _rig = new();

    public void Dispose() => _rig.Dispose();

    /// <summary>
    /// Null is written as nothing and doubled braces as single ones. German uses a decimal comma,
    /// and an unknown language falls back to the point.
    /// </summary>
    [Theory]
    [InlineData("en", "{0}|{1:0.##}|{{0}}", "|1.5|{0}")]
    [InlineData("de", "+{1:0.00}", "+1,50")]
    [InlineData("xx", "{1:N1}", "1.5")]                 // an unknown language
    public void Formats_as_the_game_speaks(string language, string format, string shown)
    {
        VexelCultureInfo.SetCurrentCultureFromLocalizationLanguage(language);
        Assert.Equal(shown, StringFormat.Format(format, null, 1.5));
    }

    /// <summary>Its own string representation also uses the formatter.</summary>
    sealed record Nested(int Depth)
    {
        /// <summary>
        /// Runs a second Format while the outer one is still working, so the formatter must not
        /// overwrite its unfinished text. Depth 2 gives ((.)).
        /// </summary>
        public override string ToString() => Depth == 0 ? "." : StringFormat.Format("({0})", new Nested(Depth - 1));
    }

    [Fact]
    public void Formats_within_a_format_and_on_many_threads()
    {
        // An index without an argument throws, and the formatter has to remain usable for the
        // calls that follow.
        Assert.Throws<FormatException>(() => StringFormat.Format("{2}", 1, 2));
        Parallel.For(0, 1000, i => Assert.Equal($"a ((.)) {i}", StringFormat.Format("a {0} {1}", new Nested(2), i)));
    }

    /// <summary>
    /// The shorter text has to match the start or end of the longer one, whichever of the two it
    /// is. Two empty texts do not match, although "a" matches an empty value. The static calls are
    /// needed because string's own methods would win over extensions.
    /// </summary>
    [Theory]                                            // text, value, result of "starts", result of "ends"
    [InlineData("https://x", "http", true, false)]
    [InlineData("ht", "http", true, false)]             // a part of the value is sufficient
    [InlineData("htx", "http", false, false)]
    [InlineData("open_resource", "resource", false, true)]
    [InlineData("source", "resource", false, true)]
    [InlineData("", "", false, false)]
    [InlineData("a", "", true, true)]
    public void Both_ways(string text, string value, bool starts, bool ends) =>
        Assert.Equal((starts, ends), (StringExtensions.StartsWith(text, value), StringExtensions.EndsWith(text, value)));

    /// <summary>
    /// The emoji takes two chars, so the text has 8. A limit of 7 would split the pair, and the cut
    /// moves back to 6.
    /// </summary>
    [Theory]
    [InlineData("Hello 🐊", 8, "Hello 🐊")]
    [InlineData("Hello 🐊", 7, "Hello ")]
    [InlineData("Hello 🐊", 6, "Hello ")]
    public void A_text_that_is_too_long_ends_with_a_whole_character(string text, int limit, string cut) => Assert.Equal(cut, text.Cut(limit));

    [Fact]
    public void Dates_as_seconds()
    {
        // Fractions are dropped, so 1.9 seconds give 1. Dates too late for an int stop at its
        // maximum, while those before 1970 throw.
        Assert.Equal(1, new DateTime(1970, 1, 1, 0, 0, 1, 900).ToUnixTimeStamp());
        Assert.Equal(int.MaxValue, new DateTime(2100, 1, 1).ToUnixTimeStamp());
        Assert.Throws<ArgumentException>(() => new DateTime(1969, 12, 31).ToUnixTimeStamp());
    }

    /// <summary>
    /// Zero has no letters. 1994 uses the subtractive pairs: M, CM, XC, IV.
    /// </summary>
    [Theory]
    [InlineData(0, "")]
    [InlineData(1994, "MCMXCIV")]
    [InlineData(3999, "MMMCMXCIX")]
    public void Roman(int number, string letters) => Assert.Equal(letters, RomanNumbers.FromArabic(number));
}
