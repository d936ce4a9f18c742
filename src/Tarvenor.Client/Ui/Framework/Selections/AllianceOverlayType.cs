namespace Tarvenor.Ui.Framework.Selections;

/// <summary>The forms of the alliance dialog's overlay.</summary>
public enum AllianceOverlayType
{
    CreateAlliance = 0,
    SearchAlliance = 1,
    KickMember = 2,
    TransferLeadership = 3,
    DisbandAlliance = 4,
    EditAlliance = 5,
}
