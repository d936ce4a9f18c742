/*
 * Turns a march into the text that names its destination. GetDestinationName decides by march type
 * first and looks at the target type only for types it does not list. Rallies go on to
 * GetRallyDestinationName, which can also answer for a march that only the map knows.
 */
using System.Globalization;
using Tarvenor.Ui.Data.Players;
using Tarvenor.Ui.Data.Rallies;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.WorldMap.Data;
using static Tarvenor.Proto.Shared.MarchType;
using static Tarvenor.Proto.Shared.TargetType;

namespace Tarvenor.Ui.Data.Marches;

/// Names where a march goes.
public sealed partial class AffairMarchDataProvider
{
    [Inject] public IRallyInfoDataProvider RallyInfoDataProvider { get; set; }
    [Inject] public IPlayerDataProvider PlayerDataProvider { get; set; }

    /// Empty for a march without details.
    public string GetDestinationName(long marchId, long rallyId) => Get(marchId) is not { } march ? "" : march.march!.marchType switch
    {
        MarchType_RETURNING_ARMY or MarchType_RETURNING_GUARDIAN or MarchType_RETURNING_ESPIONAGE or MarchType_RETURNING_MONSTERATTACK
            or MarchType_RETURNING_FARM or MarchType_RETURNING_TRADE or MarchType_RETURNING_REINFORCEMENT or MarchType_RETURNING_RALLY =>
            UiTextTools.Localize("base.affairs.location_home"),
        MarchType_MONSTERATTACK => UiTextTools.GetGuardianName(march.targetLocaKey) ?? "",
        MarchType_RALLY_ATTACK or MarchType_RALLY_SUPPORT => GetRallyDestinationName(marchId, rallyId),
        MarchType_REINFORCEMENT => UiTextTools.FormatPlayerName("", march.targetPlayer?.name),
        MarchType_RETURNING_CONSTRUCT or MarchType_RETURNING_GARRISON or MarchType_RETURNING_DESTRUCT or MarchType_RETURNING_REPAIR
            or MarchType_INVALID or MarchType_ATTACK => "",
        _ => march.targetType switch
        {
            TargetType_CITY => GetTargetPlayer(march),
            TargetType_ALLIANCE_BUILDING => GetTargetBuilding(march),
            _ => UiTextTools.Localize($"base.farminggroundtype.{CultureInfo.InvariantCulture.TextInfo.ToTitleCase(march.targetLocaKey.ToLowerInvariant())}"),
        },
    };

    /// <summary>
    /// The type comes from the march's details or else from the march on the map; if neither knows
    /// it, the text is empty.
    /// </summary>
    public string GetRallyDestinationName(long marchId, long rallyId)
    {
        var march = Get(marchId);
        var type = march != null ? TypeOf(march)
            : WmMarchDataProvider.GetMapDataMarch(marchId) is { } onMap ? MapDataMarch.ConvertMarchType(onMap.Type) : UiMarchType.Invalid;
        if (type == UiMarchType.Invalid) return "";
        // While the rally waits to be launched, a supporter's destination is named after the
        // initiator, with the player's own alliance tag. This has to come before the switch, which
        // would name the target of the march instead.
        if (type == UiMarchType.RallySupport && RallyInfoDataProvider.GetRallyState(rallyId) == UiRallyState.WaitingToBeLaunched)
            return UiTextTools.FormatPlayerName(PlayerDataProvider.GetAllianceTag(), RallyInfoDataProvider.GetInitiatorName(rallyId));
        // Without details the target type is null, so only the last arm can match. That is why the
        // arms that use the march need no null check.
        return (march?.targetType, type) switch
        {
            (TargetType_ALLIANCE_BUILDING, _) => GetTargetBuilding(march!),
            (TargetType_CITY, UiMarchType.RallyAttack) => GetTargetPlayer(march!),
            (TargetType_CITY, UiMarchType.RallySupport) => UiTextTools.Localize("base.marchinfo.target_city"),
            _ => UiTextTools.Localize("base.dungeons.dungeon"),
        };
    }

    static string GetTargetPlayer(Resp.ExtendedMarch march) => UiTextTools.FormatPlayerName(march.targetPlayer?.alliance?.tag, march.targetPlayer?.name);

    /// <summary>
    /// A building that the alliance buildings data do not know gets the general building text.
    /// </summary>
    string GetTargetBuilding(Resp.ExtendedMarch march) =>
        AllianceBuildings.TryGetBuildingInfo(march.targetId, out var building) && building != null
            ? UiTextTools.FormatPlayerName(building.AllianceTag, UiTextTools.GetAllianceBuildingName(building.Type))
            : UiTextTools.Localize("base.alliance_buildings.alliance_building_base_text");
}
