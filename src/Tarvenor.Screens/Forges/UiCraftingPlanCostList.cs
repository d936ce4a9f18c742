/*
 * Passes each cost to its row, which then follows the city's stock by itself; no state is kept
 * here.
 */
using Tarvenor.Model.CityResources;
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.Forges;

/// <summary>The list of a plan's costs.</summary>
public sealed class UiCraftingPlanCostList : UiSimpleListBase<UiCraftingPlanCostEntry, ResourceCost>
{
    protected override void SetValues(UiCraftingPlanCostEntry entry, ResourceCost item) => entry.SetNeededResource(item.Resource, item.Amount);
}
