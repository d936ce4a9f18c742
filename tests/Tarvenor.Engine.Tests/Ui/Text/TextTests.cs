/*
 * Puts labels on a canvas and checks what becomes of them in running frames: the room they get
 * from a layout, the text they show, the memory they use and the textures that hold their glyphs.
 * Label creates a label of size 20 on the shared canvas or below a given parent. Layouts and
 * textures are brought up to date by Rig.Step, whereas Value and PreferredWidth can be read
 * straight after a change. The last test paints single glyphs without any label.
 */
using Tarvenor.Engine.Testing;

namespace Tarvenor.Engine.Tests.Ui;

/// <summary>Tests labels on a canvas.</summary>
public sealed class TextTests : RigTest
{
    readonly SceneObject _canvas = new("canvas", null, rect: true);

    public TextTests()
    {
        _canvas.Add<Canvas>();
        _canvas.Add<CanvasScaler>();
    }

    Text Label(string words, SceneObject? parent = null) =>
        new SceneObject("label", parent ?? _canvas, rect: true).Add<Text>(t => (t.Value, t.FontSize) = (words, 20));

    [Fact]
    public void Layouts_give_a_label_the_room_that_it_wants()
    {
        var column = new SceneObject("column", _canvas, rect: true);
        column.Rect!.SetSize(new(200, 500));
        column.Add<VerticalLayout>();
        var text = Label("some words that need more than a single line of two hundred units", column);
        var below = Label("below", column);
        Rig.Step();
        // The text wraps to four lines of 24 units in a column of 200.
        Assert.Equal(4 * 24, text.SceneObject.Rect!.Size.Y, 0.01f);
        text.Value = "one line";
        Rig.Step();
        Assert.Equal(24, text.SceneObject.Rect!.Size.Y, 0.01f);
        // Adds the part of the height above the pivot to the position, which gives the upper edge.
        // It must be directly below the single line of 24 units, whatever the pivot is.
        Assert.Equal(-24, below.SceneObject.Rect!.AnchoredPosition.Y + below.SceneObject.Rect.Size.Y * (1 - below.SceneObject.Rect.Pivot.Y), 0.01f);
        Assert.Equal(["one line", "below"], Rig.VisibleTexts());
    }

    [Fact]
    public void Written_letters_and_assigned_strings_replace_each_other_and_a_clone_has_its_own()
    {
        var label = Label("assigned");
        float longer = label.PreferredWidth;
        // Write replaces the whole text and does not append: after "12" and "3" the label reads
        // "3". The clone is made in between and keeps "12", so the two must not share their
        // letters.
        label.Write("12");
        Assert.True(label.PreferredWidth < longer);
        var clone = Life.Clone(label.SceneObject, _canvas.Transform).Get<Text>()!;
        label.Write("3");
        Assert.Equal(("3", "12"), (label.Value, clone.Value));
        // The same string as at the beginning. It must not be taken for unchanged, as other
        // letters have been written since.
        label.Value = "assigned";
        Assert.Equal(longer, label.PreferredWidth);
    }

    [Fact]
    public void Changing_labels_needs_no_memory()
    {
        var labels = Enumerable.Range(0, 100).Select(i => Label($"{i}")).ToArray();
        string[] words = [.. Enumerable.Range(0, 100).Select(i => (i * 7919).ToString("N0"))];
        int frame = 0;
        void Change(int frames)
        {
            // The frame counter lives outside, so the second call goes on at 110 and the labels
            // keep changing during the measurement.
            for (int end = frame + frames; frame < end; frame++)
            {
                // Each label shows the next word in each frame. With 100 words, 100 frames bring
                // every word to every label, and the first 110 cover that before memory is
                // counted.
                for (int i = 0; i < labels.Length; i++) labels[i].Value = words[(i + frame) % words.Length];
                Rig.Step();
            }
        }
        Change(110);        // each word has been on each label
        Assert.Equal(0, TestRig.AllocatedBytes(() => Change(100)));
    }

    [Fact]
    public void A_full_page_is_followed_by_another()
    {
        var first = Label("first");
        first.FontSize = 250;
        Rig.Step();
        var page = first.MainTexture;
        // Sizes from 100 to 199 need glyphs of their own, which together are too many for the page
        // that holds the first label.
        var others = Enumerable.Range(100, 100).Select(size => { var label = Label("MWQ"); label.FontSize = size; return label; }).ToArray();
        Rig.Step();
        Assert.NotSame(page, others[^1].MainTexture);
        // A new page must not move labels whose glyphs are already on the old one.
        Assert.Same(page, first.MainTexture);
        first.Value = "now";
        // The first page may only go when none of the labels uses it any more, so all of them get
        // other words.
        foreach (var label in others) label.Value = "new";
        Rig.Step();
        Assert.False(page.Exists());
    }

    [Theory]                                                        // the pixel in the centre of the picture
    [InlineData("\u25A0", 255, 255, 255)]
    [InlineData("\U0001F600", 255, 222, 46)]
    public void Glyphs_are_painted(string sign, int red, int green, int blue)
    {
        var glyph = Texts.Measure(sign, new()).Glyphs[0];
        var look = new GlyphLook(glyph.Face, glyph.Glyph, Size: 4 * 40, Shift: 1, Outline: 0, IsSlanted: false, IsLight: true);
        var area = look.Area;
        var pixels = GlyphPainter.Paint(look, area);
        // Four bytes per pixel, row by row. Half the height times the width, plus half the width,
        // leads to the pixel in the centre.
        var middle = pixels.Slice((area.Height / 2 * area.Width + area.Width / 2) * 4, 4);
        // The fourth byte is the opacity: the first pixel, in a corner, has to be empty and the
        // centre filled.
        Assert.Equal((0, 255), (pixels[3], middle[3]));
        // The three differences together may reach 59, which leaves room for small deviations in
        // painting.
        Assert.True(Math.Abs(middle[0] - red) + Math.Abs(middle[1] - green) + Math.Abs(middle[2] - blue) < 60, $"{middle[0]} {middle[1]} {middle[2]}");
    }
}
