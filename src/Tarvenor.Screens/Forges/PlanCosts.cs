using Tarvenor.Model.CityResources;
using Tarvenor.Model.Gear;
using Tarvenor.Ui.Data;

namespace Tarvenor.Ui.Screens.Forges;

/// <summary>Compares the costs of a crafting plan with the city's stocks.</summary>
static class PlanCosts
{
    public static bool IsAffordable(this GuardianGearDefinitionData plan, IUiLogicData data)
    {
        foreach (var cost in plan.Costs)
            if (cost.IsMissing(data)) return false;
        return true;
    }

    public static bool IsMissing(this ResourceCost cost, IUiLogicData data) => data.CityResourcesDataProvider.GetValue(cost.Resource) < cost.Amount;
}
