/*
 * Hands the items model a fixed inventory of four stacks in one Initialize call, with ids 1 to 4
 * and amounts that do not depend on the time passed in.
 */
using Tarvenor.Model.Items;

namespace Tarvenor.Gallery.Samples.Data;

/// <summary>The sample player's inventory.</summary>
sealed class SampleItems : ISampleData
{
    public void Fill(Binder binder, long now)
    {
        binder.Get<ItemsModel>().Initialize(
        [
            new() { id = 1, itemId = "ITEM_SPEEDUP_3600", amount = 4 },
            new() { id = 2, itemId = "ITEM_GOLD_10000", amount = 2 },
            new() { id = 3, itemId = "ITEM_CHEST_CRAFTING", amount = 1 },
            new() { id = 4, itemId = "ITEM_BOOST_CONSTRUCTION_SPEED_8", amount = 2 },
        ]);
    }
}
