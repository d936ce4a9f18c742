/*
 * Checks the components that turn values into label text: typography, splitting, alliance names,
 * remaining time and timers. Make builds a label of a given font size with the component under
 * test, and the tests then compare the text or the active state of the labels. The timer tests use
 * Clock, whose time is set by hand, so that the results don't depend on real time.
 */
using Tarvenor.Engine.Testing;
using Tarvenor.Frame.Devices;
using Tarvenor.Frame.Locales;
using Tarvenor.Ui.Data.Times;
using Tarvenor.Ui.Framework.Formatters;
using Format = Tarvenor.Ui.Framework.Formatters.UiTextFormatter.Format;

namespace Tarvenor.Client.Tests.Ui.Formatters;

public sealed class FormatterTests : IDisposable
{
    readonly TestRig _rig = new();

    public void Dispose() => _rig.Dispose();

    /// <summary>
    /// The Text is added with its font size before the component under test, which is set up
    /// through the callback while it is added.
    /// </summary>
    static T Make<T>(float fontSize, Action<T>? authored = null) where T : Component, new()
    {
        var label = new SceneObject("Label", rect: true);
        label.Add<Text>(t => t.FontSize = fontSize);
        return label.Add(authored);
    }

    /// <summary>
    /// Both kinds of small caps use a ratio of 1.3. SmallCaps leaves the small letters at the
    /// label's 20 and raises the first ones to 26, while SmallCapsNew leaves the first at 26 and
    /// lowers the others to 20. Tags in the text are not taken for words.
    /// </summary>
    [Theory]
    [InlineData(Format.SmallCaps, 20, "HELLO WORLD 2", "<size=26>H</size>ELLO <size=26>W</size>ORLD <size=26>2</size>")]
    [InlineData(Format.SmallCaps, 20, "<b>A</b> B", "<b>A</b> <size=26>B</size>")]
    [InlineData(Format.SmallCapsNew, 26, "Hello", "H<size=20>ELLO</size>")]
    [InlineData(Format.SmallCapsNew, 26, "<size=9>i", "<SIZE=9><size=20>İ</size>")]        // the Turkish capital letter, but not in the tag
    [InlineData(Format.LargeSpacing, 20, "ABC", "A  B  C")]
    public void Typography(Format format, float fontSize, string text, string shown)
    {
        VexelCultureInfo.SetCurrentCultureFromLocalizationLanguage("tr");
        Assert.Equal(shown, Make<UiTextFormatter>(fontSize, f => f.m_format = format).FormatText(text));
    }

    [Fact]
    public void Writes_only_what_is_new()
    {
        var formatter = Make<UiTextFormatter>(20, f =>
        {
            f.m_smallCapsScale = 1;
            f.m_disableTextWhenEmpty = true;
        });
        formatter.Text = "one";
        formatter.TextField.Value = "written over";
        // The same text is set again after the label was changed from outside. It has to be
        // written once more, so comparing with the last text set is not enough to skip the work.
        formatter.Text = "one";
        Assert.Equal("one", formatter.TextField.Value);
        formatter.Text = "";
        Assert.False(formatter.SceneObject.ActiveSelf);
        formatter.Text = "two";
        Assert.True(formatter.SceneObject.ActiveSelf);
    }

    [Fact]
    public void The_name_of_an_alliances_building_goes_through_the_formatters_that_it_has()
    {
        UiTextFormatter name = Make<UiTextFormatter>(20, f =>
        {
            f.m_uppercase = true;
            f.m_smallCapsScale = 1;
        });
        Text tag = new SceneObject("Tag", rect: true).Add<Text>(), between = new SceneObject("Between", rect: true).Add<Text>();
        between.Add<UiAllianceTagSeparator>(s => s.m_text = between);
        tag.Add<UiAllianceBuildingName>(n =>
        {
            n.m_alliance = tag;
            n.m_name = name.TextField;
            n.m_nameFormatter = name;
        }).Set("<b>", "Fort");
        _rig.Step();
        // The angle brackets of the tag become similar-looking characters, so a player's "<b>"
        // can't act as markup. The name comes out in capitals, which shows that it went through
        // its formatter.
        Assert.Equal("\u2039b\u203A|FORT", tag.Value + between.Value + name.TextField.Value);
    }

