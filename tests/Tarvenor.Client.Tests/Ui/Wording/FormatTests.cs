/*
 * Checks how UiTextTools writes numbers, percentages, bonuses, durations and moments, with the
 * rounding, prefixes and spacing that go with them. Speak switches the locale, the culture and the
 * loaded texts together, and the constructor calls it for English before each test. That state is
 * static, so a test in another language relies on Dispose to switch it back. The tests of bonuses
 * and of summer time also set up a prefix mapping and a process time zone of their own.
 */
using Tarvenor.Engine.Testing;
using Tarvenor.Frame.Devices;
using Tarvenor.Frame.Locales;
using Tarvenor.Ui.Framework.Mappings;
using Tarvenor.Ui.Framework.Wording;
using static Tarvenor.Ui.Framework.Wording.UiTextTools.UiValueForcePrefixType;
using Prefix = Tarvenor.Ui.Framework.Wording.UiTextTools.UiValueForcePrefixType;
using Target = Tarvenor.Vocabulary.UiModifierTarget;

namespace Tarvenor.Client.Tests.Ui.Wording;

/// <summary>Tests the formatted texts, in English unless a test names another language.</summary>
public sealed class FormatTests : IDisposable
{
    readonly TestRig _rig = new();

    public FormatTests() => Speak(Locale.en_US);

    /// <summary>The language is static, and other tests expect English.</summary>
    public void Dispose()
    {
        // English is restored while the rig still exists, because Speak executes a command that
        // loads texts.
        Speak(Locale.en_US);
        _rig.Dispose();
    }

    /// <summary>
    /// The three settings belong together: the culture decides separators and dates, the loaded
    /// texts the words. The texts are loaded last, once the language is chosen. The culture takes
    /// the first two letters, so en_US becomes "en".
    /// </summary>
    static void Speak(Locale language)
    {
        LocalizationData.Instance.SetLocale(language);
        VexelCultureInfo.SetCurrentCultureFromLocalizationLanguage($"{language}"[..2]);
        new LoadLanguageCommand().Execute();
    }

    /// <summary>
    /// The full format abbreviates from one million, the short one from 10,000, and both cut off
    /// instead of rounding: 99,999 becomes 99.9K and not 100K. Negative amounts are written out in
    /// both.
    /// </summary>
    [Theory]                                            // amount, full format, short format
    [InlineData(0, "0", "0")]
    [InlineData(9_999, "9,999", "9,999")]
    [InlineData(10_000, "10,000", "10K")]
    [InlineData(99_999, "99,999", "99.9K")]
    [InlineData(999_999, "999,999", "999K")]
    [InlineData(1_000_000, "1M", "1M")]
    [InlineData(1_239_999, "1.23M", "1.2M")]            // rounded down
    [InlineData(100_000_001, "100M", "100M")]
    [InlineData(3_000_000_000, "3000M", "3000M")]       // exceeds 32 bits
    [InlineData(-1_500_000, "-1,500,000", "-1,500,000")]
    public void Amounts(long amount, string full, string total) =>
        Assert.Equal((full, total), (UiTextTools.FormatResourceValue(amount), UiTextTools.FormatTotalResourceAmount(amount)));

    /// <summary>
    /// Here decimals are rounded, unlike the abbreviated amounts: 999.96 with one digit becomes
    /// 1,000, and the tie 12.25 goes to the even digit, 12.2.
    /// </summary>
    [Theory]
    [InlineData(999.96, 1, "1,000")]
    [InlineData(12.25, 1, "12.2")]
    [InlineData(3_000_000_000, 0, "3000M")]
    public void Amounts_with_decimals(double amount, int digits, string shown) => Assert.Equal(shown, UiTextTools.FormatResourceValue(amount, digits));

    /// <summary>
    /// None keeps the minus of a negative value, while NoPrefix drops it. Ties go to the even
    /// number, so 2.5 gives 2 and 3.5 gives 4. A value that rounds to zero loses its sign, and
    /// fixDigits keeps trailing zeros, as in 12.30.
    /// </summary>
    [Theory]
    [InlineData(12.345f, 2, Positive, false, "+12.35%")]
    [InlineData(12.3f, 2, Positive, true, "+12.30%")]
    [InlineData(-5, 0, Negative, false, "-5%")]
    [InlineData(-5, 0, None, false, "-5%")]
    [InlineData(-5, 0, NoPrefix, false, "5%")]
    [InlineData(2.5f, 0, None, false, "2%")]
    [InlineData(3.5f, 0, None, false, "4%")]
    [InlineData(-0.001f, 2, None, false, "0%")]
    public void Percentages(float value, int decimals, Prefix prefix, bool fixDigits, string shown) =>
        Assert.Equal(shown, UiTextTools.FormatPercent(value, decimals, prefix, fixDigits));

    /// <summary>
    /// French sets a no-break space before the colon and pads the minutes, so 3,900 seconds, one
    /// hour and five minutes, read 1h05. German and French set a no-break space before the percent
    /// sign.
    /// </summary>
    [Theory]
    [InlineData(Locale.en_US, "Mill: 7%", "+2.5%", "1h\u00A05m")]
    [InlineData(Locale.de_DE, "Mill: 7\u00A0%", "+2,5\u00A0%", "1h\u00A05m")]
    [InlineData(Locale.fr_FR, "Mill\u00A0: 7\u00A0%", "+2,5\u00A0%", "1h05")]
    public void Labels_percentages_and_times_are_written_as_the_language_does(Locale language, string labelled, string percentage, string time)
    {
        // The language has to change before the texts are formatted, since the formatters take it
        // from static state and not from an argument.
        Speak(language);
        Assert.Equal((labelled, percentage, time), (UiTextTools.Label("Mill", UiTextTools.FormatPercent(7)),
            UiTextTools.FormatPercent(2.5f, 1, Positive, fixDigits: false), UiTextTools.FormatRemainingTime(3900, twoParts: true)));
    }

