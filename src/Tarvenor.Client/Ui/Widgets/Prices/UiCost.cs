using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Pictures;
using Tarvenor.Ui.Framework.Styles;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Ui.Widgets.Prices;

/// <summary>Shows the cost in one resource, and whether the city has enough. While enabled, it reports the cost to the UI state model.</summary>
public sealed class UiCost : UiView
{
    UiResourceType m_resourceType;
    int m_requiredAmount;

    [Authored] public CostPart m_look;
    /// <summary>Keeps the row visible at a price of 0.</summary>
    [Authored] public bool m_showsZero;

    /// <param name="baseAmount">The price without bonuses.</param>
    public void Set(UiResourceType resource, UiModifierTarget modifierTarget, int requiredAmount, int baseAmount)
    {
        if (resource != m_resourceType) ResetRequiredResource();
        (m_resourceType, m_requiredAmount) = (resource, requiredAmount);
        Data.StateModel.SetRequiredResource(resource, requiredAmount);
        bool isBoosted = Data.ModifierDataProvider.IsBoostedByGuardiansCityBoost(modifierTarget);
        SceneObject.SetActive(m_showsZero || requiredAmount > 0 || isBoosted && baseAmount > 0);
        m_look.Picture.Sprite = UiGfx.GetResourceIconPositive(resource);
        m_look.Label.Value = UiTextTools.GetResourceTypeName(resource);
        long stock = (long)Data.CityResourcesDataProvider.GetValue(resource);
        int before = baseAmount > requiredAmount && stock >= requiredAmount ? baseAmount : 0;        // what is missing matters more
        m_look.Show(requiredAmount, stock, before, isBoosted ? AmountStyles.Boosted : null);
    }

    public void ResetRequiredResource()
    {
        if (m_requiredAmount > 0) Data.StateModel.SetRequiredResource(m_resourceType, 0);
        m_requiredAmount = 0;
    }

    protected override void OnDisabled()
    {
        ResetRequiredResource();
        base.OnDisabled();
    }
}
