namespace Tarvenor.Ui.Data.Reports;

/// <summary>What a player has to do with a report.</summary>
[Flags]
public enum ReportParticipantRole
{
    Invalid = 0,
    Attacker = 1,
    Defender = 2,
    Leader = 4,
    GuardianRescuer = 8,
    GuardianCaptor = 16,
    GuardianOwner = 32,
    Demolisher = 64,
}
