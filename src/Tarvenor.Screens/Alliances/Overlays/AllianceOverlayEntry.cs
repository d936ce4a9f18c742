using Tarvenor.Ui.Framework.Selections;

namespace Tarvenor.Ui.Screens.Alliances.Overlays;

/// What the overlay shows for one of its questions.
public sealed class AllianceOverlayEntry
{
    public AllianceOverlayType m_overlayType;
    public UiAllianceOverlayDialog m_overlayDialog;
    public string m_titleLocakey = "";
    /// For questions whose answer cannot be undone.
    public bool m_negativeTitle;
    /// Empty for the usual word.
    public string m_confirmBtnKey = "";
    /// Closes at the click, without waiting for an answer.
    public bool m_closeOnConfirm;
    public bool m_closeOnServerSuccess = true;
}
