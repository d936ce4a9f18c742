/*
 * Chooses the header for a rally's target by its type and fills it from the provider that knows
 * this kind of target. Show first sets which header is visible, then one of four methods fills it;
 * where details are missing, the method calls SetNoDetailsYet and returns false. No state is kept
 * here, so a caller that gets false can call Show again once the details have come.
 */
using Tarvenor.Ui.Data.Players;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Screens.Dungeons;

namespace Tarvenor.Ui.Screens.Alliances.Rallies;

/// <summary>Shows whom or what a rally is going to attack.</summary>
static class RallyTargets
{
    /// <summary>Uses the header that fits the target and hides the other one. Returns false while the details of the target are not loaded.</summary>
    public static bool Show(long rallyId, UiApostateHeaderBase opponent, UiAllianceBuildingHeaderBase building)
    {
        var type = UiView.Data.RallyInfoDataProvider.GetRallyTargetType(rallyId);
        // Visibility depends on the type alone, so the right header is already shown while its
        // details are missing.
        building.SceneObject.SetActive(type == WmEntityType.AllianceBuilding);
        opponent.SceneObject.SetActive(type != WmEntityType.AllianceBuilding);
        // Types without a case of their own are treated as apostates.
        return type switch
        {
            WmEntityType.AllianceBuilding => ShowBuilding(rallyId, building),
            WmEntityType.City => ShowPlayer(rallyId, opponent),
            WmEntityType.ThroneWarsLocation => ShowThrone(rallyId, opponent),
            _ => ShowApostate(rallyId, opponent),
        };
    }

    static bool ShowBuilding(long rallyId, UiAllianceBuildingHeaderBase header)
    {
        var building = UiView.Data.PvPRallyDetailDataProvider.GetAllianceBuildingInfo(rallyId);
        if (building != null) header.SetData(building);
        else header.SetNoDetailsYet();
        return building != null;
    }

    static bool ShowPlayer(long rallyId, UiApostateHeaderBase header)
    {
        var player = UiView.Data.PvPRallyDetailDataProvider.GetTargetPlayerInfo(rallyId);
        bool isKnown = !UiPlayerInfo.IsNull(player);
        if (isKnown) header.SetData(player.allianceTag, player.name ?? "", player.palaceLevel, player.avatar);
        else header.SetNoDetailsYet();
        return isKnown;
    }

    /// <summary>There are no details to wait for.</summary>
    static bool ShowThrone(long rallyId, UiApostateHeaderBase header)
    {
        // The name comes from the rally itself and the icon is fixed, so the detail providers are
        // not asked.
        header.SetData(UiView.Data.RallyInfoDataProvider.GetTarget(rallyId).Name, Art.Icon("other/military_might"));
        return true;
    }

    static bool ShowApostate(long rallyId, UiApostateHeaderBase header)
    {
        // The returned flag decides, and apostate is read only if it is true.
        bool isKnown = UiView.Data.DungeonRallyDetailDataProvider.GetApostateData(rallyId, out var apostate);
        if (isKnown) header.SetData(apostate.Name, apostate.Level, apostate.Icon);
        else header.SetNoDetailsYet();
        return isKnown;
    }
}
