/*
 * Shows three windows for alliance buildings: the main screen, the overview and the info card.
 * Each window has a base sample that takes a building state, and its Choose hands that state to
 * SampleAllianceBuildings before the window opens, because the views read the selection when they
 * are enabled. The nested classes derive from the sample that encloses them and mostly just pass
 * another state. The enemy card is the exception: it builds and selects its own building. The
 * state names come from the static imports, so a nested class with the same name as a state would
 * hide it.
 */
using Tarvenor.Gallery.Samples;
using Tarvenor.Gallery.Samples.Alliances;
using Tarvenor.Model.AllianceBuildings;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Screens.AllianceBuildings;
using Tarvenor.Ui.Screens.AllianceBuildings.Overviews;
using static Tarvenor.Model.AllianceBuildings.AllianceBuildingUiState;
using static Tarvenor.Proto.Shared.AllianceBuildingAction;
using static Tarvenor.Proto.Shared.AllianceBuildingState;
using static Tarvenor.Proto.Shared.AllianceBuildingType;

namespace Tarvenor.Gallery.Screens;

/// <summary>The screen of a building in each of its states. A demolished one has no screen any more.</summary>
[Preview("Dialog.AllianceBuildingMain")]
class AllianceBuildingSample(AllianceBuildingUiState state) : WindowSample<AllianceBuildingMainScene>
{
    /// <summary>
    /// Gives the plain preview the garrisoned state, which for that reason has no nested scene of
    /// its own below.
    /// </summary>
    public AllianceBuildingSample() : this(ActiveStateGarrisoned) { }

    /// <summary>
    /// The state is captured from the primary constructor, so a nested scene needs no override of
    /// its own.
    /// </summary>
    protected override void Choose() => SampleAllianceBuildings.Show(state);

    [SceneBuilder("Dialog.AllianceBuildingMain.LockedByResearch")]
    sealed class LockedByResearchSample() : AllianceBuildingSample(LockedByResearch);

    [SceneBuilder("Dialog.AllianceBuildingMain.LockedByMissingBuilding")]
    sealed class LockedByMissingBuildingSample() : AllianceBuildingSample(LockedByMissingBuilding);

    [SceneBuilder("Dialog.AllianceBuildingMain.LockedByCategory")]
    sealed class LockedByCategorySample() : AllianceBuildingSample(LockedByCategory);

    [SceneBuilder("Dialog.AllianceBuildingMain.NotResearched")]
    sealed class NotResearchedSample() : AllianceBuildingSample(NotResearched);

    [SceneBuilder("Dialog.AllianceBuildingMain.ResearchingInProgress")]
    sealed class ResearchingInProgressSample() : AllianceBuildingSample(ResearchingInProgress);

    [SceneBuilder("Dialog.AllianceBuildingMain.WaitingForPlacement")]
    sealed class WaitingForPlacementSample() : AllianceBuildingSample(WaitingForPlacement);

    [SceneBuilder("Dialog.AllianceBuildingMain.WaitingForConstruction")]
    sealed class WaitingForConstructionSample() : AllianceBuildingSample(WaitingForConstruction);

    [SceneBuilder("Dialog.AllianceBuildingMain.Constructing")]
    sealed class ConstructingSample() : AllianceBuildingSample(Constructing);

    [SceneBuilder("Dialog.AllianceBuildingMain.ActiveStateUnprotected")]
    sealed class ActiveStateUnprotectedSample() : AllianceBuildingSample(ActiveStateUnprotected);

    [SceneBuilder("Dialog.AllianceBuildingMain.ActiveStateArmyApproaching")]
    sealed class ActiveStateArmyApproachingSample() : AllianceBuildingSample(ActiveStateArmyApproaching);

    [SceneBuilder("Dialog.AllianceBuildingMain.ActiveStateWaitingToFarm")]
    sealed class ActiveStateWaitingToFarmSample() : AllianceBuildingSample(ActiveStateWaitingToFarm);

    [SceneBuilder("Dialog.AllianceBuildingMain.ActiveStateFarming")]
    sealed class ActiveStateFarmingSample() : AllianceBuildingSample(ActiveStateFarming);

    /// <summary>
    /// ActiveState is a value of its own, not a group for the states with longer names that begin
    /// the same way.
    /// </summary>
    [SceneBuilder("Dialog.AllianceBuildingMain.ActiveState")]
    sealed class ActiveStateSample() : AllianceBuildingSample(ActiveState);

