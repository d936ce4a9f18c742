/*
 * Passes each reward on to the inventory if its category is ITEM, and otherwise to the resources.
 */
using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Services.Items;
using Tarvenor.Server.Services.Resources;

namespace Tarvenor.Server.Services.Rewards;

/// <summary>Adds rewards to the players' resources and inventories.</summary>
sealed class RewardBook(ItemBook items, ResourceBook resources)
{
    public void Give(long player, IEnumerable<Resp.Reward> rewards, PushQueue push)
    {
        foreach (var reward in rewards)
        {
            // Other types must complete a ResourceName member, as GOLD does for ResourceName_GOLD,
            // or Enum.Parse throws.
            if (reward.category == "ITEM") items.Add(player, reward.type, (int)reward.amount, push);
            else resources.Add(player, Enum.Parse<Shr.ResourceName>($"ResourceName_{reward.type}"), reward.amount);
        }
    }
}
