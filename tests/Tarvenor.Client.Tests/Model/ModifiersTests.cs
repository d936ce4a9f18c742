/*
 * Checks how bonuses from buildings, boosts and marches are added up, when they expire and how
 * server messages change them. Fill loads a starting set into ModifierDataModel, and the tests
 * then query sums, single sources or boost categories. The clock stands at 1000, and expiry times
 * are chosen directly around it. All sample modifiers apply to army speed, so they would add up
 * unless something excludes them.
 */
using Tarvenor.Model.Modifiers;
using Tarvenor.Net;
using Tarvenor.Vocabulary;

namespace Tarvenor.Client.Tests.Model;

public class ModifiersTests
{
    const Shr.ModifierTarget SPEED = Shr.ModifierTarget.ModifierTarget_ARMY_SPEED;
    const Shr.ModifierSource MARCH = Shr.ModifierSource.ModifierSource_MARCH;
    const Shr.ModifierSource BUILDING = Shr.ModifierSource.ModifierSource_BUILDING;
    const Shr.ModifierSource BOOST = Shr.ModifierSource.ModifierSource_ITEM_BOOST;

    /// <summary>
    /// Each test takes this rig into a using declaration, which disposes of it. That works because
    /// xUnit creates a new instance of the class for each test case.
    /// </summary>
    readonly FeatureRig _rig = new(serverTime: 1000);

    [Fact]
    public void Expired_modifiers_do_not_count()
    {
        using var rig = _rig;
        // An expiry of 0 means that the modifier does not run out. The one ending at 1001 still
        // counts, the one ending at 1000 does not: 0.5 + 0.25 = 0.75.
        var model = Fill(Modifier(1, BUILDING, 0.5f), Modifier(2, BOOST, 0.25f, expiresAt: 1001), Modifier(3, BOOST, 1, expiresAt: 1000));
        model.GetModifierBonusSum(SPEED, out float share, out _);
        Assert.Equal(0.75f, share);
        // This gives a multiplier and not a share: 1 + 0.25 from the boost that is still valid.
        model.GetModifier(SPEED, BOOST, out float multiply, out _);
        Assert.Equal(1.25f, multiply);
        Assert.Equal(BOOST, model.GetBoostSourceForModifier(SPEED));
    }

    [Fact]
    public void Modifiers_of_a_march_count_for_this_march_until_it_is_over()
    {
        using var rig = _rig;
        // The expiry of 1 is long past, yet the bonus counts for march 7. March 8 gets the neutral
        // multiplier 1.
        var model = Fill(Modifier(1, MARCH, 0.5f, expiresAt: 1, march: 7));
        model.GetModifier(SPEED, MARCH, out float own, out _, marchId: 7);
        model.GetModifier(SPEED, MARCH, out float other, out _, marchId: 8);
        Assert.Equal((1.5f, 1f), (own, other));
    }

    [Fact]
    public void A_boost_works_in_its_last_second()
    {
        using var rig = _rig;
        // Here an expiry equal to the current time still counts as active, unlike in the sums
        // above, where the same second is already excluded. Do not merge the two comparisons.
        var model = Fill(Modifier(1, BOOST, 1, expiresAt: 1000, category: Shr.BoostCategory.BoostCategory_MARCH),
            Modifier(2, BOOST, 1, expiresAt: 999, category: Shr.BoostCategory.BoostCategory_WAR));
        Assert.True(model.HasActiveTimeBoostItem(UiBoostCategory.MARCH));
        Assert.False(model.HasActiveTimeBoostItem(UiBoostCategory.WAR));
        Assert.Equal(-1, model.GetTimeBoostModifierExpiringTime(UiBoostCategory.WAR));
    }

    [Fact]
    public void A_boost_stays_active_when_the_one_that_it_replaced_is_removed()
    {
        using var rig = _rig;
        var old = Modifier(1, BOOST, 1, expiresAt: 2000, category: Shr.BoostCategory.BoostCategory_MARCH);
        var model = Fill(old, Modifier(2, BOOST, 1, expiresAt: 3000, category: Shr.BoostCategory.BoostCategory_MARCH));
        // The removal must not clear the whole category: the second boost, which ends at 3000, has
        // to take over.
        model.Remove(old);
        Assert.Equal(3000, model.GetTimeBoostModifierExpiringTime(UiBoostCategory.MARCH));
    }

    [Fact]
    public void The_server_replaces_and_removes_them()
    {
        using var rig = _rig;
        var model = Fill(Modifier(1, BUILDING, 0.5f));
        rig.Note<ModifierDataChangedSignal>();
        // The same id replaces the building's 0.5 by 0.1. Together with ids 2 and 3 and without
        // the deleted 2, the sum is 0.1 + 0.1 = 0.2.
        rig.Push<IModifierDataService>(Modifier(1, BOOST, 0.1f));
        rig.Push<IModifierDataService>(new Shr.ModifierList { modifiers = { Modifier(2, BOOST, 0.1f), Modifier(3, BOOST, 0.1f) } });
        // The message carries a factor of 0, but what goes is the stored 0.1, so the sum cannot
        // depend on the value in a deletion.
        rig.Push<IModifierDataService>(Modifier(2, BOOST, 0), ServerActionType.DELETE);
        rig.Push<IModifierDataService>(Modifier(2, BOOST, 0), ServerActionType.DELETE);
        model.GetModifierBonusSum(SPEED, out float share, out _);
        Assert.Equal(0.2f, share);
        Assert.Equal(4, rig.Journal.Count);
    }

    [Fact]
    public void One_id_counts_once()
    {
        using var rig = _rig;
        // The repeated id 1 and the id 0 are both refused, each with an error of its own, so only
        // one 0.5 counts.
        var model = Fill(Modifier(1, BUILDING, 0.5f), Modifier(1, BUILDING, 0.5f), Modifier(0, BUILDING, 0.5f));
        model.GetModifierBonusSum(SPEED, out float share, out _);
        Assert.Equal(0.5f, share);
        Assert.Equal(2, rig.Errors.Count);
        rig.Errors.Clear();
    }

    ModifierDataModel Fill(params List<Shr.Modifier> modifiers)
    {
        _rig.Get<ModifierDataModel>().Initialize(modifiers);
        return _rig.Get<ModifierDataModel>();
    }

    static Shr.Modifier Modifier(long id, Shr.ModifierSource source, float factor, long expiresAt = 0, long march = 0,
        Shr.BoostCategory category = Shr.BoostCategory.BoostCategory_INVALID) =>
        new()
        {
            id = id,
            source = source,
            appliesTo = SPEED,
            value = new() { factor = factor },
            expiresAt = expiresAt,
            targetId = march,
            boostCategory = category,
        };
}
