using Tarvenor.Rules;
using Tarvenor.Vocabulary.Converters;

namespace Tarvenor.Ui.Data.Buildings;

/// <summary>What it costs to raise a building to a level. Its user keeps it and has it filled again and again.</summary>
public sealed class Construction
{
    readonly Dictionary<UiResourceType, int> m_unmodifiedCost = [], m_cost = [];
    readonly List<UiResourceType> m_resourceTypes = [];
    ModifierSum m_constructionCost = new();

    public int GetUmodifiedCost(UiResourceType resource) => m_unmodifiedCost.GetValueOrDefault(resource);
    public int GetModifiedCost(UiResourceType resource) => m_cost.GetValueOrDefault(resource);
    /// <summary>Its own list: it changes with the next price.</summary>
    public List<UiResourceType> GetRequiredResourceTypes() => m_resourceTypes;

    public void Reset(ModifierSum constructionCost)
    {
        m_constructionCost = constructionCost;
        m_unmodifiedCost.Clear();
        m_cost.Clear();
        m_resourceTypes.Clear();
    }

    public void SetUmodifiedCost(UiResourceType resource, int amount)
    {
        m_unmodifiedCost[resource] = amount;
        m_cost[resource] = BuildingWork.Amount(new() { resourceName = UiEnumHelper.Convert(resource), amount = amount }, m_constructionCost);
        if (!m_resourceTypes.Contains(resource)) m_resourceTypes.Add(resource);
    }
}
