/*
 * Writes two values into the selection model: the weapon slot, and no category to narrow it down.
 * It opens no dialog and registers nothing for the end of the step.
 */
using Tarvenor.Ui.Framework.Selections;

namespace Tarvenor.Ui.Screens.Tutorials.Actions;

/// <summary>Resets the filters of the crafting book to all weapons.</summary>
public sealed class ResetCraftingFiltersAction : ITutorialAction
{
    [Inject] public IUiSelectionModel SelectionModel { get; set; }

    public void PerformAction(TutorialView view, Resp.TutorialAction action)
    {
        SelectionModel.SelectedGuardianGearSlot = UiGuardianGearSlot.Weapon;
        SelectionModel.SelectedGuardianGearCategory = UiGuardianGearCategory.None;
    }
}
