/*
 * Checks which text key UiTextTools builds for items, powers, buildings, resources and similar
 * things, and what it returns when there is no text. Most lookups run without loaded texts,
 * because a missing text then reveals its key; only the test of empty results loads the language
 * first.
 */
using Tarvenor.Engine.Testing;
using Tarvenor.Frame.Locales;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Vocabulary;

namespace Tarvenor.Client.Tests.Ui.Wording;

public sealed class NameTests : IDisposable
{
    readonly TestRig _rig = new();

    public void Dispose() => _rig.Dispose();

    /// <summary>Without any texts, a lookup returns the requested key.</summary>
    [Fact]
    public void Keys()
    {
        (string Key, string Shown)[] cases =
        [
            ("base.itemnames.SPEEDUP_60", UiTextTools.GetItemName("speedup_60")),
            ("base.divine_powers_descriptions.FASTER_RAIN", UiTextTools.GetDivinePowerDescription("FASTER_RAIN_12")),
            ("enums.UiBuildingType.Forge", UiTextTools.GetBuildingName(Shr.BuildingType.BuildingType_FORGE)),
            ("enums.UiResourceType.Gold", UiTextTools.GetNameForResourceItem("GOLD")),
            ("base.guardians.MAT_1", UiTextTools.GetNameForResourceItem("MAT_1")),
            ("base.time_boosts.title_MARCH", UiTextTools.GetBoostCategoryName(UiBoostCategory.MARCH)),
            ("base.tooltips.ArmySpeed_ABS_TITLE", UiTextTools.GetModifierRelOrAbsTitle(UiModifierTarget.ArmySpeed, true)),
            ("base.farminggroundtype.Worship", UiTextTools.GetFarmingGroundTypeName(UiResourceType.Worship, "")),
        ];
        // A missing text shows as "!key N/A", which exposes the conversion: speedup_60 is put into
        // capitals, and FASTER_RAIN_12 loses its number.
        Assert.Equal(cases.Select(c => $"!{c.Key} N/A"), cases.Select(c => c.Shown));
    }

    [Fact]
    public void What_has_no_words_shows_none()
    {
        // With texts loaded, an unknown item gives an empty string, not the marked key. An
        // undefined troop id throws instead.
        new LoadLanguageCommand().Execute();
        Assert.Equal("", UiTextTools.GetGuardianName(""));
        Assert.Equal("", UiTextTools.GetDivinePowerDescription("single"));
        Assert.Equal("", UiTextTools.GetItemDescription("no such item"));
        Assert.Null(UiTextTools.GetVisitText(UiBuildingType.Invalid));
        Assert.Throws<ArgumentException>(() => UiTextTools.GetTroopType((UiTroopId)999));
    }

    /// <summary>
    /// Each capital after the first starts a new word, so "ABC" becomes A_B_C.
    /// </summary>
    [Theory]
    [InlineData("CityResources", "CITY_RESOURCES")]
    [InlineData("ABC", "A_B_C")]
    public void Underscores(string camel, string snake) => Assert.Equal(snake, UiTextTools.ConvertCamelCaseToUnderscore(camel));
}
