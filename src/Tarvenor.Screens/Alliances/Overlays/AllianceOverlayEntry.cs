using Tarvenor.Ui.Framework.Selections;

namespace Tarvenor.Ui.Screens.Alliances.Overlays;

/// <summary>The settings of the overlay for one of its dialogs.</summary>
public sealed class AllianceOverlayEntry
{
    public AllianceOverlayType m_overlayType;
    public UiAllianceOverlayDialog m_overlayDialog;
    public string m_titleLocakey = "";
    /// <summary>Styles the title as a warning, for actions that cannot be undone.</summary>
    public bool m_negativeTitle;
    /// <summary>Empty for the default caption.</summary>
    public string m_confirmBtnKey = "";
    /// <summary>Closes the overlay at the click, without waiting for the server's answer.</summary>
    public bool m_closeOnConfirm;
    public bool m_closeOnServerSuccess = true;
}
