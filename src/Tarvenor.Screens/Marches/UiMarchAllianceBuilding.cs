/*
 * Describes a march to an alliance building for the rows and the details. Until the march is
 * stationed, its icon and progress come from UiMarchPlayer; after that they come from the work at
 * the building. The building's data may not be there yet, in which case FindBuilding requests it
 * and returns null.
 */
using Tarvenor.Model.AllianceBuildings;
using Tarvenor.Model.Marches;
using Tarvenor.Rules;
using Tarvenor.Ui.Data.Alliances;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Pictures;

namespace Tarvenor.Ui.Screens.Marches;

/// <summary>A march that gathers or works at a building of an alliance, or is on its way there.</summary>
public sealed class UiMarchAllianceBuilding(long marchId, MarchLoadRequests requests) : UiMarchPlayer(marchId, requests)
{
    public override UiMarchesColorStyle Style => MarchType == UiMarchType.Destruct ? UiMarchesColorStyle.Orange : UiMarchesColorStyle.Green;
    public override string Troops => UiTextTools.FormatTroopAmount(Marches.GetTroopAmount(MarchId));

    static IAllianceBuildingsDataProvider Buildings => UiView.Data.AllianceBuildingsDataProvider;

    /// <summary>
    /// The three types form one pattern, so being stationed is required for each of them. For a
    /// garrison, say, the value of the bar is left to the base class.
    /// </summary>
    bool IsBuilding => Status == UiMarchStatus.Stationed && MarchType is UiMarchType.Construct or UiMarchType.Destruct or UiMarchType.Repair;

    public override bool SetResourceIcon(UiIcon icon)
    {
        if (Status != UiMarchStatus.Stationed) return base.SetResourceIcon(icon);
        icon.Set(UiMarchesHelper.GetAllianceBuildingStateForMarchIcon(MarchType));
        return true;
    }

    /// <summary>Guards have nothing to finish.</summary>
    public override MarchProgress? GetProgress()
    {
        if (Status != UiMarchStatus.Stationed) return base.GetProgress();
        if (MarchType == UiMarchType.Garrison) return null;
        var building = FindBuilding();
        Buildings.GetConstructionPointsStatus(building, out long current, out long total);
        return new(UiMarchesHelper.GetAllianceBuildingProgressLabel(MarchType), Buildings.GetConstructionPointsRemainingSecs(building), (current, total));
    }

    public override float GetDurationProgress()
    {
        if (!IsBuilding) return base.GetDurationProgress();
        // This is called on each frame while the bar is visible. It reads the building without
        // FindBuilding and so sends no request. The points are those that GetProgress writes in
        // the caption, which keeps bar and text in step.
        Buildings.GetConstructionPointsStatus(Buildings.GetAllianceBuildingInfo(Marches.GetTargetId(MarchId)), out long current, out long total);
        return Share.Of(current, total);
    }

    /// <summary>
    /// The building is looked up first. If it is missing, it is requested, the load is not asked
    /// for, and the result is null.
    /// </summary>
    protected override (long Current, long Target)? GetLoad() =>
        FindBuilding() != null && Buildings.GetLoadInformationIfLoaded(MarchId, Marches.GetTargetId(MarchId), out long current, out long target)
            ? (current, target) : null;

    AllianceBuildingInfo? FindBuilding()
    {
        long id = Marches.GetTargetId(MarchId);
        var building = Buildings.GetAllianceBuildingInfo(id);
        if (building == null) Requests.RequestAllianceBuilding(id);
        return building;
    }
}