    [SceneBuilder("Dialog.AllianceBuildingMain.ClosedState")]
    sealed class ClosedStateSample() : AllianceBuildingSample(ClosedState);

    [SceneBuilder("Dialog.AllianceBuildingMain.InvadedState")]
    sealed class InvadedStateSample() : AllianceBuildingSample(InvadedState);

    [SceneBuilder("Dialog.AllianceBuildingMain.DestructingState")]
    sealed class DestructingStateSample() : AllianceBuildingSample(DestructingState);

    [SceneBuilder("Dialog.AllianceBuildingMain.DamagedState")]
    sealed class DamagedStateSample() : AllianceBuildingSample(DamagedState);

    [SceneBuilder("Dialog.AllianceBuildingMain.Repairing")]
    sealed class RepairingSample() : AllianceBuildingSample(Repairing);

    [SceneBuilder("Dialog.AllianceBuildingMain.Regenerating")]
    sealed class RegeneratingSample() : AllianceBuildingSample(Regenerating);

    [SceneBuilder("Dialog.AllianceBuildingMain.Unknown")]
    sealed class UnknownSample() : AllianceBuildingSample(Unknown);
}

/// <summary>
/// Reuses the building states of the main screen, but only those that change what the overview
/// lists: one under construction, none and a demolished one.
/// </summary>
[Preview("Dialog.AllianceBuildingsOverview")]
class AllianceBuildingsOverviewSample(AllianceBuildingUiState state) : WindowSample<AllianceBuildingsOverviewScene>
{
    /// <summary>
    /// A building under construction is the default here, whereas the main screen defaults to a
    /// garrisoned one.
    /// </summary>
    public AllianceBuildingsOverviewSample() : this(Constructing) { }

    protected override void Choose() => SampleAllianceBuildings.Show(state);

    /// <summary>
    /// There is no separate state for an empty overview; the scene gets it from the state in which
    /// a required building is missing.
    /// </summary>
    [SceneBuilder("Dialog.AllianceBuildingsOverview.Empty")]
    sealed class Empty() : AllianceBuildingsOverviewSample(LockedByMissingBuilding);

    /// <summary>
    /// Named differently from its state on purpose of lookup: a nested class called Demolished
    /// would be found before the imported enum member, and the constructor argument would no longer
    /// compile.
    /// </summary>
    [SceneBuilder("Dialog.AllianceBuildingsOverview.Demolished")]
    sealed class TornDown() : AllianceBuildingsOverviewSample(Demolished);
}

/// <summary>
/// The card for one selected building. Its default state is a building that waits for construction.
/// </summary>
[Preview("Dialog.AllianceBuildingInfo")]
class AllianceBuildingCardSample(AllianceBuildingUiState state) : WindowSample<AllianceBuildingCardScene>
{
    public AllianceBuildingCardSample() : this(WaitingForConstruction) { }

    protected override void Choose() => SampleAllianceBuildings.Show(state);

    [SceneBuilder("Dialog.AllianceBuildingInfo.Gathering")]
    sealed class Gathering() : AllianceBuildingCardSample(ActiveStateFarming);

    [SceneBuilder("Dialog.AllianceBuildingInfo.Invaded")]
    sealed class Invaded() : AllianceBuildingCardSample(DestructingState);

    /// <summary>
    /// Inherits the parameterless constructor, so the base still receives WaitingForConstruction,
    /// but the override below never reads it. What the card shows comes only from the building made
    /// there.
    /// </summary>
    [SceneBuilder("Dialog.AllianceBuildingInfo.Enemy")]
    sealed class Enemy : AllianceBuildingCardSample
    {
        protected override void Choose()
        {
            // The building is an active citadel whose offered action is an attack, a combination
            // that is passed directly instead of being derived from a UI state.
            var building = SampleAllianceBuildings.Building(AllianceBuildingType_CITADEL, AllianceBuildingState_ACTIVE, 0, 0, AllianceBuildingAction_ATTACK);
            // Index 3 is the fourth sample alliance, so the list must keep at least four entries.
            // The owner is set before the building is selected, so that the selection already
            // carries it.
            building.alliance = SampleAlliances.All()[3];
            SampleAllianceBuildings.SelectBuilding(building);
        }
    }
}
