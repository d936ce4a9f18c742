using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Floaters;

namespace Tarvenor.Ui.Screens.Watchtowers;

/// <summary>Opens the watchtower with the beasts, whatever it listed last.</summary>
public sealed class UiHuntFloater : UiOpenDialogFloater
{
    public UiHuntFloater() => m_dialogType = DialogType.Watchtower;

    public override bool OnClick(UiButton button)
    {
        SelectionModel.SelectedWatchtowerMode = WmEntityType.Monster;
        return base.OnClick(button);
    }
}