    /// <summary>
    /// A mapped target gets its sign whatever the value's own sign, so -3 becomes +3 for a
    /// capacity. ArmySpeed is not mapped and shows a plus for zero too. A duration target is
    /// written as time: 5,400 seconds are 1h 30m.
    /// </summary>
    [Theory]                                            // gold capacity always increases, and costs always decrease
    [InlineData(-3, Target.GoldTreasuryCapacity, false, "+3")]
    [InlineData(3, Target.ResearchCost, false, "-3")]
    [InlineData(2.5f, Target.ArmySpeed, false, "+2.5")]
    [InlineData(15_000, Target.ArmySpeed, false, "+15,000")]
    [InlineData(15_000, Target.ArmySpeed, true, "+15K")]
    [InlineData(1_500, Target.ArmySpeed, true, "+1,500")]
    [InlineData(5_400, Target.ShieldDuration, false, "+1h\u00A030m")]
    [InlineData(0, Target.ResearchCost, false, "-0")]
    [InlineData(0, Target.ArmySpeed, false, "+0")]
    public void Absolute_bonuses(float bonus, Target target, bool shortFormat, string shown)
    {
        // The two lists are parallel: the prefix at an index belongs to the target at the same
        // index. The mapping must be in place before the value is formatted.
        new SceneObject("Assets").Add<GlobalAssets>(g => g.m_modifierPrefixMapping = new()
        {
            m_keyList = [Target.GoldTreasuryCapacity, Target.ResearchCost],
            m_valList = [Positive, Negative],
        });
        Assert.Equal(shown, UiTextTools.FormatModifierValueWithForcedPrefixForZero(true, bonus, 0, target, shortFormat));
    }

    /// <summary>
    /// Smaller units are cut off, not rounded, so 3,599 seconds are 59m in one unit. Two units show
    /// a zero, as in 1m 0s, which the last format leaves out. Negative times count as zero, and
    /// huge ones stop at 49710d 6h, which is what 4,294,967,295 seconds, the largest unsigned
    /// 32-bit number, come to.
    /// </summary>
    [Theory]                                            // seconds, one unit, two units, whole units only
    [InlineData(59, "59s", "59s", "59s")]
    [InlineData(60, "1m", "1m\u00A00s", "1m")]
    [InlineData(3_599, "59m", "59m\u00A059s", "59m\u00A059s")]
    [InlineData(3_600, "1h", "1h\u00A00m", "1h")]
    [InlineData(90_000, "1d", "1d\u00A01h", "1d\u00A01h")]
    [InlineData(-5, "0s", "0s", "0s")]
    [InlineData(long.MaxValue, "49710d", "49710d\u00A06h", "49710d\u00A06h")]
    public void Durations(long seconds, string one, string two, string whole) =>
        Assert.Equal((one, two, whole),
            (UiTextTools.FormatRemainingTime(seconds, false), UiTextTools.FormatRemainingTime(seconds, true), UiTextTools.FormatDurationTotalHours(seconds)));

    [Fact]
    public void Moments_are_shown_on_the_players_clock()
    {
        // This moment lies far from the real date, so the expected day comes out only if the
        // distance to the given now, three days, is added to the player's own clock.
        long now = 5_000_000_000;
        Assert.Equal(DateTime.Now.AddDays(3).ToString("d", VexelCultureInfo.CurrentCulture), UiTextTools.FormatDate(now + 3 * 86_400, now, false));
    }

    [Fact]
    public void Moments_before_a_change_to_summer_time_keep_their_hour()
    {
        Assert.SkipWhen(OperatingSystem.IsWindows(), "The time zone of a process cannot be set there");
        // The old value is kept so that it can be put back; null means the variable was not set,
        // and setting null removes it again.
        string? zone = Environment.GetEnvironmentVariable("TZ");
        SetZone("Europe/Berlin");
        long now = DateTimeOffset.UtcNow.ToUnixTimeSeconds();
        // Noon UTC is 1 PM in Berlin in January and 2 PM in July, so each moment needs the offset
        // of its own date, not today's. The array is filled here, before the zone is put back; a
        // lazy query would run too late.
        string[] noons = [.. new[] { 1, 7 }.Select(month =>
            UiTextTools.FormatTime(new DateTimeOffset(2024, month, 1, 12, 0, 0, TimeSpan.Zero).ToUnixTimeSeconds(), now))];
        SetZone(zone);
        // The culture data may put a narrow no-break space before PM, so it is made a plain space
        // first.
        Assert.Equal(["1:00 PM", "2:00 PM"], noons.Select(noon => noon.Replace('\u202F', ' ')));

        static void SetZone(string? zone)
        {
            Environment.SetEnvironmentVariable("TZ", zone);
            // .NET caches the local time zone, so a new TZ value has no effect until the cache is
            // cleared.
            TimeZoneInfo.ClearCachedData();
        }
    }
}
