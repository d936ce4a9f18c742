namespace Tarvenor.Ui.Framework.Selections;

/// Parameters of the alliance dialog's overlay: the form, and the member that it is about.
public sealed class UiAllianceOverlaySelectionData
{
    public AllianceOverlayType m_overlayToOpen;
    /// -1 if the form is not about a member.
    public int m_selectedMemberId = -1;
}
