/*
 * Covers both sides of a rally: the initiator marches on the target, while a joiner marches to the
 * initiator and gets the room that is left. RallySelectionData steers it all: its target type
 * picks the march type, troop orders, stats and stamina rule, and IsRallyInitiator picks which
 * provider is asked. The properties read it anew on each access, so they follow a changed
 * selection without a refresh.
 */
using Tarvenor.Ui.Data.Marches;
using Tarvenor.Ui.Framework.Selections;
using static Tarvenor.Vocabulary.UiTroopAttribute;

namespace Tarvenor.Ui.Screens.MarchSetups.Armies;

/// <summary>A rally that the player starts or joins. Who joins marches to the city of the one who started it.</summary>
public sealed class UiMarchSetupViewModelRally : UiMarchSetupViewModel
{
    static readonly UiTroopAttribute[] s_marchDefaultsFillOrderCity = [Infantry, Undead, Cavalry, Plunderer, Ranged, Siege];
    static readonly UiTroopAttribute[] s_troopRemovalOrderCity = [Siege, Ranged, Plunderer, Cavalry, Undead, Infantry];
    /// <summary>
    /// Serves all targets without walls, throne wars places included. Siege is not suggested for
    /// them and is named to go first if the player brought it.
    /// </summary>
    static readonly UiTroopAttribute[] s_marchDefaultsFillOrderDungeon = [Infantry, Undead, Cavalry, Plunderer, Ranged];
    static readonly UiTroopAttribute[] s_troopRemovalOrderDungeon = [Ranged, Plunderer, Cavalry, Undead, Infantry];
    static readonly UiTroopAttribute[] s_troopsToRemoveFirstDungeon = [Siege];
    static readonly UiTroopStat[] s_relevantTroopStatsPvE = [UiTroopStat.BattleDamage, UiTroopStat.Defense];
    static readonly UiModifierTarget[] s_capacity = [UiModifierTarget.RallyAttackCapacity];
    static readonly UiModifierTarget[] s_capacityAtBuildings = [UiModifierTarget.RallyAttackCapacity, UiModifierTarget.AbRallyAttackCapacity];

    public override UiMarchSetupType MarchSetupType => RallyTargetType switch
    {
        WmEntityType.City => UiMarchSetupType.RallyPvP,
        WmEntityType.AllianceBuilding => UiMarchSetupType.RallyAllianceBuilding,
        WmEntityType.ThroneWarsLocation => UiMarchSetupType.RallyThroneWarsLocationAttack,
        _ => UiMarchSetupType.RallyPvE,
    };

    public override IReadOnlyList<UiTroopStat> RelevantTroopStats => RallyTargetType == WmEntityType.Dungeon ? s_relevantTroopStatsPvE : [];
    public override bool IsHostileMarch => IsAgainstWalls || RallyTargetType == WmEntityType.ThroneWarsLocation;
    /// <summary>Who joins marches to an ally.</summary>
    public override bool IsTargetShielded => IsRallyInitiator && base.IsTargetShielded;
    public override bool IsTargetGone => IsRallyInitiator && base.IsTargetGone;
    /// <summary>
    /// Follows from the target type through IsHostileMarch: rallies on cities, alliance buildings
    /// and throne wars places cost no stamina, the others do.
    /// </summary>
    public override bool IsStaminaRequired => !IsHostileMarch;
    public override bool IsGuardianAllowed => IsRallyInitiator;

    UiRallySelectionData RallySelectionData => SelectionModel.RallySelectionData;
    /// <summary>Such an army takes siege engines along.</summary>
    bool IsAgainstWalls => RallyTargetType is WmEntityType.City or WmEntityType.AllianceBuilding;
    WmEntityType RallyTargetType => RallySelectionData.SelectedRallyTargetType;
    bool IsRallyInitiator => RallySelectionData.IsRallyInitiator;
    long RallyId => RallySelectionData.SelectedRallyId;

    /// <summary>
    /// The initiator's cost comes from the selected dungeon, a joiner's from the rally he joins.
    /// </summary>
    public override int GetStaminaCosts() =>
        !IsStaminaRequired ? 0
        : IsRallyInitiator ? Data.DungeonDataProvider.GetStaminaCost(RallySelectionData.SelectedRallyTargetChildId)
        : Data.DungeonRallyDetailDataProvider.GetStaminaCost(RallyId);

