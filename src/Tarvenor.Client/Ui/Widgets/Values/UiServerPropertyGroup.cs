using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Widgets.Values;

/// Values that are about the same thing, like all those of a troop's card.
public sealed class UiServerPropertyGroup : UiBehaviour
{
    /// All below this object if none are given.
    [Authored] public UiServerProperty[] m_values = [];

    public void SetResourceType(UiResourceType type) => Each(value => value.OptionalResourceType = type);
    public void SetBuildingType(UiBuildingType type) => Each(value => value.OptionalBuildingType = type);
    public void SetBuildingLevel(int level) => Each(value => value.OptionalBuildingLevel = level);

    /// <param name="setTypeAndLevel">Of the building that stands there now.</param>
    public void SetSlotId(int slotId, bool setTypeAndLevel)
    {
        Each(value => value.OptionalBuildingSlotId = slotId);
        if (!setTypeAndLevel) return;
        SetBuildingType(UiView.Data.BuildingDataProvider.GetType(slotId));
        SetBuildingLevel(UiView.Data.BuildingDataProvider.GetLevel(slotId));
    }

    /// Refreshes those that showed another troop.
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
