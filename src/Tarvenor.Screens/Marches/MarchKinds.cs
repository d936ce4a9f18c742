/*
 * Choose asks the providers in a fixed order, and the first match decides which source describes
 * the march. The order matters because a march can fit several cases.
 */
using Tarvenor.Model.Marches;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.Ui.Screens.Marches;

/// <summary>Finds out who knows what about a march.</summary>
static class MarchKinds
{
    /// <summary>Null if there is no such march any more.</summary>
    public static IUiMarchSpecialization? Choose(long marchId, MarchLoadRequests requests)
    {
        var data = UiView.Data;
        var type = data.ExtendedMarchDataProvider.GetWmMarchType(marchId);
        bool isOwn = data.ExtendedMarchDataProvider.HasCurrentMarch(marchId);
        bool isAtAllianceBuilding = data.AffairMarchDataProvider.GetTargetType(marchId) == WmEntityType.AllianceBuilding;
        if (type is WmMarchType.RallyAttack or WmMarchType.RallySupport) return new UiMarchRally(marchId);
        // An own march to an alliance building passes on to the checks below.
        if (isOwn && !isAtAllianceBuilding) return new UiMarchPlayer(marchId, requests);
        if (data.IncomingReportsDataProvider.HasCurrentId(marchId)) return new UiMarchIncoming(marchId);
        if (isAtAllianceBuilding) return new UiMarchAllianceBuilding(marchId, requests);
        // Null only after all other sources have failed. An allied rally march found here still
        // becomes UiMarchOthers if no rally id above 0 is known for it.
        if (data.WmMarchDataProvider.GetMapDataMarch(marchId) is not { } onMap) return null;
        return onMap is { IsAllied: true, Type: WmMarchType.RallyAttack or WmMarchType.RallySupport }
            && data.RallyInfoDataProvider.GetRallyThatContainsMarchId(marchId) is > 0 and var rally ? new UiMarchRally(onMap, rally) : new UiMarchOthers(onMap);
    }
}
