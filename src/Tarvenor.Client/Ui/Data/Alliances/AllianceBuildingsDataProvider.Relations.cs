/*
 * Answers yes-or-no questions about a building's state, owner and attackers, and reads the
 * modifiers of a building level. The first group looks the building up by id on each call and
 * compares alliances with PlayerModel.AllianceId, while the second needs only type and level.
 * Modifiers are addressed by an index from 0 to below GetGlobalModifierAmount.
 */
using Tarvenor.Model.AllianceBuildings;
using static Tarvenor.Model.AllianceBuildings.AllianceBuildingsModel;

namespace Tarvenor.Ui.Data.Alliances;

public sealed partial class AllianceBuildingsDataProvider
{
    public bool IsBuildingActive(long buildingId) => GetAllianceBuildingInfo(buildingId) is { IsConstructed: true };
    /// <summary>
    /// An id that the model does not know counts as destroyed, so this is true without any info as
    /// well.
    /// </summary>
    public bool IsBuildingDestroyedOrDemolished(long buildingId) => GetAllianceBuildingInfo(buildingId) is null or { State: AllianceBuildingState.Demolished };
    public bool IsBuildingFromOwnAlliance(long buildingId) => GetAllianceBuildingInfo(buildingId)?.IsOwner(PlayerModel.AllianceId) ?? false;
    /// <summary>
    /// A rally counts whoever owns the building, whereas an invasion counts only against an own
    /// building.
    /// </summary>
    public bool IsUnderAttack(long buildingId) => IsRallyIncoming(buildingId) || IsOwnAndInvaded(buildingId);
    public bool IsRallyIncoming(long buildingId) => RallyInfoDataProvider.GetEnemyRalliesByTarget(buildingId).Count > 0;
    public bool IsInvaded(long buildingId) => GetAllianceBuildingInfo(buildingId) is { State: AllianceBuildingState.Invaded };
    public bool IsOwnAndInvaded(long buildingId) => IsInvaded(buildingId) && IsBuildingFromOwnAlliance(buildingId);
    public bool IsInvadedByMe(long buildingId) => IsInvaded(buildingId) && IsInvadedByOwnAlliance(GetAllianceBuildingInfo(buildingId)!);
    public bool IsInvadedByOwnAlliance(AllianceBuildingStateInfo state) => state.IsInvader(PlayerModel.AllianceId);

    public int GetGlobalModifierAmount(AllianceBuildingModifierType modifierType, AllianceBuildingType type, int level) =>
        GetModifiers(modifierType, type, level).Length;
    public bool HasGlobalModifier(AllianceBuildingModifierType modifierType, AllianceBuildingType type, int level, int modifierIndex) =>
        modifierIndex < GetGlobalModifierAmount(modifierType, type, level);

    /// <summary>
    /// The index must be in range, or the array access throws; HasGlobalModifier tells beforehand.
    /// False means that the modifier has no values: absolute and relative are then 0, but target is
    /// set all the same.
    /// </summary>
    public bool GetGlobalModifier(AllianceBuildingModifierType modifierType, AllianceBuildingType type, int level, int modifierIndex,
        out float absolute, out float relative, out Shr.ModifierTarget target)
    {
        var modifier = GetModifiers(modifierType, type, level)[modifierIndex];
        target = modifier.m_modifierTarget;
        absolute = modifier.m_modifierValues?.summand ?? 0;
        relative = modifier.m_modifierValues?.factor ?? 0;
        return modifier.m_modifierValues != null;
    }

    /// <summary>
    /// An undefined type or level gives an empty array, hence an amount of 0.
    /// </summary>
    AllianceBuildingLevelModifierData[] GetModifiers(AllianceBuildingModifierType modifierType, AllianceBuildingType type, int level) =>
        GetBuildingLevelData(type, level) is not { } data ? []
            : modifierType == AllianceBuildingModifierType.Global ? data.GlobalModifiers : data.TerritoryModifiers;
}
