using Tarvenor.Ui.Widgets.Lists;
using Tarvenor.Ui.Widgets.Scrolling;

namespace Tarvenor.Ui.Screens.Troops;

/// <summary>The troops that the selected building can make, in one section for each tier.</summary>
public sealed class UiTierCategoryList : UiList
{
    UiBuildingType m_currentBuildingType;
    bool m_scrollsToBestTier;

    [Authored] public UiScrollToListObject m_scrollToListObject;

    public UiTroopEntry? GetTroopEntryByTroopId(UiTroopId type) => TierAt(Data.TroopDataProvider.GetTier(type) - 1)?.GetTroopEntryByTroopId(type);

    /// <summary>The list will begin at the best tier again.</summary>
    public void Restart() => m_currentBuildingType = UiBuildingType.Invalid;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        var building = SelectionModel.BuildingType;
        int tiers = building switch
        {
            UiBuildingType.Stronghold => Data.TroopDataProvider.GetMaxTierFortifications(),
            UiBuildingType.Barracks => Data.TroopDataProvider.GetMaxTierTroops(),
            _ => 0,
        };
        BeginRefill();
        for (int tier = 1; tier <= tiers; tier++) ((UiTierCategoryEntry)AddEntry()).Tier = tier;
        EndRefill();
        m_scrollsToBestTier |= building != m_currentBuildingType;
        m_currentBuildingType = building;
    }

    /// <summary>Before the list is drawn, but after the refresh, because the panel around it may still change its height.</summary>
    protected override void OnLateFrame()
    {
        if (!m_scrollsToBestTier) return;
        m_scrollsToBestTier = false;
        for (int i = GetEntryCount() - 1; i >= 0; i--)
        {
            if (TierAt(i)!.m_troopsOfSameTier.GetFirstUnlockedUnit() is not { } unit) continue;
            m_scrollToListObject.ScrollNow(unit.SceneObject.Rect!);
            return;
        }
    }

    UiTierCategoryEntry? TierAt(int index) => GetEntry(index) as UiTierCategoryEntry;
}
