using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.AllianceBuildings.Marches;

/// <summary>The rows of marches.</summary>
public sealed class UiAllianceBuildingMarchesList : UiSimpleListBase<UiAllianceBuildingMarchView, UiAllianceBuildingMarchViewModel>
{
    protected override void SetValues(UiAllianceBuildingMarchView entry, UiAllianceBuildingMarchViewModel item)
    {
        entry.SceneObject.SetActive(true);          // An entry that never was active has no members yet.
        entry.UpdateMarchData(item);
    }
}
