namespace Tarvenor.Ui.Framework.Selections;

/// <summary>Parameters of the alliance dialog's overlay: the form, and the member that it is about.</summary>
public sealed class UiAllianceOverlaySelectionData
{
    public AllianceOverlayType m_overlayToOpen;
    /// <summary>-1 if the form is not about a member.</summary>
    public int m_selectedMemberId = -1;
}
