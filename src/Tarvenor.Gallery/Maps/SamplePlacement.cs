/*
 * Runs a coroutine that waits for the map view to load and 0.3 seconds more, then sends the build
 * mode signal with the building's data. If m_moveTo has a value, it waits on until no automated
 * task is left and puts the building down there. The scene builder supplies type, start and target
 * when it adds the component.
 */
using System.Collections;
using Tarvenor.Core;
using Tarvenor.Model.AllianceBuildings;
using Tarvenor.Model.Players;
using Tarvenor.WorldMap.Data;
using Tarvenor.WorldMap.Placements;
using Tarvenor.WorldMap.Tasks;

namespace Tarvenor.Gallery.Maps;

/// <summary>Enters the build mode once the map is shown, and moves the building if a place is given.</summary>
sealed class SamplePlacement : View
{
    [Authored] public AllianceBuildingType m_type;
    [Authored] public IntVector2 m_start;
    [Authored] public IntVector2? m_moveTo;

    [Inject] public WmGoToBuildModeSignal GoToBuildModeSignal { get; set; }
    [Inject] public PlayerModel PlayerModel { get; set; }
    [Inject] public WmViewModel ViewModel { get; set; }
    [Inject] public WmAutomatedTaskManagerModel Tasks { get; set; }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        StartCoroutine(Enter());
    }

    IEnumerator Enter()
    {
        while (!ViewModel.ViewIsFullyLoaded) yield return null;
        yield return new WaitSeconds(0.3f);
        // Set before the signal goes out, so that the player already has an alliance when the
        // build mode begins.
        PlayerModel.PlayerInfo?.alliance = new() { id = 1, name = "Nile Lords", tag = "NIL" };
        // A citadel gets 3 by 3 tiles and territory size 4; any other type is treated as a
        // resource building with 2 by 2 tiles and territory size 0.
        bool isCitadel = m_type == AllianceBuildingType.Citadel;
        GoToBuildModeSignal.Dispatch(
            m_type,
            new()
            {
                Type = m_type,
                Category = isCitadel ? AllianceBuildingCategory.Citadel : AllianceBuildingCategory.Resources,
                Size = isCitadel ? new(3, 3) : new(2, 2),
            },
            new() { Level = 1, TerritorySize = isCitadel ? 4 : 0 },
            m_start);
        if (m_moveTo is not { } place) yield break;
        while (Tasks.HasTask) yield return null;
        // If the placement object or its move mode is not found, nothing is moved and no error is
        // raised.
        Life.FindActive(WmPlacementSceneParts.NAME)?.Get<WmMoveMode>()?.PutDown(place);
    }
}
