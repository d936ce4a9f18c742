using Tarvenor.Model.Gear;
using Tarvenor.Ui.Data;

namespace Tarvenor.Ui.Screens.Forges;

/// <summary>The filters of the crafting book. The default value of each lets every plan pass.</summary>
readonly record struct PlanFilter(UiRarity Rarity, UiGuardianGearCategory Category, UiCraftableFilterOption Craftable)
{
    public bool Passes(GuardianGearDefinitionData plan, IUiLogicData data) =>
        (Rarity == UiRarity.Invalid || plan.Rarity == Rarity)
        && (Category == UiGuardianGearCategory.None || plan.Category == Category)
        && (Craftable == UiCraftableFilterOption.All || !data.GuardianGearDataProvider.IsLockedByForgeLevel(plan))
        && (Craftable != UiCraftableFilterOption.Craftable || plan.IsAffordable(data));
}
