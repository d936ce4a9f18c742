using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Screens.Alliances;

/// <summary>Opens the small dialogs about alliances.</summary>
static class AllianceOverlays
{
    /// <param name="memberId">The player whom the dialog is about, or -1.</param>
    public static void OpenOverlay(this AllianceOverlayType type, int memberId = -1)
    {
        (UiView.SelectionModel.AllianceOverlayData.m_overlayToOpen, UiView.SelectionModel.AllianceOverlayData.m_selectedMemberId) = (type, memberId);
        UiView.OverlayStack?.Push(OverlayType.AllianceInfo, null);
    }
}
