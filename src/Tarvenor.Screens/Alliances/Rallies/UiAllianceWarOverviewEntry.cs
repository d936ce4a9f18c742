using Tarvenor.Model.Rallies;
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.Alliances.Rallies;

/// <summary>One war of the alliance: a single rally, or all rallies for one building. Empty until the building is known.</summary>
public sealed class UiAllianceWarOverviewEntry : UiListEntry
{
    [Authored] public UiAllianceFriendlyRallyOverviewInfo rallyOverview;
    [Authored] public UiAllianceBuildingWarOverviewInfo allianceBuildingWarOverview;

    public void UpdateWarInfo(AllianceWarInfo war)
    {
        rallyOverview.SceneObject.SetActive(war.IsSingleRally);
        allianceBuildingWarOverview.SceneObject.SetActive(
            !war.IsSingleRally && Data.PvPRallyDetailDataProvider.GetAllianceBuildingInfo(war.FirstRally) != null);
        if (war.IsSingleRally) rallyOverview.RallyId = war.FirstRally;
        else allianceBuildingWarOverview.TargetId = war.TargetId;
    }
}
