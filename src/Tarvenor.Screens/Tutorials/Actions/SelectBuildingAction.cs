using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Vocabulary.Converters;

namespace Tarvenor.Ui.Screens.Tutorials.Actions;

/// <summary>Selects the player's highest building of the type in parameter 0.</summary>
public sealed class SelectBuildingAction : ITutorialAction
{
    [Inject] public UiGoToBuildingSignal GotoBuildingSignal { get; set; }

    public void PerformAction(TutorialView view, Resp.TutorialAction action) =>
        GotoBuildingSignal.Dispatch(UiEnumHelper.Convert(action.Member<Shr.BuildingType>(0)), UiActionButtonType.BuildingInfo);
}
