using Tarvenor.Ui.Framework.Selections;

namespace Tarvenor.Ui.Screens.Alliances.Overlays;

/// The settings of the overlay for one of its dialogs.
public sealed class AllianceOverlayEntry
{
    public AllianceOverlayType m_overlayType;
    public UiAllianceOverlayDialog m_overlayDialog;
    public string m_titleLocakey = "";
    /// Styles the title as a warning, for actions that cannot be undone.
    public bool m_negativeTitle;
    /// Empty for the default caption.
    public string m_confirmBtnKey = "";
    /// Closes the overlay at the click, without waiting for the server's answer.
    public bool m_closeOnConfirm;
    public bool m_closeOnServerSuccess = true;
}