    /// <summary>Who starts a rally leaves room for at least one more troop.</summary>
    public override int GetMarchSizeLimit() => (int)Math.Clamp(IsRallyInitiator ? GetRallyCapacity() - 1
        : Data.RallyInfoDataProvider.GetRemainingTroopCapacity(RallyId), 0, base.GetMarchSizeLimit());

    public override InvalidArmySetupReason IsArmySetupValidForMarch(out string? reasonParameter)
    {
        var reason = base.IsArmySetupValidForMarch(out reasonParameter);
        // An initiator without rally capacity gets NoAllianceHall whatever the base check found.
        // His size limit is 0 as well then, since 0 - 1 is clamped up to 0.
        return IsRallyInitiator && GetRallyCapacity() == 0 ? InvalidArmySetupReason.NoAllianceHall : reason;
    }

    public override MarchTargetData GetMarchTargetData()
    {
        // Starts with the type alone. Where the lookups below find nothing, the caller still gets
        // a target of the right type, without the details.
        var target = new MarchTargetData(RallyTargetType);
        switch (RallyTargetType)
        {
            // The initiator has the city selected, so the selected entity describes it. A joiner
            // needs the player data stored with the rally.
            case WmEntityType.City when IsRallyInitiator:
                return GetSelectedEntityTargetData();
            case WmEntityType.City:
                var player = Data.PvPRallyDetailDataProvider.GetTargetPlayerInfo(RallyId);
                target.FillPlayer(player.name, player.id, player.allianceTag, player.avatar, player.palaceLevel);
                break;
            case WmEntityType.AllianceBuilding:
                if (Data.AllianceBuildingsDataProvider.GetAllianceBuildingInfo(RallySelectionData.SelectedRallyTargetId) is { } building) target.Fill(building);
                break;
            case WmEntityType.ThroneWarsLocation:
                break;
            default:
                // The same apostate data by two routes: through the dungeon's child id when
                // starting a rally, through the rally id when joining one.
                bool isKnown = IsRallyInitiator
                    ? Data.DungeonDataProvider.GetApostateData(RallySelectionData.SelectedRallyTargetChildId, out var apostate)
                    : Data.DungeonRallyDetailDataProvider.GetApostateData(RallyId, out apostate);
                if (isKnown) (target.m_entityName, target.m_level, target.m_apostateIconId) = (apostate.Name, apostate.Level, apostate.Icon);
                break;
        }
        return target;
    }

    public override void FillWithDefaults()
    {
        FillFullMarch(IsAgainstWalls ? s_marchDefaultsFillOrderCity : s_marchDefaultsFillOrderDungeon);
        NotifyDirty(setToDefaultSetup: true, appliedPresetId: -1);
    }

    public override void ReduceTotalTroopsToFit()
    {
        if (IsAgainstWalls) ReduceToFit([], s_troopRemovalOrderCity);
        else ReduceToFit(s_troopsToRemoveFirstDungeon, s_troopRemovalOrderDungeon);
    }

    protected override MarchTarget FindTarget()
    {
        long id = RallySelectionData.SelectedRallyTargetId;
        // Looked up for alliance buildings only, because the id belongs to another kind of entity
        // otherwise.
        var building = RallyTargetType == WmEntityType.AllianceBuilding ? Data.AllianceBuildingsDataProvider.GetAllianceBuildingInfo(id) : null;
        // For a joiner the type and id still name the rally's target, but the position is the
        // initiator's. An initiator goes to the building's first coordinate, or to the selected
        // map position if the target is no building or has no coordinates.
        return new(RallyTargetType, id, !IsRallyInitiator ? Data.RallyInfoDataProvider.GetInitiatorLocation(RallyId)
            : building is { Coordinates: [var first, ..] } ? first
            : SelectionModel.SelectedMapPosition);
    }

    /// <summary>
    /// The alliance hall sets the base size, and an alliance building as target brings a second
    /// modifier into play. This is the size of the whole rally: with 500, the initiator may bring
    /// at most 499, or fewer if his own march limit is lower.
    /// </summary>
    long GetRallyCapacity() => Data.ModifierDataProvider.ApplyModifiersLong(
        Data.BuildingDataProvider.GetAllianceHallCurrentMaxTroopSize(),
        RallyTargetType == WmEntityType.AllianceBuilding ? s_capacityAtBuildings : s_capacity);
}
