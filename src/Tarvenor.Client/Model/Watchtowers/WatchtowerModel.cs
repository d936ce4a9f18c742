/*
 * Keeps one list of proposed targets per kind and converts a target to a WatchtowerEntry only when
 * it is asked for. Update fills the lists and dispatches the change signal afterwards, so
 * listeners can read the new targets through GetCount and GetEntry at once.
 */
using Tarvenor.Core;
using Tarvenor.Frame;
using Tarvenor.Vocabulary.Converters;
using static Tarvenor.Proto.Shared.PlaceableType;

namespace Tarvenor.Model.Watchtowers;

/// <summary>The latest targets that the watchtower proposed, by kind. Alliance buildings that produce something are listed among the farming grounds.</summary>
public sealed class WatchtowerModel : TvModel
{
    const string LAST_APOSTATE = "LAST_APOSTATE";

    /// <summary>
    /// A kind without a key has no targets. Alliance buildings have no key of their own, but each
    /// proposition keeps its own placeableType, by which ToEntry tells them apart.
    /// </summary>
    readonly Dictionary<Shr.PlaceableType, ProtobufList<Resp.Proposition>> m_elements = [];

    [Inject] public WatchtowerChangedSignal WatchtowerChangedSignal { get; set; }

    /// <summary>A target on the world map. Fields that its kind lacks are empty.</summary>
    public readonly record struct WatchtowerEntry()
    {
        /// <summary>
        /// This initializer runs for new() but not for default, which is why GetEntry builds its
        /// empty entry with new().
        /// </summary>
        public IntVector2 coordinate { get; init; } = IntVector2.s_invalid;
        /// <summary>Of a farming ground, what guards it.</summary>
        public string? monsterType { get; init; }
        /// <summary>
        /// Invalid for a target that is neither a farming ground nor an alliance building.
        /// </summary>
        public UiResourceType farmingGroundType { get; init; }
        public int level { get; init; }
        public int occupiedByPlayerId { get; init; }
        public int occupiedByAllianceId { get; init; }
        /// <summary>
        /// Compared for every kind, ignoring case; a target without a secondaryTypeId gives false.
        /// </summary>
        public bool lastApostate { get; init; }
        public AllianceBuildingType allianceBuildingType { get; init; }
        public string? allianceBuildingState { get; init; }
    }

    public int GetCount(WmEntityType type) => Find(type)?.Count ?? 0;

    /// <summary>Returns false, and an empty entry, for an index without a target.</summary>
    public bool GetEntry(WmEntityType type, int index, out WatchtowerEntry entry)
    {
        var found = Find(type) is { } list && index >= 0 && index < list.Count ? list[index] : null;
        entry = found == null ? new() : ToEntry(found);
        return found != null;
    }

    /// <summary>Replaces the targets of the first one's kind. Without targets, those of all kinds are gone.</summary>
    public void Update(Resp.Propositions? response)
    {
        if (response is { results: [var first, ..] results })
        {
            // The first target decides the key for the whole response, and other kinds stay as
            // they are. After 3 cities and then 2 monsters, both counts remain; an empty response
            // then sets both to 0.
            var kind = first.placeableType == PlaceableType_ALLIANCE_BUILDING ? PlaceableType_FARMINGGROUND : first.placeableType;
            if (!m_elements.TryGetValue(kind, out var list)) m_elements.Add(kind, list = new(this, 4));
            // The list is reused for its kind, so the old targets have to go before the new ones
            // are added.
            list.Clear();
            foreach (var proposition in results) list.Add(proposition);
        }
        else
        {
            // Nothing was stored, so nothing changes and no signal is sent.
            if (m_elements.Count == 0) return;
            foreach (var list in m_elements.Values) list.Clear();
            m_elements.Clear();
        }
        WatchtowerChangedSignal.Dispatch();
    }

    static WatchtowerEntry ToEntry(Resp.Proposition target)
    {
        // The kind decides what secondaryTypeId means: the guard of a farming ground, or the state
        // of an alliance building.
        bool isBuilding = target.placeableType == PlaceableType_ALLIANCE_BUILDING;
        // Both kinds name their resource in typeId. For a building, its type is then derived from
        // that resource.
        var resource = isBuilding || target.placeableType == PlaceableType_FARMINGGROUND
            ? UiEnumHelper.GetResourceTypeFromItem(target.typeId) : UiResourceType.Invalid;
        return new()
        {
            coordinate = target.coordinates == null ? IntVector2.s_invalid : new(target.coordinates.x, target.coordinates.y),
            monsterType = target.placeableType switch
            {
                PlaceableType_MONSTER => target.typeId,
                PlaceableType_FARMINGGROUND => target.secondaryTypeId,
                _ => null,
            },
            farmingGroundType = resource,
            level = target.level,
            occupiedByPlayerId = target.playerId,
            occupiedByAllianceId = target.allianceId,
            lastApostate = string.Equals(target.secondaryTypeId, LAST_APOSTATE, StringComparison.OrdinalIgnoreCase),
            allianceBuildingType = isBuilding ? UiEnumHelper.ConvertToAllianceBuildingType(resource) : AllianceBuildingType.Invalid,
            allianceBuildingState = isBuilding ? target.secondaryTypeId : null,
        };
    }

    ProtobufList<Resp.Proposition>? Find(WmEntityType type) => m_elements.GetValueOrDefault(UiEnumHelper.ConvertToPlaceableType(type));
}
