/*
 * Checks the fill, caption and highlight of progress bars, the contrast of their captions, and the
 * division of a ratio bar. Tests of the generic bar build it on the canvas and step once before
 * they give it values.
 */
using Tarvenor.Engine.Testing;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.ProgressBars;
using static Tarvenor.Ui.Widgets.ProgressBars.UiGenericProgressBar;

namespace Tarvenor.Client.Tests.Ui.Widgets;

public sealed class ProgressBarTests : IDisposable
{
    readonly TestRig _rig = new();
    readonly SceneObject _canvas = new("Canvas", rect: true);

    public ProgressBarTests()
    {
        SceneTexts.Need();
        _canvas.Add<Canvas>();
    }

    public void Dispose() => _rig.Dispose();

    [Theory]
    [InlineData(ProgressAppearanceType.Load, 30, 120, -1, false, 0.25f, "30")]
    [InlineData(ProgressAppearanceType.Load, 30, 120, -1, true, 0.25f, "90")]
    [InlineData(ProgressAppearanceType.Load, 0, 0, -1, false, 1, "0")]
    [InlineData(ProgressAppearanceType.TimerDefault, 3700, 4000, 0.25, false, 0.75f, "1h\u00A01m")]       // increases
    public void Amounts_and_times(ProgressAppearanceType type, long remaining, long maximum, float fraction, bool achieved, float filled, string shown)
    {
        var bar = _canvas.ProgressBar(type);
        _rig.Step();
        bar.SetMaxValue(maximum);
        bar.SetProgress(remaining, fraction, achieved);
        // A fraction of -1 leaves the bar to compute it: 30 / 120 = 0.25, and a maximum of 0
        // counts as full. The achieved amount is 120 - 30 = 90, with the same fill. A timer given
        // 0.25 fills the rest, 0.75, and shows 3700 seconds without the last 40.
        Assert.Equal((filled, shown), (bar.m_bar.Value, bar.m_progressValues.m_valueA.Value));
        Assert.Equal(filled < 1, bar.m_highlight.ActiveSelf);
    }

    /// <summary>A shield runs out, while work fills its bar.</summary>
    [Theory]
    [InlineData(ProgressAppearanceType.TimerDefault, 0.25f)]
    [InlineData(ProgressAppearanceType.Shield, 0.75f)]
    public void Work_needs_no_direction(ProgressAppearanceType type, float filled)
    {
        var bar = _canvas.ProgressBar(type);
        _rig.Step();
        // The caller passes the part done; the shield turns it into the part left, 1 - 0.25.
        bar.ShowWork(45, done: 0.25f);
        Assert.Equal((filled, "45s"), (bar.m_bar.Value, bar.m_progressValues.m_valueA.Value));
    }

    [Fact]
    public void Captions_stand_out_from_bars_of_every_colour()
    {
        foreach (var kind in Enum.GetValues<UiGenericProgressBar.Color>())
        {
            var fill = Looks.BarFill(ProgressBarSettings.ColorOf(kind), thin: false).Layers[0].Paint;
            // The paint can differ by height, so three heights are tested. The caption has to be
            // the lighter of the two, since its brightness is the numerator; 4.5 is the WCAG
            // contrast for normal text.
            foreach (float height in new[] { 0.25f, 0.5f, 0.75f })
                Assert.True((Brightness(Theme.Strong.Color) + 0.05) / (Brightness(fill.At(height)) + 0.05) >= 4.5, $"{kind} at {height}");
        }

        static double Brightness(Engine.Color c) => 0.2126 * Linear(c.R) + 0.7152 * Linear(c.G) + 0.0722 * Linear(c.B);
        // Undoes the sRGB curve, since luminance is a weighted sum of linear light.
        static double Linear(double value) => value <= 0.04045 ? value / 12.92 : Math.Pow((value + 0.055) / 1.055, 2.4);
    }

    [Fact]
    public void Shares_of_a_whole()
    {
        var fills = new[] { _canvas.Box("A").Rect!, _canvas.Box("B").Rect!, _canvas.Box("C").Rect! };
        var bar = _canvas.Add<UiRatioBar>(b => b.m_fills = fills);
        bar.Set([0.5f, 0, 0.5f], [1, 0, 1]);
        // A fill begins where the one before ended, so the empty share spans 0.5 to 0.5 and its
        // object is inactive.
        Assert.Equal([(0, 0.5f, true), (0.5f, 0.5f, false), (0.5f, 1, true)], fills.Select(f => (f.AnchorMin.X, f.AnchorMax.X, f.SceneObject.ActiveSelf)));
    }
}
