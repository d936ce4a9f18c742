/*
 * Pins the results of small helpers for geometry, filtering, integer vectors, bit masks,
 * interpolation, text and battle reports. The tests share no state: each builds its input and
 * compares it with literal values. A change in rounding, packing or hashing therefore shows up
 * here as a failure.
 */
using Tarvenor.Core;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Vocabulary;

namespace Tarvenor.Client.Tests.Core;

public sealed class HelperTests
{
    [Theory]
    [InlineData(0, 0, 0, 5, LineType.Vertial, 0, 0, 5)]
    [InlineData(1, 1, 3, 5, LineType.Sloped, 0.5, 2, 4.472136)]
    [InlineData(2, 2, 2, 2, LineType.Point, 0, 0, 0)]
    public void Lines(float x, float y, float toX, float toY, LineType type, float ddx, float ddy, float length)
    {
        var line = new Line(new(x, y), new(toX, toY));
        // A slope without a run is given as 0, not as infinity. From (1,1) to (3,5) the steps are
        // 2 and 4, so Ddx is 2 / 4 = 0.5 and Ddy is 4 / 2 = 2.
        Assert.Equal((type, ddx, ddy), (line.LineType, line.Ddx, line.Ddy));
        Assert.Equal(length, line.Length, 5);
        // Holds for the point too: its length is 0, so Direction has to be finite there, because
        // NaN times 0 would spoil the end position.
        Assert.Equal(new Vector2(toX, toY), line.StartPos + line.Direction * line.Length);
    }

    /// <summary>
    /// The rest takes the sign of a positive divisor, where the % operator would give -1 for -1 and
    /// 5. A divisor of 0 hands the number back instead of throwing.
    /// </summary>
    [Theory]
    [InlineData(-1, 5, 4)]
    [InlineData(-5, 5, 0)]
    [InlineData(7, 5, 2)]
    [InlineData(7, 0, 7)]
    public void Remainders(int a, int b, int rest) => Assert.Equal(rest, MathUtils.Mod(a, b));

    [Theory]
    [InlineData(1, 1f / 60, 0)]
    [InlineData(2, 1f / 60, 0.1)]
    [InlineData(1, 0.05, 0.19)]
    [InlineData(9, 0.005, 0.19)]
    public void A_filter_steps_by_time_and_not_by_frames(int frames, float seconds, float reached)
    {
        var filter = new LowPassFilter(0.1f, 0) { TargetValue = 1 };
        // Each whole step closes a tenth of the gap: 0 to 0.1, then 0.1 + 0.9 * 0.1 = 0.19. Time
        // left over is carried to the next call, so nine frames of 0.005 s get as far as one of
        // 0.05 s, while one frame of 1/60 s is too short for a step.
        for (int i = 0; i < frames; i++) filter.Process(seconds);
        Assert.Equal(reached, filter.CurrentValue, 5);
    }

    [Fact]
    public void Whole_vectors()
    {
        // Y fills the upper half and X is added to it: 3 * 65536 + 5 = 196613, and -1 * 65536 + 5
        // = -65531. Unpacking has to undo the borrow that a negative Y causes.
        Assert.Equal((196613, -65531), (new IntVector2(5, 3).Compressed, new IntVector2(5, -1).Compressed));
        Assert.Equal(new IntVector2(5, -1), new IntVector2(-65531L));
        // The hash starts at 17 and multiplies by 23 before adding each part: (17 * 23 + 1) * 23 +
        // 2 = 9018, and 9018 * 23 + 3 = 207417.
        Assert.Equal((9018, 207417), (new IntVector2(1, 2).GetHashCode(), new IntVector3(1, 2, 3).GetHashCode()));
        // The first point is (3, 4, 7), so the differences are 2, 3 and 6, and the root of 4 + 9 +
        // 36 is 7.
        Assert.Equal(7, IntVector3.Distance(new IntVector3(1, 2, 3) * 2 + new IntVector3(1, 0, 1), new(1, 1, 1)));
        Assert.Equal((Vector3.Zero, Vector3.UnitZ), (default(IntVector3).normalized, new IntVector3(0, 0, 4).normalized));
    }

    [Fact]
    public void A_mask_is_set_if_all_its_bits_are_and_flags_are_shared_if_any_is()
    {
        (BitArray8 small, BitArray16 middle, BitArray32 large) = (default, default, default);
        // 0x86 without bit 4 leaves 0x82. Mask 6 then fails although its bit 2 is still set, and
        // the empty mask 0 counts as set.
        small.Set(0x86);
        small.Unset(4);
        middle.Set(0x8006);
        middle.Unset(4);
        large.Set(0x8000_0006);
        large.Unset(4);
        Assert.True(small.IsSet(0x82) && middle.IsSet(0x8002) && large.IsSet(0x8000_0002) && small.IsSet(0));
        Assert.False(small.IsSet(6) || middle.IsSet(6) || large.IsSet(6));

        // Bit 40 lies outside an int, so the flags must be compared at 64 bits. One common bit is
        // enough, but a zero flag has none to share.
        Assert.True(FileShare.Read.HasAnyFlag(FileShare.ReadWrite) && ((UiLogicEventType)(1L << 40)).HasAnyFlag((UiLogicEventType)(3L << 39)));
        Assert.False(FileShare.Read.HasAnyFlag(FileShare.Write) || FileShare.Read.HasAnyFlag(FileShare.None));
    }

