/*
 * Rebuilds all rows on each update from the actions that count in the stage selected in the view
 * model. PointSources.Sort settles the order of the deeds, and AddGroup sends each one to a method
 * that adds one or more headlines, each followed by its content rows. Headlines and content are
 * the same entry type, and the Initialize method called right after adding decides the role.
 */
using Tarvenor.Core;
using Tarvenor.Model.ScheduledEvents;
using Tarvenor.Ui.Widgets.Lists;
using static Tarvenor.Ui.Screens.ScheduledEvents.UiScheduledEventHowToGetPointsEntry;

namespace Tarvenor.Ui.Screens.ScheduledEvents;

/// <summary>The points for each deed that counts in the selected stage. Each group has a button that leads to where its deeds are done.</summary>
public sealed class UiScheduledEventHowToGetPointsList : UiList
{
    [Inject] public UiScheduledEventViewModel ViewModel { get; set; }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        BeginRefill();
        // A stage without an action list is treated as having none, so the refill ends with no
        // rows. Rows have to be added between BeginRefill and EndRefill.
        foreach (var deed in PointSources.Sort(Data.ScheduledEventDataProvider.GetStageTriggerActions(ViewModel.SelectedStage) ?? [])) AddGroup(deed);
        EndRefill();
    }

    void AddGroup(UiGameEventTriggerActionType deed)
    {
        // An action without a case here adds nothing, not even a headline.
        switch (deed)
        {
            case UiGameEventTriggerActionType.Research or UiGameEventTriggerActionType.Build: AddEntriesForKingdom(deed); break;
            case UiGameEventTriggerActionType.TrainTroops or UiGameEventTriggerActionType.KillEnemyTroops: AddEntriesForTroops(deed); break;
            case UiGameEventTriggerActionType.CollectFromFarmingGround: AddEntriesForResource(); break;
            case UiGameEventTriggerActionType.KillMonster: AddEntriesForKillMonsters(); break;
            case UiGameEventTriggerActionType.MonsterMaterialLootFromMonsterAttack: AddEntriesForMaterial(); break;
        }
    }

    void AddEntriesForResource()
    {
        AddHeadlineEntry(HeadlineMode.Resource);
        var events = Data.ScheduledEventDataProvider;
        // Resources that earn nothing are left out, and the best come first: points of 5, 0 and 10
        // give rows for 10 and 5. The sort is stable, so equal resources keep the order of the
        // cached values.
        var resources = Singleton<EnumValuesCache>.Instance.GetEnums<UiResourceType>().Where(type => events.GetPointsForResource(type) > 0);
        foreach (var type in resources.OrderByDescending(events.GetPointsForResource)) AddContentEntry().InitializeResource(type);
    }

    void AddEntriesForKingdom(UiGameEventTriggerActionType deed)
    {
        if (deed == UiGameEventTriggerActionType.Research)
        {
            AddHeadlineEntry(HeadlineMode.KingdomResearch);
            AddContentEntry().InitializeKingdom(UiEconomyType.Research);
            return;
        }
        // Building splits into two groups, because constructing and upgrading have their own
        // points and their buttons lead to different slots.
        AddHeadlineEntry(HeadlineMode.KingdomConstruct);
        AddContentEntry().InitializeKingdom(UiEconomyType.Build);
        AddHeadlineEntry(HeadlineMode.KingdomUpgrade);
        AddContentEntry().InitializeKingdom(UiEconomyType.Upgrade);
    }

    void AddEntriesForKillMonsters()
    {
        AddHeadlineEntry(HeadlineMode.Monster);
        // Levels start at 1 and include the maximum. Those without points are skipped, so the rows
        // may have gaps in their levels.
        for (int level = 1; level <= Data.MonsterDataProvider.GetMaxMonsterLevel(); level++)
            if (Data.ScheduledEventDataProvider.GetPointsForMonsterLevel(level) > 0) AddContentEntry().InitializeMonster(level);
    }

    void AddEntriesForMaterial()
    {
        AddHeadlineEntry(HeadlineMode.Material);
        // The rarities are a fixed choice, shown in this order and without a check for points.
        // Another rarity needs an entry here to appear.
        foreach (var rarity in new[] { UiGuardianRarity.Common, UiGuardianRarity.Epic, UiGuardianRarity.Legendary })
            AddContentEntry().InitializeMaterial(rarity);
    }

    void AddEntriesForTroops(UiGameEventTriggerActionType deed)
    {
        // AddGroup passes only two deeds to this method, so anything but training means killing.
        // The flag picks the headlines here and the kind of points in InitializeTroop.
        bool isTraining = deed == UiGameEventTriggerActionType.TrainTroops;
        AddTroops(isTraining ? HeadlineMode.TrainTroops : HeadlineMode.KillTroops, UiTroopCategory.Mortal, isTraining);
        AddTroops(isTraining ? HeadlineMode.BuildFortifications : HeadlineMode.DestroyFortifications, UiTroopCategory.Fortification, isTraining);
        AddTroops(isTraining ? HeadlineMode.CreateUndead : HeadlineMode.KillUndead, UiTroopCategory.Immortal, isTraining);
    }

    void AddTroops(HeadlineMode headline, UiTroopCategory category, bool isTraining)
    {
        AddHeadlineEntry(headline);
        // Adds a row for each tier from 1 up to and including the maximum, even if it earns no
        // points: a maximum of 4 gives four rows below the headline.
        for (int tier = 1; tier <= Data.TroopDataProvider.GetMaxTierTroops(); tier++) AddContentEntry().InitializeTroop(tier, category, isTraining);
    }

    /// <summary>
    /// A headline is an ordinary entry, so it takes up an index in the list like any content row.
    /// </summary>
    void AddHeadlineEntry(HeadlineMode mode) => AddContentEntry().InitializeHeadline(mode);
    /// <summary>
    /// The cast requires the list to be set up with this entry type; another type throws as soon as
    /// the first row is added.
    /// </summary>
    UiScheduledEventHowToGetPointsEntry AddContentEntry() => (UiScheduledEventHowToGetPointsEntry)AddEntry();
}
