using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Selections;

namespace Tarvenor.Ui.Screens.Tutorials.Actions;

/// <summary>Opens the dialog that parameter 0 names. For affairs and alliances, parameter 1 names the page.</summary>
public sealed class OpenDialogAction : ITutorialAction
{
    public void PerformAction(TutorialView view, Resp.TutorialAction action)
    {
        var type = action.Member<DialogType>(0);
        view.OpenScreen(type, type switch
        {
            DialogType.Affairs => new AffairsContext(action.Member<AffairsSubscreen>(1)),
            DialogType.Alliances => new AllianceContext(action.Member<AllianceSubScreenType>(1)),
            _ => null,
        });
    }
}
