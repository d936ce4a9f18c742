/*
 * Hands the modifier model three modifiers that differ in source and in kind of value: two change
 * their target by a factor, one up and one down, and the third adds a fixed sum.
 */
using Tarvenor.Model.Modifiers;
using static Tarvenor.Proto.Shared.ModifierSource;
using static Tarvenor.Proto.Shared.ModifierTarget;

namespace Tarvenor.Gallery.Samples.Data;

/// <summary>One modifier each from an item, the city's guardian and a divine power.</summary>
sealed class SampleModifiers : ISampleData
{
    public void Fill(Binder binder, long now)
    {
        binder.Get<ModifierDataModel>().Initialize(
        [
            new()
            {
                // The only modifier with an end: 28,800 seconds are eight hours from now. The
                // other two leave expiresAt unset.
                id = 1,
                appliesTo = ModifierTarget_FOOD_PRODUCTION,
                source = ModifierSource_ITEM_BOOST,
                value = new() { factor = 0.25f },
                expiresAt = now + 28_800,
                itemId = "ITEM_BOOST_FOOD_PRODUCTION_8",
                boostCategory = Shr.BoostCategory.BoostCategory_ECONOMY,
            },
            new() { id = 2, appliesTo = ModifierTarget_CONSTRUCTION_COST, source = ModifierSource_CITY_GUARDIAN, value = new() { factor = -0.1f } },
            new() { id = 3, appliesTo = ModifierTarget_STOREHOUSE_SAVE_AMOUNT, source = ModifierSource_DIVINE_POWER, value = new() { summand = 5_000 } },
        ]);
    }
}
