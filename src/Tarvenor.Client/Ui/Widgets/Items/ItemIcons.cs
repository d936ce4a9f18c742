/*
 * Maps an item id to the key of its picture, in the form "group/name". `Of` asks the items data
 * provider about the item and tries one kind after another: packs of a resource by amount,
 * speed-ups by duration, boosts by category, other effects by a fixed table, and last chests and
 * keys by their metal. An item that fits none of these gets a picture under its own id.
 */
using Tarvenor.Ui.Data.Items;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Widgets.Items;

/// The picture of each item. Many share one: it follows what the item does, and how much of it.
static class ItemIcons
{
    const int HOUR = 3600, DAY = 24 * HOUR;

    /// What is drawn in three sizes, with the least amounts of the second and the third.
    static readonly Dictionary<UiResourceType, (string Name, int Medium, int Large)> s_packs = new()
    {
        [UiResourceType.Gold] = ("gold", 10_000, 50_000),
        [UiResourceType.Brick] = ("brick", 10_000, 50_000),
        [UiResourceType.Food] = ("food", 10_000, 50_000),
        [UiResourceType.Energy] = ("energy", 25, 50),
    };

    /// <summary>
    /// Effects whose picture does not depend on an amount. `Of` handles SpeedUp and Boost before it
    /// looks here, so an entry for either would have no effect.
    /// </summary>
    static readonly Dictionary<UiItemEffectType, string> s_effects = new()
    {
        [UiItemEffectType.AddTroops] = "troops",
        [UiItemEffectType.AddFortifications] = "fortifications",
        [UiItemEffectType.RelativeSpeedUp] = "speedup_march",
        [UiItemEffectType.FreeSpeedUp] = "speedup_free",
        [UiItemEffectType.Xp] = "guardian_xp",
        [UiItemEffectType.GuardianResurrect] = "guardian_resurrect",
        [UiItemEffectType.ChangeNickName] = "change_nickname",
        [UiItemEffectType.UnlimitedTeleport] = "unlimited_teleport",
        [UiItemEffectType.ChangeAvatar] = "change_avatar",
        [UiItemEffectType.ActivateShield] = "shield",
        [UiItemEffectType.ReshuffleCeremonies] = "ITEM_SPECIAL_RESHUFFLECEREMONIES",
        [UiItemEffectType.AllianceTeleport] = "alliance_teleport",
        [UiItemEffectType.AddBuildingQueue] = "add_building_queue",
        [UiItemEffectType.AddVipPoints] = "add_vip_points",
        [UiItemEffectType.ActivateVipMode] = "activate_vip_mode",
        [UiItemEffectType.AddExtraMarch] = "add_extra_march",
        [UiItemEffectType.UnlockCraftingPlan] = "crafting_plan",
    };

    /// The metals of keys and of the chests that they open. Other chests are plain.
    static readonly (string Word, string Rank)[] s_metals = [("SILVER", "epic"), ("GOLDEN", "legendary")];

    /// Group and key: "item/gold_small".
    public static string Of(string itemId)
    {
        // The first match wins: an item with a resource type is drawn as that resource, even if
        // its effect is also in `s_effects`.
        var items = UiView.Data.ItemsDataProvider;
        var effect = items.GetItemEffectType(itemId);
        if (items.GetResourceType(itemId) is var resource and not UiResourceType.Invalid) return OfPack(resource, items.GetEffectValue(itemId));
        if (effect == UiItemEffectType.SpeedUp) return $"item/speedup_{Unit(items.GetEffectValue(itemId))}";
        if (effect == UiItemEffectType.Boost) return $"boost/{items.GetItemBoostCategory(itemId).ToString().ToLowerInvariant()}";
        if (s_effects.TryGetValue(effect, out string? name)) return $"item/{name}";
        return items.GetItemCategory(itemId) switch
        {
            UiItemCategory.Chest or UiItemCategory.BoostChest => $"item/chest_{Rank(itemId)}",
            UiItemCategory.Key => $"item/key_{Rank(itemId)}",
            _ => $"item/{itemId}",
        };
    }

    /// <summary>
    /// Each threshold belongs to the larger size: 9,999 gold gives "item/gold_small", 10,000 gives
    /// "item/gold_medium" and 50,000 gives "item/gold_large".
    /// </summary>
    static string OfPack(UiResourceType resource, double amount)
    {
        // A resource without an entry has one picture for all amounts.
        if (!s_packs.TryGetValue(resource, out var pack)) return Art.Of(resource);
        return $"item/{pack.Name}_{(amount < pack.Medium ? "small" : amount < pack.Large ? "medium" : "large")}";
    }

    /// <summary>
    /// The limits belong to the longer unit: 3,599 seconds are "minutes", 3,600 are "hours" and
    /// 86,400 are "days".
    /// </summary>
    static string Unit(double seconds) => seconds < HOUR ? "minutes" : seconds < DAY ? "hours" : "days";
    /// <summary>
    /// Without a match, `Array.Find` returns a default tuple whose Rank is null, which becomes
    /// "common". The search is case-sensitive.
    /// </summary>
    static string Rank(string itemId) => Array.Find(s_metals, metal => itemId.Contains(metal.Word, StringComparison.Ordinal)).Rank ?? "common";
}
