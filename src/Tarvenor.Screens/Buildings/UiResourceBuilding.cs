/*
 * Refreshes the panel each time UpdateLayout runs. The resource that the building makes at its
 * level decides which production parts show and which full-storage text is used. UpdateStorage
 * then fills the bars and returns a resource, which UpdateProtection uses to look up the protected
 * amount. The three steps share only these values, so their order matters just for storage before
 * protection.
 */
using Tarvenor.Core;
using Tarvenor.Ui.Data.Modifiers;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Styles;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Prices;

namespace Tarvenor.Ui.Screens.Buildings;

/// <summary>The information panel of a building that produces or stores resources: production, storage and protected amount.</summary>
public sealed class UiResourceBuilding : UiBuildingInfo
{
    public const string HINT_DIVINE_POWERS_KEY = "base.ui.ResearchDivinePowersToIncreaseProtectedAmount";

    /// <summary>
    /// Second result of GetProtectedStorageAmount. The one instance is reused for every layout, so
    /// it is reset before each call.
    /// </summary>
    readonly OptionalOut<UiModifierSource> m_boostSource = new();

    /// <summary>The production of the whole city.</summary>
    [Authored] public StatPart m_production;
    [Authored] public UiUpkeepIndicator m_upkeepIndicator;
    [Authored] public UiProductionBuilding m_productionBuilding;
    [Authored] public StockBar[] m_storage = [];
    [Authored] public SceneObject m_containerStorage;
    [Authored] public StatPart m_protectedAmount;
    [Authored] public BannerPart m_storageFull;
    [Authored] public Text m_hintContent;

    protected override void UpdateLayout()
    {
        base.UpdateLayout();
        var produced = Data.BuildingDataProvider.GetProducedResource(BuildingType, BuildingLevel, 0);
        // Invalid is tested first, so the provider is not asked about the storage of a resource
        // that is not made.
        bool isFull = produced != UiResourceType.Invalid && Data.CityResourcesDataProvider.IsStorageFull(produced);
        UpdateProduction(produced);
        UpdateProtection(UpdateStorage(produced));
        m_storageFull.SceneObject.SetActive(isFull);
        m_storageFull.Second!.Value = UiTextTools.Localize(
            produced == UiResourceType.Gold ? "base.ui.unableToProduceIfGoldStorageFull" : "base.ui.unableToProduceIfStorageFull");
        m_hintContent.SceneObject.SetActive(BuildingType is UiBuildingType.Storehouse or UiBuildingType.Treasury);
    }

    void UpdateProduction(UiResourceType produced)
    {
        m_production.SceneObject.SetActive(produced != UiResourceType.Invalid);
        m_productionBuilding.SceneObject.SetActive(produced != UiResourceType.Invalid);
        m_productionBuilding.SetResourceType(produced);
        // Label, picture and amount keep their old values here, since m_production has just been
        // hidden.
        if (produced == UiResourceType.Invalid) return;
        m_production.Label.Value = UiTextTools.Localize(produced == UiResourceType.Food ? "base.buildings.city_balance_food" : "base.buildings.city_balance");
        m_production.Picture!.Sprite = Art.Glyph(Art.Of(produced));
        m_production.Show(UiTextTools.FormatResourceValue((long)Data.CityResourcesDataProvider.GetUpkeep(produced)));
        m_upkeepIndicator.SetResource(produced);
    }

    /// <summary>Returns the resource of the last bar.</summary>
    UiResourceType UpdateStorage(UiResourceType produced)
    {
        int shown = 0;
        // Starts with the produced resource, so a building without bars still reports the
        // protection of what it makes.
        var last = produced;
        foreach (var resource in Enum.GetValues<UiResourceType>())
        {
            // The produced resource gets no bar, and resources beyond the last free bar are
            // skipped. With two bars and three stored resources, the third in enum order is left
            // out and the second is returned.
            if (resource == produced || shown == m_storage.Length) continue;
            if (Data.BuildingDataProvider.GetStorageCapacity(BuildingType, BuildingLevel, resource, ModificationMode.ApplyModifiers) >= 1)
                m_storage[shown++].Show(last = resource, UiTextTools.Localize("base.buildings.whole_city"));
        }
        m_containerStorage.SetActive(shown > 0);
        // Also hides bars that an earlier layout filled but this one does not need.
        for (int i = 0; i < m_storage.Length; i++) m_storage[i].SceneObject.SetActive(i < shown);
        return last;
    }

    void UpdateProtection(UiResourceType resource)
    {
        // Without the reset, a call that reports no source could leave the style of an earlier
        // boost in place.
        m_boostSource.Result = UiModifierSource.Invalid;
        int amount = Data.BuildingDataProvider.GetProtectedStorageAmount(resource, m_boostSource);
        m_protectedAmount.SceneObject.SetActive(amount > 0);
        m_protectedAmount.Show(UiTextTools.FormatResourceValue((long)amount));
        m_protectedAmount.Get<UiBoostStyleBehaviour>()!.ForceBoostSource(m_boostSource.Result);
    }
}
