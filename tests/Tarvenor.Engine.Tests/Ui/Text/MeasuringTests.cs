/*
 * Measures texts without a scene and checks the layout that Texts.Measure returns for them. The
 * tests derive their own settings from s_plain, in which a font size of 20 gives lines of 24
 * units. Rather than rely on the widths of a particular font, they measure some words first and
 * use the result as the width of the box. Characters and VisibleCount are counted in UTF-16 code
 * units of the source text, tags included.
 */
namespace Tarvenor.Engine.Tests.Ui;

/// <summary>Tests the positions and sizes of characters in text layouts.</summary>
public sealed class MeasuringTests
{
    static readonly TextSettings s_plain = new() { FontSize = 20 };

    [Theory]                                                        // the code units that have a width, and the number that fits
    [InlineData("a<color=#fff000>b</color>", "a|b", 25)]
    [InlineData("<SIZE='40'><b>a</B></size>b", "a|b", 27)]
    [InlineData("<b>a<i>b</b>c</i>", "a|<|i|>|b|c|<|/|i|>", 17)]     // crossed tags: the outer pair applies, and the rest is text
    [InlineData("a<b>b", "a|<|b|>|b", 5)]                           // never closed
    [InlineData("a</b> <u>x</u>", "a|<|/|b|>| |<|u|>|x|<|/|u|>", 14)]
    [InlineData("<color=red>a</color>", "<|c|o|l|o|r|=|r|e|d|>|a|<|/|c|o|l|o|r|>", 20)]
    [InlineData("e\u0301\U0001F600!", "e|\U0001F600|!", 5)]        // an accent, and an emoji of two code units
    public void Markup(string text, string widths, int visible)
    {
        var layout = Texts.Measure(text, s_plain with { RichText = true });
        var wide = new List<string>();
        for (int i = 0; i < text.Length; i++)
            if (layout.Characters[i].Width > 0) wide.Add(char.IsHighSurrogate(text[i]) ? text.Substring(i, 2) : text[i].ToString());
        Assert.Equal(widths, string.Join('|', wide));
        // There is one entry more than there are code units: the position behind the last one.
        Assert.Equal(text.Length + 1, layout.Characters.Length);
        Assert.Equal(visible, layout.VisibleCount);
    }

    [Theory]                                                        // the width of the box equals that of the given words
    [InlineData("one two three", "one two", "one two |three")]
    [InlineData("one two\nthree", "three", "one |two\n|three")]
    [InlineData("a\n", "a", "a\n|")]
    [InlineData("12\u00A0345 men", "12\u00A0345", "12\u00A0345 |men")]
    [InlineData("1\u202F000 men", "1\u202F00", "1\u202F00|0 |me|n")]      // the line is broken within the number rather than at its space
    [InlineData("a well-known sea", "a well-k", "a well-|known |sea")]
    [InlineData("cold -25", "cold -", "cold |-25")]
    [InlineData("endless", "end", "end|less")]
    [InlineData("", "x", "")]
    public void Lines(string text, string width, string lines)
    {
        var room = new Vector2(Texts.Measure(width, s_plain).PreferredWidth, float.PositiveInfinity);
        var layout = Texts.Measure(text, s_plain with { Extents = room });
        var found = new List<string>();
        for (int i = 0; i < layout.Lines.Length; i++)
            found.Add(text[layout.Lines[i].Start..(i + 1 < layout.Lines.Length ? layout.Lines[i + 1].Start : text.Length)]);
        Assert.Equal(lines, string.Join('|', found));
    }

    [Theory]                                                        // three lines of 24 units in a box
    [InlineData(TextOverflow.Show, 72, 13, 3)]
    [InlineData(TextOverflow.Show, 50, 8, 3)]
    [InlineData(TextOverflow.Cut, 50, 8, 2)]
    [InlineData(TextOverflow.Cut, 10, 4, 1)]                        // at least one line
    [InlineData(TextOverflow.Dots, 50, 6, 2)]                       // characters of the second line are replaced by the ellipsis
    public void Overflow(TextOverflow overflow, float height, int visible, int lines)
    {
        float width = Texts.Measure("three", s_plain).PreferredWidth;
        var layout = Texts.Measure("one two three", s_plain with { Overflow = overflow, Extents = new(width, height) });
        Assert.Equal((visible, lines), (layout.VisibleCount, layout.Lines.Length));
    }

