using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Selections;

namespace Tarvenor.Ui.Screens.Tutorials.Actions;

/// Opens the dialog that parameter 0 names. For affairs and alliances, parameter 1 names the page.
public sealed class OpenDialogAction : ITutorialAction
{
    [Inject] public IUiSelectionModel SelectionModel { get; set; }

    public void PerformAction(TutorialView view, Resp.TutorialAction action)
    {
        var type = action.Member<DialogType>(0);
        if (type == DialogType.Affairs) SelectionModel.SelectedAffairsSubscreen = action.Member<AffairsSubscreen>(1);
        if (type == DialogType.Alliances) SelectionModel.SelectedAllianceSubScreen = action.Member<AllianceSubScreenType>(1);
        view.OpenScreen(type);
    }
}
