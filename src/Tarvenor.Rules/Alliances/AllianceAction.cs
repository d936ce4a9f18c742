namespace Tarvenor.Rules.Alliances;

/// <summary>The actions in an alliance. `AllianceRights` determines which ranks are permitted.</summary>
public enum AllianceAction
{
    Promote, Demote, Kick, TransferLeadership, DisbandAlliance, LeaveAlliance,
    EditName, EditTag, EditLanguage, EditJoinType, EditInfo, EditInternalDescription, ProcessInviteRequests,
    StartDivinePowerResearch, SetDivinePowerAsFavorite, SupplyShop,
    PlaceAllianceBuilding, DemolishAllianceBuilding, DismissAllianceBuildingMarches, DisbandAllAllianceBuildingMarches,
}
