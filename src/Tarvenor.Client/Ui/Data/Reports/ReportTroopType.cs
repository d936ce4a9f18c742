namespace Tarvenor.Ui.Data.Reports;

/// <summary>What a number of troops in a report counts.</summary>
public enum ReportTroopType
{
    Invalid = -1,
    Killed = 0,
    Raised = 1,
    Injured = 2,
    Total = 3,
    SpiedTroops = 4,
    SpiedFortifications = 5,
    Survived = 6,
    Revived = 7,
    CreatedUndead = 8,
    SpiedReinforcements = 9,
    Count = 10,
}
