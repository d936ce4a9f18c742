/*
 * Turns the present selection into the view model of the fitting march. Select looks at
 * reinforcements first, then at a rally, and only then at the target on the world map. Alliance
 * buildings need a further step, in which GetViewModelForAllianceBuilding tries a list of
 * conditions in order. The view models are injected and shared, so a result is an existing
 * instance and not a new one.
 */
using Tarvenor.Model.AllianceBuildings;
using Tarvenor.Ui.Data;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Screens.MarchSetups.Armies;

namespace Tarvenor.Ui.Screens.MarchSetups;

/// <summary>Finds the kind of march that fits what the player has selected.</summary>
public sealed class MarchSetupSelector
{
    /// <summary>
    /// One instance of each condition serves all calls, as the building and the alliance are passed
    /// in with each check.
    /// </summary>
    static readonly IAllianceBuildingActionCondition
        s_construct = new AllianceBuildingConstructActionCondition(),
        s_farm = new AllianceBuildingFarmActionCondition(),
        s_garrison = new AllianceBuildingGarrisonActionCondition(),
        s_recapture = new AllianceBuildingRecaptureActionCondition(),
        s_repair = new AllianceBuildingRepairActionCondition(),
        s_invade = new AllianceBuildingInvadeActionCondition(),
        s_destruct = new AllianceBuildingDestructActionCondition();

    [Inject] public IUiLogicData Data { get; set; }
    [Inject] public IUiSelectionModel SelectionModel { get; set; }

    [Inject] public UiMarchSetupViewModelMonster MarchSetupViewModelMonster { get; set; }
    [Inject] public UiMarchSetupViewModelFarming MarchSetupViewModelFarming { get; set; }
    [Inject] public UiMarchSetupViewModelAttack MarchSetupViewModelAttack { get; set; }
    [Inject] public UiMarchSetupViewModelRally MarchSetupViewModelRally { get; set; }
    [Inject] public UiMarchSetupViewModelReinforcement MarchSetupViewModelReinforcement { get; set; }
    [Inject] public UiMarchSetupViewModelAllianceBuildingFarming MarchSetupViewModelAllianceBuildingFarming { get; set; }
    [Inject] public UiMarchSetupViewModelAllianceBuildingConstruction MarchSetupViewModelAllianceBuildingConstruction { get; set; }
    [Inject] public UiMarchSetupViewModelAllianceBuildingGarrison MarchSetupViewModelAllianceBuildingGarrison { get; set; }
    [Inject] public UiMarchSetupViewModelAllianceBuildingDestruct MarchSetupViewModelAllianceBuildingDestruct { get; set; }
    [Inject] public UiMarchSetupViewModelAllianceBuildingRepair MarchSetupViewModelAllianceBuildingRepair { get; set; }
    [Inject] public UiMarchSetupViewModelThroneWarsLocationGarrison MarchSetupViewModelThroneWarsLocationGarrison { get; set; }

    /// <summary>Null if there is nothing that the player's troops could do at the selected building.</summary>
    public UiMarchSetupViewModel? Select()
    {
        // Reinforcements and rallies come before the map target, because that target can be of a
        // type that would lead to another march. With valid reinforcement data, a selected monster
        // is not even looked at.
        if (SelectionModel.ReinforcementsSelectionData.IsValid) return MarchSetupViewModelReinforcement;
        // Both ids must be -1 for the code to go on to the map target. A target id of 7 with a
        // rally id of -1 is already a rally.
        if (SelectionModel.RallySelectionData is not { SelectedRallyTargetId: -1, SelectedRallyId: -1 }) return MarchSetupViewModelRally;
        var target = Data.WmSelectionDataProvider.GetSelectedTarget();
        // Occupied farming grounds are attacked, free ones farmed. Types without a line of their
        // own also end as an attack, so a new type that needs another march must get its own line.
        return target.Type switch
        {
            WmEntityType.FarmingGround => Data.FarmingGroundDataProvider.IsNotOccupied() ? MarchSetupViewModelFarming : MarchSetupViewModelAttack,
            WmEntityType.Monster => MarchSetupViewModelMonster,
            WmEntityType.AllianceBuilding => GetViewModelForAllianceBuilding(
                Data.AllianceBuildingsDataProvider.GetAllianceBuildingInfo(target.Id), Data.PlayerDataProvider.GetAllianceId()),
            WmEntityType.ThroneWarsLocation => IsHeldByAllies() ? MarchSetupViewModelThroneWarsLocationGarrison : MarchSetupViewModelRally,
            _ => MarchSetupViewModelAttack,
        };
    }

    /// <summary>The first work that is possible there.</summary>
    public UiMarchSetupViewModel? GetViewModelForAllianceBuilding(AllianceBuildingInfo? buildingInfo, int allianceId)
    {
        // Without information on the building no condition can be checked, so the caller gets
        // null, just as when no work is possible.
        if (buildingInfo == null) return null;
        // The order is the priority. If both farming and the garrison are possible, farming wins
        // because it stands higher, and destruction is chosen only when nothing above it is valid.
        // Recapture and invasion both lead to the rally, but each keeps its own place in the
        // order.
        ReadOnlySpan<(IAllianceBuildingActionCondition Condition, UiMarchSetupViewModel ViewModel)> works =
        [
            (s_construct, MarchSetupViewModelAllianceBuildingConstruction),
            (s_farm, MarchSetupViewModelAllianceBuildingFarming),
            (s_garrison, MarchSetupViewModelAllianceBuildingGarrison),
            (s_recapture, MarchSetupViewModelRally),
            (s_repair, MarchSetupViewModelAllianceBuildingRepair),
            (s_invade, MarchSetupViewModelRally),
            (s_destruct, MarchSetupViewModelAllianceBuildingDestruct),
        ];
        // Stops at the first valid condition, so those after it are not checked.
        foreach (var (condition, viewModel) in works)
            if (condition.IsValid(buildingInfo, allianceId)) return viewModel;
        return null;
    }

    /// <summary>
    /// Decides between garrison and rally at a throne wars location.
    /// </summary>
    bool IsHeldByAllies()
    {
        var thrones = Data.WmThroneWarsAreaOfInterestsDataProvider;
        // A selected entity that is not found counts as not held, which makes the march a rally.
        return thrones.GetSelectedEntity() is { } throne && thrones.IsAlly(throne);
    }
}