    [Fact]
    public void Splitting()
    {
        var parts = new[] { Make<UiTextFormatter>(20, f => f.m_smallCapsScale = 1), Make<UiTextFormatter>(20, f => f.m_smallCapsScale = 1) };
        var splitter = new SceneObject("Splitter").Add<UiTextSplitter>(s => s.m_formatters = parts);
        splitter.Text = "one two three";
        // Each formatter takes one word and the last takes all that remain.
        Assert.Equal(["one", "two three"], parts.Select(p => p.Text));
        splitter.Text = "solo";
        // The second part must be emptied, or "two three" would stay from the text before.
        Assert.Equal(["solo", ""], parts.Select(p => p.Text));
    }

    /// <summary>
    /// Only the two largest units are shown: 90,061 seconds are 1 day, 1 hour, 1 minute and 1
    /// second, and the last two are dropped. A time that has run out is held at zero.
    /// </summary>
    [Theory]
    [InlineData(90_061, "1d\u00A01h")]
    [InlineData(3_599, "59m\u00A059s")]
    [InlineData(-5, "0s")]
    public void Remaining_time(long seconds, string shown)
    {
        new LoadLanguageCommand().Execute();
        var texts = Enumerable.Range(0, 4).Select(_ => new SceneObject("Text", rect: true).Add<Text>()).ToArray();
        new SceneObject("Time").Add<UiTimeFormatter>(t =>
        {
            t.m_valueA = texts[0];
            t.m_unitA = texts[1];
            t.m_valueB = texts[2];
            t.m_unitB = texts[3];
        }).RemainingSeconds = seconds;
        // The labels are joined with an ordinary space, but the expected strings have none, so a
        // single label may stay active and must hold the whole text.
        Assert.Equal(shown, string.Join(' ', texts.Where(t => t.SceneObject.ActiveSelf).Select(t => t.Value)));
    }

    sealed class Clock : IServerTimeDataProvider
    {
        public double CurrentTimeDouble { get; set; }
        public long CurrentTime => (long)CurrentTimeDouble;
        public bool IsTimeInThePast(long time) => time < CurrentTime;
        public bool IsTimeNowOrInThePast(long time) => time <= CurrentTime;
        public bool IsTimeInTheFuture(long time) => time > CurrentTime;
        public bool IsTimeNowOrInTheFuture(long time) => time >= CurrentTime;
    }

    [Fact]
    public void Countdown()
    {
        var clock = new Clock { CurrentTimeDouble = 130.2 };
        var journal = new List<string>();
        var timer = new UiTimer();
        timer.Init(clock, 1, 100, 160, (rest, progress) => journal.Add(FormattableString.Invariant($"{rest:F1} {progress:F3}")), () => journal.Add("end"));
        foreach (double now in new[] { 130.2, 130.9, 131.3, 160.5, 162 })
        {
            clock.CurrentTimeDouble = now;
            timer.Update();
        }
        // The second update comes only 0.7 seconds after the first and reports nothing. At 131.3
        // the progress is 31.3 / 60 = 0.522. The last report isn't clamped, so it shows -0.5 and
        // 1.008, and after the end the update at 162 stays silent.
        Assert.Equal(["29.8 0.503", "28.7 0.522", "-0.5 1.008", "end"], journal);
    }

    [Fact]
    public void A_lent_timer_may_give_itself_back_and_is_lent_again_after_that_frame()
    {
        // The time is already past the end at 160, so the timer ends in its first update.
        var clock = new Clock { CurrentTimeDouble = 170 };
        var timers = new SceneObject("Timers").Add<UiTimerManagerBehaviour>();
        int ends = 0;
        var timer = timers.GetTimer();
        timer.Init(clock, 1, 100, 160, null, () =>
        {
            ends++;
            timers.ReleaseTimer(timer);
            // Within its own callback the released timer must not be lent again, since the manager
            // is still busy with it.
            Assert.NotSame(timer, timers.GetTimer());
        });
        _rig.Step(3);
        Assert.Equal((1, timer), (ends, timers.GetTimer()));
    }
}
