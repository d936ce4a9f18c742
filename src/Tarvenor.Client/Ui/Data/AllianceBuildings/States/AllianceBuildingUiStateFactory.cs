/*
 * Picks the state in which a building is shown by handing it to one of two choosers, one for the
 * player's own alliance and one for others. PostConstruct builds both with the injected binder and
 * must run before GetState, which would find them null otherwise. A chooser tries its conditions
 * in the order in which they were added and takes the first that holds, so the order of the Add
 * calls is a ranking. If none holds, the result is Unknown.
 */
using Tarvenor.Model.AllianceBuildings;
using Tarvenor.Ui.Data.Players;
using static Tarvenor.Model.AllianceBuildings.AllianceBuildingUiState;

namespace Tarvenor.Ui.Data.AllianceBuildings.States;

/// <summary>Works out in which state a building is shown. Members of its alliance see more of it than others.</summary>
public sealed class AllianceBuildingUiStateFactory : IPostConstruct
{
    AllianceBuildingUiStateChooser m_ownStateChooser = null!;
    AllianceBuildingUiStateChooser m_enemyStateChooser = null!;

    [Inject] public Binder InjectionBinder { get; set; }
    [Inject] public IPlayerDataProvider PlayerDataProvider { get; set; }

    public void PostConstruct()
    {
        m_ownStateChooser = CreateOwnChooser();
        m_enemyStateChooser = CreateEnemyChooser();
    }

    public AllianceBuildingUiState GetState(AllianceBuildingFullData building)
    {
        // A building without info counts as own, so it reaches the chooser that has type
        // conditions. The alliance id is read on each call, so a change of alliance needs no new
        // choosers.
        bool isOwn = building.Info == null || building.Info.AllianceId == PlayerDataProvider.GetAllianceId();
        return (isOwn ? m_ownStateChooser : m_enemyStateChooser).GetState(building);
    }

    AllianceBuildingUiStateChooser CreateOwnChooser()
    {
        var chooser = new AllianceBuildingUiStateChooser(InjectionBinder);
        chooser.AddStateTypeCondition<AllianceBuildingLockedByResearchCondition>(LockedByResearch);
        chooser.AddStateTypeCondition<AllianceBuildingNotResearchedCondition>(NotResearched);
        chooser.AddStateTypeCondition<AllianceBuildingResearchingInProgressCondition>(ResearchingInProgress);
        chooser.AddStateTypeCondition<AllianceBuildingLockedByMissingBuildingCondition>(LockedByMissingBuilding);
        chooser.AddStateTypeCondition<AllianceBuildingLockedByCategoryCondition>(LockedByCategory);
        // Holds once the research is Finished and is asked last, so a missing building or a locked
        // category wins over it.
        chooser.AddStateTypeCondition<AllianceBuildingWaitingForPlacementCondition>(WaitingForPlacement);

        chooser.AddStateInfoCondition<AllianceBuildinEnemyArmyApproachingCondition>(ActiveStateArmyApproaching);
        // Asked before the constructing condition, so a site in state Constructing with a
        // CurrentTroopCapacity of 0 is shown as waiting even if both hold.
        chooser.AddStateInfoCondition<AllianceBuildingWaitingForConstructionCondition>(WaitingForConstruction);
        chooser.AddStateInfoCondition<AllianceBuildingConstructingStateCondition>(Constructing);
        chooser.AddStateInfoCondition<AllianceBuildingActiveGarrisonedStateCondition>(ActiveStateGarrisoned);
        chooser.AddStateInfoCondition<AllianceBuildingActiveInvadedStateCondition>(InvadedState);
        chooser.AddStateInfoCondition<AllianceBuildingDestructingStateCondition>(DestructingState);
        chooser.AddStateInfoCondition<AllianceBuildingActiveDamagedStateCondition>(DamagedState);
        chooser.AddStateInfoCondition<AllianceBuildingActiveRepairingStateCondition>(Repairing);
        chooser.AddStateInfoCondition<AllianceBuildingActiveUnprotectedCondition>(ActiveStateUnprotected);
        chooser.AddStateInfoCondition<AllianceBuildingFarmingCondition>(ActiveStateFarming);
        chooser.AddStateInfoCondition<AllianceBuildingWaitingForFarmingStateCondition>(ActiveStateWaitingToFarm);
        chooser.AddStateInfoCondition<AllianceBuildingRegeneratingStateCondition>(Regenerating);
        chooser.AddStateInfoCondition<AllianceBuildingDemolishedStateCondition>(Demolished);
        chooser.AddStateInfoCondition<AllianceBuildingActiveRegularStateCondition>(ActiveState);
        return chooser;
    }

    /// <summary>
    /// Adds no type conditions, since GetState sends only buildings with info here; one without an
    /// instance would come out as Unknown.
    /// </summary>
    AllianceBuildingUiStateChooser CreateEnemyChooser()
    {
        var chooser = new AllianceBuildingUiStateChooser(InjectionBinder);
        chooser.AddStateInfoCondition<AllianceBuildingWaitingForConstructionCondition>(Constructing);
        chooser.AddStateInfoCondition<AllianceBuildingActiveInvadedStateCondition>(InvadedState);
        chooser.AddStateInfoCondition<AllianceBuildingDestructingStateCondition>(DestructingState);
        chooser.AddStateInfoCondition<AllianceBuildingActiveDamagedStateCondition>(DamagedState);
        // Holds when CurrentTroopCapacity is 0 and farming is possible, which the own chooser
        // shows as ActiveStateWaitingToFarm. Outsiders get ActiveStateFarming instead, so they are
        // not told that nobody gathers.
        chooser.AddStateInfoCondition<AllianceBuildingWaitingForFarmingStateCondition>(ActiveStateFarming);
        chooser.AddStateInfoCondition<AllianceBuildingRegeneratingStateCondition>(Regenerating);
        chooser.AddStateInfoCondition<AllianceBuildingDemolishedStateCondition>(Demolished);
        chooser.AddStateInfoCondition<AllianceBuildingActiveRegularStateCondition>(ActiveState);
        return chooser;
    }
}
