using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Widgets.Values;

/// <summary>A group of values of the same thing, such as all values of a troop.</summary>
public sealed class UiServerPropertyGroup : UiBehaviour
{
    /// <summary>All values below this object if empty.</summary>
    [Authored] public UiServerProperty[] m_values = [];

    public void SetResourceType(UiResourceType type) => Each(value => value.OptionalResourceType = type);
    public void SetBuildingType(UiBuildingType type) => Each(value => value.OptionalBuildingType = type);
    public void SetBuildingLevel(int level) => Each(value => value.OptionalBuildingLevel = level);

    /// <param name="setTypeAndLevel">Also sets the type and level of the building in the slot.</param>
    public void SetSlotId(int slotId, bool setTypeAndLevel)
    {
        Each(value => value.OptionalBuildingSlotId = slotId);
        if (!setTypeAndLevel) return;
        SetBuildingType(UiView.Data.BuildingDataProvider.GetType(slotId));
        SetBuildingLevel(UiView.Data.BuildingDataProvider.GetLevel(slotId));
    }

    /// <summary>Refreshes the values that showed another troop.</summary>
    public void SetTroopType(UiTroopId id) => Each(value => value.OptionalTroopType = id);
    public void NotifyDirty(bool delayed) => Each(value => value.NotifyDirty(delayed));

    protected override void OnFirstFrame()
    {
        if (m_values.Length > 0) return;
        List<UiServerProperty> found = [];
        GetAllInChildren(found, inactive: true);
        m_values = [.. found];
    }

    void Each(Action<UiServerProperty> action) => Array.ForEach(m_values, action);
}
