using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Hud.Actions;
using Tarvenor.Vocabulary.Converters;

namespace Tarvenor.Ui.Screens.Tutorials.Actions;

/// Goes to the player's best building of the type that parameter 0 names.
public sealed class SelectBuildingAction : ITutorialAction
{
    [Inject] public UiGoToBuildingSignal GotoBuildingSignal { get; set; }

    public void PerformAction(TutorialView view, Resp.TutorialAction action) =>
        GotoBuildingSignal.Dispatch(UiEnumHelper.Convert(action.Member<Shr.BuildingType>(0)), UiActionButtonType.BuildingInfo);
}
