/*
 * Checks which rewards BestLoot.Of keeps from a loot table, and in which order. Each case writes
 * table and result as "type:amount" words, which the test turns into rewards and back. ItemsByName
 * stands in for the item data, so an id alone decides an item's effect.
 */
using System.Reflection;
using Tarvenor.Ui.Data.Items;
using Tarvenor.Ui.Data.Maps;
using Tarvenor.Vocabulary;

namespace Tarvenor.Client.Tests.Ui.Data;

public sealed class BestLootTests
{
    /// <summary>
    /// Speed-ups compare by the value of one item, so one of 7200 beats nine of 3600. Resource
    /// items compare by their total, so 6 × 1000 beats 1 × 5000. Plain GOLD and gold items are
    /// separate kinds.
    /// </summary>
    [Theory]
    [InlineData("GOLD:100 GOLD:300 FOOD:5", "FOOD:5 GOLD:300")]
    [InlineData("ITEM_SPEEDUP_3600:9 ITEM_SPEEDUP_7200:1", "ITEM_SPEEDUP_7200:1")]
    [InlineData("ITEM_SPEEDUP_7200:1 ITEM_SPEEDUP_3600:9", "ITEM_SPEEDUP_7200:1")]
    [InlineData("ITEM_SPEEDUP_60:4 ITEM_SPEEDUP_60:2", "ITEM_SPEEDUP_60:4")]
    [InlineData("ITEM_GOLD_1000:6 ITEM_GOLD_5000:1 ITEM_FOOD_1000:1 GOLD:1", "GOLD:1 ITEM_FOOD_1000:1 ITEM_GOLD_1000:6")]
    public void One_reward_of_each_kind_is_kept(string table, string kept)
    {
        var loot = table.Split(' ').Select(entry => entry.Split(':'))
            .Select(parts => new Resp.Reward { category = parts[0].StartsWith("ITEM") ? "ITEM" : "RESOURCE", type = parts[0], amount = int.Parse(parts[1]) });

        var best = BestLoot.Of([.. loot], DispatchProxy.Create<IItemsDataProvider, ItemsByName>());

        Assert.Equal(kept, string.Join(' ', best.Select(reward => $"{reward.type}:{reward.amount}")));
    }

    /// <summary>Derives an item's effect from its id, "ITEM_kind_value".</summary>
    public class ItemsByName : DispatchProxy
    {
        /// <summary>
        /// "ITEM_GOLD_1000" splits into ITEM, GOLD and 1000, so ids need three parts. Methods other
        /// than the two named ones get the effect type.
        /// </summary>
        protected override object Invoke(MethodInfo? method, object?[]? args) => (method!.Name, ((string)args![0]!).Split('_')) switch
        {
            (nameof(IItemsDataProvider.GetEffectValue), var id) => double.Parse(id[2]),
            (nameof(IItemsDataProvider.GetEffectParameterType), var id) => id[1],
            (_, var id) => id[1] == "SPEEDUP" ? UiItemEffectType.SpeedUp : UiItemEffectType.AddResource,
        };
    }
}