    /// <summary>
    /// With 0 bits, neighbouring floats are equal but floats two steps apart are not; 1 bit allows
    /// the two steps. Both zeros are equal, and 2 and -2 stay different even at 30 bits.
    /// </summary>
    [Theory]
    [InlineData(1f, 1.0000001f, 0, true)]
    [InlineData(1f, 1.0000002f, 0, false)]
    [InlineData(-1f, -1.0000002f, 1, true)]
    [InlineData(0f, -0f, 0, true)]
    [InlineData(2f, -2f, 30, false)]
    public void Nearly_equal(float a, float b, int bits, bool equal) => Assert.Equal(equal, FloatCompare.AlmostEqual(a, b, bits));

    [Fact]
    public void Values_between_known_ones()
    {
        var sine = new SineTable(4);
        // A whole number is an index into the four entries 0, 1, 0, -1 and wraps in both
        // directions, so 5 reads entry 1 and -1 the last one. A float is a fraction of a full
        // turn.
        Assert.Equal((1, -1, 1), (sine.Get(5), sine.Get(-1), sine.Get(0.25f)));
        // Blends along the first factor, then the second: the pairs give 1.5 and 6, and 1.5 * 0.75
        // + 6 * 0.25 = 2.625.
        Assert.Equal(2.625f, QuadInterpolator.Interpolate(1, 2, 4, 8, 0.5f, 0.25f));
        Assert.Equal(new Color(0.375f, 0.125f, 0.125f), QuadInterpolator.Interpolate(Color.Black, new(1, 0, 0), new(0, 1, 0), new(0, 0, 1), 0.5f, 0.25f));
    }

    /// <summary>
    /// Units change at 1024, so 1000 is still shown in bytes. long.MinValue has no positive
    /// counterpart in a long, so the sign cannot be dropped by negating it there.
    /// </summary>
    [Theory]
    [InlineData(0, "0.0 bytes")]
    [InlineData(1000, "1,000.0 bytes")]
    [InlineData(1048576, "1.0 MB")]
    [InlineData(-1536, "-1.5 KB")]
    [InlineData(long.MinValue, "-8.0 EB")]
    public void Sizes(long bytes, string text) => Assert.Equal(text, Utility.BytesToSizeString(bytes));

    /// <summary>
    /// The parameter joins an existing query with &amp; and goes before the fragment. A relative
    /// address or another scheme than http and https gives null.
    /// </summary>
    [Theory]
    [InlineData("https://example.org/help", "https://example.org/help?inline=1")]
    [InlineData("http://example.org:81/?a=1#top", "http://example.org:81/?a=1&inline=1#top")]
    [InlineData("/help", null)]
    [InlineData("ftp://example.org/", null)]
    public void Inline_pages(string url, string? inline) => Assert.Equal(inline, Utility.GetInlineUrl(url));

    [Fact]
    public void A_report_answers_for_the_parts_that_it_has()
    {
        // Just the guardian part is filled. The getters answer null for a part that is absent,
        // even when the outer report itself is empty.
        var report = new Resp.Report { report = new() { guardianReport = new() { experienceChange = { 7 } } } };
        Assert.Equal([7], report.GetXpChange());
        Assert.Null(report.GetBattleStatistics());
        Assert.Null(new Resp.Report().GetGuardians());
    }

    /// <summary>
    /// The answers are independent of each other: 70 is an attack without being positive, 41 is
    /// positive without a place, and 55 is the row without survivors.
    /// </summary>
    [Theory]
    [InlineData(0, WmEntityType.None, false, false, true)]
    [InlineData(3, WmEntityType.City, true, true, true)]
    [InlineData(41, WmEntityType.None, true, false, true)]
    [InlineData(55, WmEntityType.FarmingGround, false, false, false)]
    [InlineData(70, WmEntityType.Monster, false, true, true)]
    [InlineData(77, WmEntityType.AllianceBuilding, true, false, true)]
    [InlineData(78, WmEntityType.None, false, false, true)]
    public void Outcomes_of_reports(int summary, WmEntityType place, bool positive, bool attack, bool survivors)
    {
        var s = (Shr.ReportSummary)summary;
        Assert.Equal((place, positive, attack, survivors), (s.GetLocationType(), s.IsPositiveSummary(), s.IsAttackSummary(), s.HasSurvivors()));
    }
}
