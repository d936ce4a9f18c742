using Tarvenor.Ui.Screens.Alliances.Lists;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Screens.Alliances.Overlays;

/// <summary>Asks for a name or tag. The results are shown in the list behind the overlay.</summary>
public sealed class UiAllianceOverlayDialogSearch : UiAllianceOverlayDialog
{
    [Authored] public AllianceSearchComponent m_search;

    protected override bool IsObsolete => false;

    public override bool OnConfirmClicked(UiButton button) => m_search.Submit() && base.OnConfirmClicked(button);
}
