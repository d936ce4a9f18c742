using Tarvenor.Core;
using Tarvenor.Model.AllianceBuildings;

namespace Tarvenor.WorldMap.Data;

/// <summary>Asks to start placing this alliance building, beginning at this tile.</summary>
public sealed class WmGoToBuildModeSignal : Signal<AllianceBuildingType, AllianceBuildingData, AllianceBuildingLevelData, IntVector2>;
