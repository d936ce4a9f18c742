/*
 * Tests the panels and cards that show guardians. Some tests call static rules directly, such as
 * the next possible action or the sort order of cards. Others put real widgets on the canvas of a
 * rig with sample data, step the rig so that they can settle, and then read their state. The last
 * one checks the texts of all skills in the guardian table.
 */
using Tarvenor.Client.Tests.Ui.Widgets;
using Tarvenor.Gallery.Samples.Data;
using Tarvenor.Rules.Tables;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Screens.Guardians;
using Tarvenor.Ui.Widgets.Guardians;
using Tarvenor.Vocabulary;
using static Tarvenor.Ui.Screens.Guardians.UiSelectedGuardianBaseInfoWithMaterial;

namespace Tarvenor.Client.Tests.Ui.Screens;

public sealed class GuardianPanelTests : IDisposable
{
    readonly WidgetRig _rig = new WidgetRig().WithPlayer();

    public void Dispose() => _rig.Dispose();

    [Theory]
    [InlineData(5, -1, false, "oooooo")]
    [InlineData(5, 0, false, "*ooooo")]
    [InlineData(2, 1, false, "**o...")]
    [InlineData(2, 1, true, "...**o")]
    [InlineData(2, 4, false, "***...")]
    [InlineData(9, 9, false, "******")]
    public void Stars_stand_for_evolutions(int maximum, int evolution, bool rightAligned, string expected)
    {
        var stars = _rig.Canvas.Stars();
        stars.m_rightAligned = rightAligned;
        stars.Show(maximum, evolution);
        // Draws each slot as one character: * for a shown full star, o for an empty one and a dot
        // for none. Evolutions count from 0, so evolution 1 of at most 2 gives two full stars and
        // one empty star. −1 fills none, and values above the maximum or the six slots are cut
        // off.
        Assert.Equal(expected, string.Concat(stars.m_unlocked.Zip(stars.m_locked, (full, empty) => full.ActiveSelf ? '*' : empty.ActiveSelf ? 'o' : '.')));
    }

    /// <summary>The sample guardian 1 is at home and 5 is captive. The id -1 does not exist.</summary>
    [Theory]
    [InlineData(1, true, 40, 40, PossibleUserAction.Evolve)]
    [InlineData(-1, true, 20, 25, PossibleUserAction.Summon)]
    [InlineData(5, true, 40, 40, PossibleUserAction.None)]
    [InlineData(1, true, 40, 39, PossibleUserAction.Hunt)]
    [InlineData(1, true, -1, 39, PossibleUserAction.None)]
    [InlineData(1, false, 40, 40, PossibleUserAction.None)]
    public void One_step_is_offered_at_a_time(long id, bool isOwn, int required, int owned, PossibleUserAction expected)
    {
        SampleGuardians.AddCaptivity();
        // A negative requirement means that no further step exists. Without the first check,
        // owning 39 of −1 would count as enough material.
        Assert.Equal(expected, GetPossibleUserAction(id, isOwn, required >= 0 && owned >= required, required, owned, isHuntable: true));
    }

    [Fact]
    public void Guardians_to_choose_from_come_first_and_common_ones_before_rare_ones()
    {
        // B and D differ only in the second flag besides the name, and B comes last, so this flag
        // outweighs rarity. C precedes D because of the first flag.
        LocalGuardianInfo a = new("A", UiGuardianRarity.Epic, false, true, true), b = new("B", UiGuardianRarity.Common, false, false, false),
            c = new("C", UiGuardianRarity.Common, true, true, false), d = new("D", UiGuardianRarity.Common, false, true, false);
        List<LocalGuardianInfo> cards = [a, b, c, d];
        cards.Sort(UiGuardianQuickSelection.CompareListEntry);
        Assert.Equal([c, d, a, b], cards);
    }

    /// <summary>The city guardian has level 14 and needs 1,400 of 2,300 experience points for level 15.</summary>
    [Theory]
    [InlineData(0, "Level 14", "1,400 to go", 0)]
    [InlineData(400, "Level 14", "1,000 to go", 0.17)]
    [InlineData(1_500, "Level 15", "2,700 to go", 0.04)]
    [InlineData(100_000_000, "Level 30", "0 to go", 1)]
    public void Preview_shows_the_level_that_experience_would_bring(int xp, string level, string missing, double gain)
    {
        UiView.SelectionModel.SelectedGuardian = new(SampleGuardians.CITY_GUARDIAN, UiView.Data.PlayerDataProvider.GetId());
        var preview = _rig.Canvas.ExperiencePreview();
        _rig.Rig.Step();
        preview.SetXpProgress(xp);
        // 400 of 2,300 points add 0.17 to the bar. With 1,500 points, 1,400 complete level 14 and
        // only the remaining 100 count: 100 of 2,800 is 0.04. At level 30 the bar is full and
        // nothing is missing.
        Assert.Equal((level, gain), (preview.m_xpLevel.Value, Math.Round(preview.m_xpProgress.Added, 2)));
        Assert.Equal(missing, preview.m_xpProgress.Caption!.Value);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(-3)]
    [InlineData(5)]
    public void Card_in_an_endless_row_is_chosen_in_the_middle(int steps)
    {
        var slider = _rig.Canvas.GuardianSlider();
        // The slider needs time to come to rest on the city guardian; an index read during the
        // movement would be wrong.
        _rig.Rig.Step(200);
        int cityGuardian = slider.GetSelectedIndex();
        Assert.Equal(SampleGuardians.CITY_GUARDIAN, slider.GuardianNames[cityGuardian]);
        slider.CenterOnEntry(slider.GetEntryAt(steps * slider.m_cardWidth));
        _rig.Rig.Step(200);
        int count = slider.GuardianNames.Count;
        // The remainder in C# keeps the sign, so the count is added first. With index 1 of 7 cards
        // and −3 steps, (1 − 3 + 7) % 7 gives 5. This holds as long as the steps back do not
        // exceed the count.
        Assert.Equal((cityGuardian + steps + count) % count, slider.GetSelectedIndex());
    }

    /// <summary>
    /// A text that still contains the skill's id counts as a missing name.
    /// </summary>
    [Fact]
    public void Every_skill_has_a_name() =>
        Assert.All(GuardianTable.All.SelectMany(kind => kind.Battle.Append(kind.CityBoost)).Select(GuardianKind.SkillId),
            id => Assert.DoesNotContain(id, UiTextTools.GetGuardianSkill(id)));
}
