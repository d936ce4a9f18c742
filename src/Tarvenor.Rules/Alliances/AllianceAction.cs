namespace Tarvenor.Rules.Alliances;

/// What a member can do in an alliance. `AllianceRights` says who may.
public enum AllianceAction
{
    Promote, Demote, Kick, TransferLeadership, DisbandAlliance, LeaveAlliance,
    EditName, EditTag, EditLanguage, EditJoinType, EditInfo, EditInternalDescription, ProcessInviteRequests,
    StartDivinePowerResearch, SetDivinePowerAsFavorite, SupplyShop,
    PlaceAllianceBuilding, DemolishAllianceBuilding, DismissAllianceBuildingMarches, DisbandAllAllianceBuildingMarches,
}