    [Fact]
    public void Pixels_from_the_pivot()
    {
        var box = s_plain with { Extents = new(100, 100), Pivot = new(0.5f, 0.5f), PixelsPerUnit = 2 };
        var left = Texts.Measure("ab", box);
        var right = Texts.Measure("ab", box with { Align = Align.LowerRight });
        // Positions are pixels from the pivot, with Y upwards: the upper left corner is 50 units
        // away in both directions, times 2.
        Assert.Equal(new Vector2(-100, 100), left.Characters[0].Cursor);
        Assert.Equal(48, left.Lines[0].Height, 0.01f);
        // The cursor is at the upper edge of its line, so in the lowest line it is one line
        // height, 24 * 2 = 48, above the lower edge at -100.
        Assert.Equal(-100 + 48, right.Characters[0].Cursor.Y, 0.01f);
        // This is the entry behind "b", so it marks the right end of the text.
        Assert.Equal(100, right.Characters[2].Cursor.X, 0.01f);
        Assert.Equal(left.PreferredWidth, left.Characters[0].Width + left.Characters[1].Width, 0.01f);
    }

    [Fact]
    public void Best_fit_shrinks_before_it_cuts_words()
    {
        var fitted = s_plain with { BestFit = true, MinSize = 20, MaxSize = 40 };
        // Without a box the largest size applies, so this is the width at 40, and every size below
        // is calculated from it.
        float wide = Texts.Measure("Barracks", fitted).PreferredWidth;
        Assert.Equal(40, Texts.Measure("Barracks", fitted with { Extents = new(wide, 48) }).FontSize);
        // Here the width decides: 0.76 * 40 = 30.4, rounded down to 30. In the next case it is the
        // height: 40 / 1.2 = 33.3, so 33.
        Assert.Equal(30, Texts.Measure("Barracks", fitted with { Extents = new(wide * 0.76f, 48) }).FontSize);
        Assert.Equal(33, Texts.Measure("Barracks", fitted with { Extents = new(wide, 40) }).FontSize);

        // At the least size the word still needs half of the width but gets a third. Only then are
        // characters replaced by dots.
        var least = Texts.Measure("Barracks", fitted with { Wrap = false, Overflow = TextOverflow.Dots, Extents = new(wide / 3, 48) });
        Assert.Equal(20, least.FontSize);
        Assert.InRange(least.VisibleCount, 3, 7);
        // The size never falls below MinSize, even if the box is far too small.
        Assert.Equal(40, Texts.Measure("Barracks", fitted with { MinSize = 40, Extents = new(10, 10) }).FontSize);
    }

    [Theory]
    [InlineData("ÄÖÜẞäöüß ÁÉÍÓÚÜÑáéíóúüñ¿¡ ÀÂÆÇÉÈÊËÎÏÔŒÙÛÜŸàâæçéèêëîïôœùûüÿ ÃÕãõ ÌÒìò")]         // de es fr pt it
    [InlineData("ĄĆĘŁŃÓŚŹŻąćęłńóśźż ÁČĎÉĚÍŇÓŘŠŤÚŮÝŽáčďéěíňóřšťúůýž")]                           // pl cs
    [InlineData("АБВГДЕЁЖЗИЙКЛМНОПРСТУФХЦЧШЩЪЫЬЭЮЯабвгдеёжзийклмнопрстуфхцчшщъыьэюя")]
    [InlineData("„“”‚‘’«»‹›–—…·•№€£%‰×÷−±≤≥°\u00A0\u202F ←↑→↓↔▲▼◀▶★☆✓✔✕✖♥⚔⚡")]
    public void Fonts_have_all_letters(string letters)
    {
        foreach (string name in new[] { "Text", "Headline" })
            Assert.Equal("", string.Concat(letters.EnumerateRunes().Where(rune => !Font.Find(name).Has(rune))));
    }

    [Fact]
    public void Digits_have_one_width()
    {
        foreach (bool bold in new[] { false, true })
            Assert.Single(
                "0123456789".Select(digit => Texts.Measure(bold ? $"<b>{digit}</b>" : $"{digit}", s_plain with { RichText = true }).PreferredWidth).Distinct());
    }
}
