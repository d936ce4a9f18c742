/*
 * Picks the task chain that brings a map tile into view and gives it to MapJump to run. Derived
 * commands call GoTo with a tile, or build a chain of their own and run it through the same
 * MapJump.
 */
using Tarvenor.Core;
using Tarvenor.Frame.Application;
using Tarvenor.WorldMap.Data;
using Tarvenor.WorldMap.Tasks;

namespace Tarvenor.Ui.Hud.Navigation;

/// <summary>Base class for commands that show a tile of the world map. On the map the camera flies there; from the city the map opens there.</summary>
public abstract class UiGoToMapCommand : Command
{
    [Inject] public ApplicationModel ApplicationModel { get; set; }
    [Inject] public WmAutomatedTaskManagerModel AutomatedTaskManagerModel { get; set; }
    [Inject] public MapJump MapJump { get; set; }

    /// <summary>
    /// The y of the tile becomes the z of the map tasks.
    /// </summary>
    protected void GoTo(IntVector2 tile, WmEntityType entityToSelect) => MapJump.Run(CreateChain(tile.x, tile.y, entityToSelect));

    WmAutomatedTaskBase CreateChain(int x, int z, WmEntityType entityToSelect)
    {
        const WmGridPointType corner = WmGridPointType.LowerLeft;
        var tasks = AutomatedTaskManagerModel;
        // Two questions give four chains: whether the map is already open, and whether something
        // is to be selected. From the city with a Monster, the third case jumps and selects at
        // once; on the map the first case animates the same trip.
        return (ApplicationModel.OnMap, Selects: entityToSelect != WmEntityType.None) switch
        {
            (OnMap: true, Selects: true) => tasks.CreateJumpToEntityAndSelectAnimatedSequence(x, z, corner, entityToSelect),
            (OnMap: true, Selects: false) => tasks.CreateCoordAnimatedTask(x, z, corner, useCameraOffset: false),
            (OnMap: false, Selects: true) => tasks.CreateJumpToEntityAndSelectInstantlySequence(x, z, corner, entityToSelect),
            _ => tasks.CreateCoordTask(x, z, corner, useCameraOffset: false, keepCameraDistance: false),
        };
    }
}
