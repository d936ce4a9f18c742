using Tarvenor.Model.CityResources;
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.Forges;

/// The list of a plan's costs.
public sealed class UiCraftingPlanCostList : UiSimpleListBase<UiCraftingPlanCostEntry, ResourceCost>
{
    protected override void SetValues(UiCraftingPlanCostEntry entry, ResourceCost item) => entry.SetNeededResource(item.Resource, item.Amount);
}
