/*
 * Copies a button view model onto a kit button: visibility first and then, only for a visible one,
 * kind, caption, order and click callback.
 */
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Screens.AllianceBuildings.ViewModels;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Screens.AllianceBuildings.Widgets;

/// <summary>Makes a button of the kit follow a view model.</summary>
static class ButtonViewModelExtensions
{
    public static void Show(this UiButton button, UiButtonViewModel viewModel)
    {
        button.SceneObject.SetActive(viewModel.IsVisible);
        // A hidden button keeps its former look, order and callback.
        if (!viewModel.IsVisible) return;
        var look = button.Get<ButtonPart>()!;
        look.Kind = viewModel.ButtonType;
        look.Caption!.Value = viewModel.ButtonText;
        button.SetOrder(viewModel.Order);
        button.SetClickCallback(_ => viewModel.ClickAction());
    }
}
