namespace Tarvenor.Ui.Framework.Selections;

/// Tells the overlay of the alliance dialog what to ask, and about whom.
public sealed class UiAllianceOverlaySelectionData
{
    public AllianceOverlayType m_overlayToOpen;
    /// -1 for nobody.
    public int m_selectedMemberId = -1;
}
