/*
 * Declares what can be asked about alliance buildings: static data by type and level, standing
 * buildings by id, place or owner, and their construction, plunder and fights. Several questions
 * come in two forms, one by building id and one by AllianceBuildingStateInfo, for callers that
 * already hold the state. Lookups that may find nothing return a nullable result, which has to be
 * checked before use.
 */
using Tarvenor.Core;
using Tarvenor.Model.AllianceBuildings;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.Ui.Data.Alliances;

/// <summary>What alliances build on the map: kinds, levels and those that stand. Work and stocks are told as they are now.</summary>
public interface IAllianceBuildingsDataProvider
{
    AllianceBuildingData? GetBuildingData(AllianceBuildingType type);
    /// <summary>
    /// Takes type and id apart; the overload below takes both from an info that the caller already
    /// has.
    /// </summary>
    AllianceBuildingFullData? GetBuildingFullData(AllianceBuildingType type, long buildingId);
    AllianceBuildingFullData? GetBuildingFullData(AllianceBuildingInfo info);
    int GetBuildingLevelCount(AllianceBuildingType type);
    AllianceBuildingLevelData? GetBuildingLevelData(AllianceBuildingType type, int level);
    /// <summary>Of the one that stands, else the one that the alliance could build.</summary>
    int GetBuildingLevel(AllianceBuildingFullData building);
    /// <summary>Those that the alliance has to have first.</summary>
    List<AllianceBuildingType> GetMissingRequiredBuildingTypes(AllianceBuildingType type);

    /// <summary>-1 for none.</summary>
    long GetBuildingIdForPlayerAlliance(AllianceBuildingType type);
    /// <summary>
    /// Pairs types with ids, where the method above answers for a single type.
    /// </summary>
    List<AllianceBuildingTypeIdData> GetAllBuildingTypeIdForPlayerAlliance();
    /// <param name="allianceId">-1 for all.</param>
    List<AllianceBuildingInfo> GetBuildingInfos(AllianceBuildingType type, int allianceId);
    List<AllianceBuildingInfo> GetBuildingInfosForPlayerAlliance(AllianceBuildingCategory category);
    List<AllianceBuildingInfo> GetBuildingsInfo();
    AllianceBuildingInfo? GetAllianceBuildingInfo(long buildingId);
    /// <summary>
    /// The info stays nullable even in this form, so the compiler does not take it as set on true;
    /// test the result first.
    /// </summary>
    bool TryGetBuildingInfo(long buildingId, out AllianceBuildingInfo? info);
    MapDataAllianceBuilding? GetAllianceBuilding(IntVector2 position);

    /// <summary>
    /// A null state is allowed, and both values are set in any case, as out parameters must be.
    /// </summary>
    void GetConstructionPointsStatus(AllianceBuildingStateInfo? state, out long current, out long total);
    /// <summary>0..1</summary>
    float GetConstructionPointsProgress(long buildingId);
    /// <summary>
    /// The same 0..1 scale as by id: 0.25 is a quarter of the points.
    /// </summary>
    float GetConstructionPointsProgress(AllianceBuildingStateInfo? state);
    long GetConstructionPointsRemaining(AllianceBuildingStateInfo? state);
    long GetConstructionPointsRemainingSecs(long buildingId);
    /// <summary>
    /// Seconds, whereas the method above it without "Secs" counts points.
    /// </summary>
    long GetConstructionPointsRemainingSecs(AllianceBuildingStateInfo? state);

    long GetPlunderResourcesAmount(long buildingId);
    /// <summary>
    /// The amount as of now; GetPlunderResourcesAmountUntilLastUpdate gives the one that the server
    /// told last, so the two can differ.
    /// </summary>
    long GetPlunderResourcesAmount(AllianceBuildingStateInfo? state);
    float GetPlunderResourcesProgress(AllianceBuildingStateInfo? state);
    /// <summary>When the server last told.</summary>
    long GetPlunderResourcesAmountUntilLastUpdate(long buildingId);
    uint GetPlunderRegeneratingRemainingSecs(long buildingId);
    /// <summary>
    /// Unsigned, so it cannot tell of a time that has passed by going below 0. Take care when
    /// subtracting from it.
    /// </summary>
    uint GetPlunderRegeneratingRemainingSecs(AllianceBuildingStateInfo? state);
    /// <summary>
    /// Use the two loot values only when this returns true; false means that the information is not
    /// loaded, not that the loot is 0.
    /// </summary>
    bool GetLoadInformationIfLoaded(long marchId, long buildingId, out long currentLoot, out long maximumLoot);

    int GetGlobalModifierAmount(AllianceBuildingModifierType modifierType, AllianceBuildingType type, int level);
    bool HasGlobalModifier(AllianceBuildingModifierType modifierType, AllianceBuildingType type, int level, int modifierIndex);
    /// <summary>
    /// Modifiers are addressed by kind, building type, level and index together. The result tells
    /// whether there is one, so read the out values only on true.
    /// </summary>
    bool GetGlobalModifier(AllianceBuildingModifierType modifierType, AllianceBuildingType type, int level, int modifierIndex,
        out float absolute, out float relative, out Shr.ModifierTarget target);

    bool IsBuildingActive(long buildingId);
    bool IsBuildingDestroyedOrDemolished(long buildingId);
    bool IsBuildingFromOwnAlliance(long buildingId);
    bool IsUnderAttack(long buildingId);
    bool IsRallyIncoming(long buildingId);
    bool IsInvaded(long buildingId);
    bool IsOwnAndInvaded(long buildingId);
    bool IsInvadedByMe(long buildingId);
    /// <summary>
    /// Needs a state that is not null, unlike the construction and plunder questions above.
    /// </summary>
    bool IsInvadedByOwnAlliance(AllianceBuildingStateInfo state);
}
