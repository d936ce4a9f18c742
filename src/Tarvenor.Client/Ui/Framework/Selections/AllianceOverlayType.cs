namespace Tarvenor.Ui.Framework.Selections;

/// The forms of the alliance dialog's overlay.
public enum AllianceOverlayType
{
    CreateAlliance = 0,
    SearchAlliance = 1,
    KickMember = 2,
    TransferLeadership = 3,
    DisbandAlliance = 4,
    EditAlliance = 5,
}
