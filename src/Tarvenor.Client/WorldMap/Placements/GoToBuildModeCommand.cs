using Tarvenor.Core;
using Tarvenor.Frame.Application;
using Tarvenor.Model.AllianceBuildings;
using Tarvenor.WorldMap.Tasks;

namespace Tarvenor.WorldMap.Placements;

/// <summary>Takes the player to the place where he starts to place an alliance building, from the city or over the map.</summary>
public sealed class GoToBuildModeCommand : Command
{
    [Inject] public AllianceBuildingType BuildingType { get; set; }
    [Inject] public AllianceBuildingData BuildingData { get; set; }
    [Inject] public AllianceBuildingLevelData AllianceBuildingLevelData { get; set; }
    [Inject] public IntVector2 Coords { get; set; }

    [Inject] public WmAutomatedTaskManagerModel Tasks { get; set; }
    [Inject] public ApplicationModel ApplicationModel { get; set; }
    [Inject] public MapJump MapJump { get; set; }

    public override void Execute() => MapJump.Run(ApplicationModel.OnMap
        ? Tasks.CreateJumpToBuildModeAnimatedSequence(BuildingType, BuildingData, AllianceBuildingLevelData, Coords)
        : Tasks.CreateJumpToBuildModeInstantSequence(BuildingType, BuildingData, AllianceBuildingLevelData, Coords));
}
