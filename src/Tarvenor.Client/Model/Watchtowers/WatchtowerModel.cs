using Tarvenor.Core;
using Tarvenor.Model.AllianceBuildings;

namespace Tarvenor.Model.Watchtowers;

// STAND-IN(marches): nothing fills the model.
/// What the watchtower proposes.
public static class WatchtowerModel
{
    /// A target on the world map. Fields that its kind lacks are empty.
    public readonly record struct WatchtowerEntry()
    {
        public IntVector2 coordinate { get; init; } = IntVector2.s_invalid;
        /// Of a farming ground, what guards it.
        public string? monsterType { get; init; }
        public UiResourceType farmingGroundType { get; init; }
        public int level { get; init; }
        public int occupiedByPlayerId { get; init; }
        public int occupiedByAllianceId { get; init; }
        public bool lastApostate { get; init; }
        public AllianceBuildingType allianceBuildingType { get; init; }
        public string? allianceBuildingState { get; init; }
    }
}
