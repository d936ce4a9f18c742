using Tarvenor.Ui.Data.Troops;
using Tarvenor.Ui.Widgets.Lists;
using Tarvenor.Vocabulary.Converters;

namespace Tarvenor.Ui.Screens.Troops;

/// <summary>The troops of one tier that belong to the selected building. A click on one opens its page.</summary>
public sealed class UiTroopList : UiClonableList
{
    readonly List<STroopType> m_troopTypes = [];

    [Authored] public UiBarracks m_barracks;

    /// <summary>Setting the tier always refills the list, because the building may be another one.</summary>
    public int Tier
    {
        get;
        set
        {
            field = value;
            NotifyDirty(delayedUpdate: false);
        }
    } = -1;

    public static UiTroopCategory GetCategoryByBuildingType(UiBuildingType type) =>
        type == UiBuildingType.Stronghold ? UiTroopCategory.Fortification : UiTroopCategory.Mortal | UiTroopCategory.Immortal;

    /// <summary>Fills `types` with what the selected building makes, in the order of the list.</summary>
    /// <param name="tier">Below 1 for all tiers.</param>
    public static void GetTypesOfSelectedBuilding(List<STroopType> types, int tier)
    {
        var category = GetCategoryByBuildingType(SelectionModel.BuildingType);
        Data.TroopDataProvider.GetSortedTroopTypes(types, tier, excludeFortifications: false);
        types.RemoveAll(type => (type.m_category & category) == 0);
    }

    public UiTroopEntry? GetTroopEntryByTroopId(UiTroopId type) => Find(troop => troop == type);
    public UiTroopEntry? GetFirstUnlockedUnit() => Find(troop => !UiEnumHelper.IsUndead(troop) && Data.TroopRestrictionProvider.LockedBy(troop) == null);

    public override bool OnClick(UiListEntry entry, int index)
    {
        m_barracks.SwitchToTroopInfo(((UiTroopEntry)entry).GetTroopType());
        return true;
    }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        if (Tier == -1) return;
        GetTypesOfSelectedBuilding(m_troopTypes, Tier);
        BeginRefill();
        foreach (var type in m_troopTypes) ((UiTroopEntry)AddEntry()).SetTroopType(type.m_type);
        EndRefill();
    }

    UiTroopEntry? Find(Func<UiTroopId, bool> matches) => m_activeEntryObjects.Cast<UiTroopEntry>().FirstOrDefault(entry => matches(entry.GetTroopType()));
}
