using Tarvenor.Model.CityResources;
using Tarvenor.Ui.Data.Cities;

namespace Tarvenor.Ui.Screens.Forges;

/// <summary>The costs of a plan in the crafting book. Costs beyond its last row are not shown.</summary>
public sealed class UiCraftingBookEntryCostList : Component
{
    [Authored] public UiCraftingBookEntryCostEntry[] m_entries = [];

    public void UpdateContent(ResourceCost[] costs, ICityResourcesDataProvider stocks)
    {
        for (int i = 0; i < m_entries.Length; i++)
        {
            m_entries[i].SceneObject.SetActive(i < costs.Length);
            if (i < costs.Length) m_entries[i].UpdateContent(costs[i].Resource, (long)stocks.GetValue(costs[i].Resource), costs[i].Amount);
        }
    }
}
