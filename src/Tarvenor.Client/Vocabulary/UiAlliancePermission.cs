/*
 * Gives each permission its own bit, so that a rank's rights combine with | and are tested with &;
 * a value of 0 grants nothing.
 */
namespace Tarvenor.Vocabulary;

/// <summary>What a rank may do in its alliance.</summary>
[Flags]
public enum UiAlliancePermission
{
    Promote = 1,
    Demote = 2,
    Kick = 4,
    /// <summary>
    /// Bit 8 is left out before this one.
    /// </summary>
    TransferLeadership = 16,
    DisbandAlliance = 32,
    LeaveAlliance = 64,
    EditLanguage = 128,
    EditName = 256,
    EditTag = 512,
    EditInfo = 1024,
    EditJoinType = 2048,
    ProcessInviteRequests = 4096,
    SendResources = 8192,
    ViewMemberInfo = 16384,
    EditInternalDescription = 32768,
    StartDivinePowerResearch = 65536,
    SetDivinePowerAsFavorite = 131072,
    /// <summary>
    /// Jumps from bit 17 to bit 20.
    /// </summary>
    DismissAllianceBuildingMarches = 1048576,
    DisbandAllAllianceBuildingMarches = 2097152,
    PlaceAllianceBuilding = 4194304,
    DemolishAllianceBuilding = 8388608,
    CloseAllianceBuilding = 16777216,
    AttackAllianceBuilding = 33554432,
}
