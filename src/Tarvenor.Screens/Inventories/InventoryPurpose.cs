using static Tarvenor.Ui.Screens.Inventories.InventoryPurpose.Head;

namespace Tarvenor.Ui.Screens.Inventories;

/// <summary>What the inventory shows when it is open for something.
/// A new purpose gets a line here, and one in `HurriedWork` if there is work to hurry.</summary>
/// <param name="Title">A text key.</param>
/// <param name="Above">What is shown above the items.</param>
/// <param name="Effect">Only items with this effect are listed. Null if that is not enough to tell which ones serve the purpose.</param>
sealed record InventoryPurpose(UiItemCategory Category, string Title, InventoryPurpose.Head Above = None, UiItemEffectType? Effect = null)
{
    public enum Head
    {
        None = 0,
        Work,
        Guardian,
        Resources,
    }

    static readonly InventoryPurpose s_work = new(UiItemCategory.Speedup, "enums.UiActionButtonType.InventoryCategorySpeedUps", Work);

    static readonly Dictionary<UiInventoryContext, InventoryPurpose> s_all = new()
    {
        [UiInventoryContext.SpeedUpBuilding] = s_work,
        [UiInventoryContext.SpeedUpTrain] = s_work,
        [UiInventoryContext.SpeedUpHeal] = s_work,
        [UiInventoryContext.SpeedUpCeremony] = s_work,
        [UiInventoryContext.SpeedUpDivinePower] = s_work,
        [UiInventoryContext.SpeedUpCrafting] = s_work,
        [UiInventoryContext.SpeedUpMarch] = s_work with { Category = UiItemCategory.War, Effect = UiItemEffectType.RelativeSpeedUp },
        [UiInventoryContext.ResurrectGuardian] =
            new(UiItemCategory.Special, "base.affairs.resurrect_a_guardian", Work, UiItemEffectType.GuardianResurrect),
        [UiInventoryContext.GuardianXp] = new(UiItemCategory.Special, "base.label.experience", Guardian, UiItemEffectType.Xp),
        [UiInventoryContext.GuardianMaterial] = new(UiItemCategory.Chest, "base.label.materials", Guardian),
        [UiInventoryContext.ResourceRequired] = new(UiItemCategory.Resource, "base.buildings.insuficientresources", Resources),
        [UiInventoryContext.CraftingMaterialRequired] = new(UiItemCategory.CraftingMaterials, "base.crafting.missing_materials", Resources),
        [UiInventoryContext.ResourceType] = new(UiItemCategory.Resource, "enums.UiActionButtonType.InventoryCategoryResource"),
        [UiInventoryContext.TimeBoostItem] = new(UiItemCategory.Invalid, "base.title.TimeBoosts"),
        [UiInventoryContext.ShieldUp] =
            new(UiItemCategory.War, "enums.UiActionButtonType.InventoryFilterPeaceShields", Effect: UiItemEffectType.ActivateShield),
    };

    /// <summary>Returns null for `Invalid`: the player only looks at his items.</summary>
    public static InventoryPurpose? Of(UiInventoryContext context) => s_all.GetValueOrDefault(context);
}
