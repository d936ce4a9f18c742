using Tarvenor.Ui.Framework.Views;
using static Tarvenor.Ui.Widgets.Items.ItemEffects.Unit;

namespace Tarvenor.Ui.Widgets.Items;

/// <summary>What the effect of an item allows, and in what it is measured. A new effect gets a line here, and all screens treat its items alike.</summary>
public static class ItemEffects
{
    public enum Unit
    {
        /// <summary>The value tells players nothing.</summary>
        None = 0,
        Amount,
        Seconds,
        /// <summary>0.1 for 10 %.</summary>
        Share,
    }

    /// <param name="NeedsNoTarget">The player can use the item whenever the inventory is open, also if it was not opened for something.</param>
    /// <param name="TakesSeveral">The player can choose how many to use at once.</param>
    public readonly record struct Traits(Unit Unit, bool NeedsNoTarget = false, bool TakesSeveral = false);

    static readonly Dictionary<UiItemEffectType, Traits> s_traits = new()
    {
        [UiItemEffectType.AddResource] = new(Amount, NeedsNoTarget: true, TakesSeveral: true),
        [UiItemEffectType.AddTroops] = new(Amount, NeedsNoTarget: true, TakesSeveral: true),
        [UiItemEffectType.AddFortifications] = new(Amount, NeedsNoTarget: true, TakesSeveral: true),
        [UiItemEffectType.AddVipPoints] = new(Amount, NeedsNoTarget: true, TakesSeveral: true),
        [UiItemEffectType.ActivateVipMode] = new(Seconds, NeedsNoTarget: true, TakesSeveral: true),
        [UiItemEffectType.ActivateShield] = new(Seconds, NeedsNoTarget: true),
        [UiItemEffectType.AddBuildingQueue] = new(Seconds, NeedsNoTarget: true),
        [UiItemEffectType.AddExtraMarch] = new(Seconds, NeedsNoTarget: true),
        [UiItemEffectType.Boost] = new(Share, NeedsNoTarget: true),
        [UiItemEffectType.ChangeNickName] = new(None, NeedsNoTarget: true),
        [UiItemEffectType.ChangeAvatar] = new(None, NeedsNoTarget: true),
        [UiItemEffectType.SpeedUp] = new(Seconds, TakesSeveral: true),
        [UiItemEffectType.FreeSpeedUp] = new(Seconds),
        [UiItemEffectType.RelativeSpeedUp] = new(Share),
        [UiItemEffectType.Xp] = new(Amount, TakesSeveral: true),
    };

    /// <summary>Crafting materials are only bought like items, and count as resources from then on.</summary>
    public static Traits Of(string itemId)
    {
        var items = UiView.Data.ItemsDataProvider;
        return items.GetItemCategory(itemId) == UiItemCategory.CraftingMaterials ? default : s_traits.GetValueOrDefault(items.GetItemEffectType(itemId));
    }
}
