/*
 * Finds the group of a divine power and goes to the matching temple. Alliance powers have their
 * own dialog, while the others go through UiGoToBuildingCommand to a building in the city.
 */
using Tarvenor.Ui.Data.Powers;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Vocabulary.Converters;

namespace Tarvenor.Ui.Hud.Navigation;

/// <summary>Selects a divine power and opens its temple.</summary>
public sealed class UiGoToDivinePowerCommand : Command
{
    [Inject] public string DivinePowerId { get; set; }
    [Inject] public IDivinePowersDataProvider DivinePowerData { get; set; }
    [Inject] public IUiSelectionModel SelectionModel { get; set; }
    [Inject] public UiGoToBuildingSignal GoToBuildingSignal { get; set; }

    public override void Execute()
    {
        var group = DivinePowerId == "" ? UiDivinePowerGroup.Invalid : DivinePowerData.GetGroup(DivinePowerId);
        // Leaves before the selection is touched, so an unknown power does not replace the one
        // selected earlier.
        if (group == UiDivinePowerGroup.Invalid) return;
        (SelectionModel.SelectedDivinePowerId, SelectionModel.HelperArrowDivinePowerId) = (DivinePowerId, "");
        // The group goes along as the dialog's context, as no city building is visited in this
        // case.
        if (group.IsOfAlliance())
            UiView.DialogManager?.OpenWithParameters(DialogType.AllianceTemple, new UiTempleContext(group), closeOthers: true, overrideAddToHistory: false);
        else GoToBuildingSignal.Dispatch(UiEnumHelper.GetBuildingTypeForDivinePowerGroup(group), UiActionButtonType.VisitBuilding);
    }
}
