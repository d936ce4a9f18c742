using Tarvenor.Ui.Data.Buildings;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Ui.Screens.Buildings;

/// Shows in the top bar which building is meant, and what it needs to grow.
static class BuildingTopBar
{
    static readonly Construction s_data = new();

    /// While it grows already, the level after that counts. Temples also take worship. On an empty place nothing has a name yet.
    public static void Update(UiDialog dialog, UiBuildingType type, int level)
    {
        var buildings = UiView.Data.BuildingDataProvider;
        if (buildings.GetNonIdleSlots().Contains(UiView.SelectionModel.BuildingSlotId)) level++;
        buildings.GetCreationCost(type, level, s_data);
        if (type is UiBuildingType.TempleOfWar or UiBuildingType.TempleOfProtection or UiBuildingType.TempleOfWealth) s_data.SetUmodifiedCost(UiResourceType.Worship, 0);
        bool isEmpty = UiView.SelectionModel.BuildingType == UiBuildingType.Invalid;
        dialog.SetTopBarTitle(isEmpty ? UiTextTools.Localize("base.label.build") : UiTextTools.GetBuildingName(type), localize: false);
        dialog.SetTopBarResources([.. s_data.GetRequiredResourceTypes()]);
    }
}
