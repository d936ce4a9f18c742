using Tarvenor.Tutorial;
using Tarvenor.Ui.Data.Items;
using Tarvenor.Ui.Framework.Dialogs;

namespace Tarvenor.Ui.Screens.Tutorials.Actions;

/// <summary>Opens the dialog to choose a name. Without the required item, the step is completed.</summary>
public sealed class UseChangeNameItemAction : ITutorialAction
{
    [Inject] public IItemsDataProvider ItemsDataProvider { get; set; }
    [Inject] public TutorialStepCompletedSignal TutorialStepCompletedSignal { get; set; }

    public void PerformAction(TutorialView view, Resp.TutorialAction action)
    {
        if (ItemsDataProvider.GetAmountForEffectType(UiItemEffectType.ChangeNickName) < 1) TutorialStepCompletedSignal.Dispatch();
        else TutorialView.OverlayStack?.Push(OverlayType.ChangeName, null);
    }
}
