/*
 * Compares the selected building's hourly output with that of the whole city and shows how full
 * the store of the same resource is. SetResourceType chooses the resource and requests an update,
 * and both halves of the panel are then drawn for it. The building itself is read from the
 * selection at each update.
 */
using Tarvenor.Rules;
using Tarvenor.Ui.Data.Modifiers;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Ui.Screens.Buildings;

/// <summary>Shows the selected building's share of the city's production, and the stock of its resource.</summary>
public sealed class UiProductionBuilding : UiServerDrivenView
{
    UiResourceType m_resourceType;

    /// <summary>Whether the building produces, or has stopped because the store is full.</summary>
    [Authored] public Text m_status;
    [Authored] public BarPart m_totalProductionPerHour;
    [Authored] public StockBar m_totalStorage;

    public void SetResourceType(UiResourceType resource)
    {
        m_resourceType = resource;
        NotifyDirty(delayedUpdate: false);
    }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        // Without a resource there is nothing to look up, so the panel keeps what it shows.
        if (m_resourceType == UiResourceType.Invalid) return;
        UpdateTotalProduction();
        UpdateTotalStorageProgress();
    }

    void UpdateTotalProduction()
    {
        // Modifiers are applied here, so boosts count towards the building's share.
        double own = Data.BuildingDataProvider.GetProductionPerHour(SelectionModel.BuildingType,
            SelectionModel.BuildingLevel, m_resourceType, ModificationMode.ApplyModifiers);
        float share = Share.Of(own, Data.CityResourcesDataProvider.GetOutputPerHour(m_resourceType));
        m_totalProductionPerHour.Value = share;
        // The bar takes the fraction and the caption a whole percentage. A share of 0.25 reads as
        // 25. Halves round to the even number, so 0.125 gives 12 and 0.375 gives 38.
        m_totalProductionPerHour.Caption!.Value = UiTextTools.Fill("base.buildings.share_of_city", UiTextTools.FormatPercent((int)MathF.Round(share * 100)));
    }

    void UpdateTotalStorageProgress()
    {
        bool isFull = Data.CityResourcesDataProvider.IsStorageFull(m_resourceType);
        m_status.Value = UiTextTools.Localize(isFull ? "base.buildings.STOPPED" : "base.buildings.PRODUCING");
        m_status.Color = isFull ? Theme.Warning : Theme.Positive;
        m_totalStorage.Show(m_resourceType, UiTextTools.Localize("base.buildings.whole_city"));
    }
}
