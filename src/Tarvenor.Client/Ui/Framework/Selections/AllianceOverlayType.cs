namespace Tarvenor.Ui.Framework.Selections;

/// What the overlay of the alliance dialog can ask.
public enum AllianceOverlayType
{
    CreateAlliance = 0,
    SearchAlliance = 1,
    KickMember = 2,
    TransferLeadership = 3,
    DisbandAlliance = 4,
    EditAlliance = 5,
}
