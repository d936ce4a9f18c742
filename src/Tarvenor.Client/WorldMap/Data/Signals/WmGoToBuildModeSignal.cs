using Tarvenor.Core;
using Tarvenor.Model.AllianceBuildings;

namespace Tarvenor.WorldMap.Data;

/// Asks to start placing this alliance building, beginning at this tile.
public sealed class WmGoToBuildModeSignal : Signal<AllianceBuildingType, AllianceBuildingData, AllianceBuildingLevelData, IntVector2>;
