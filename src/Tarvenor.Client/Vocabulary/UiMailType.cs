/*
 * Invalid takes 0, so an unset field reads as no mail at all, while letters and reports share one
 * run of numbers from 1 to 21 without gaps.
 */
namespace Tarvenor.Vocabulary;

/// <summary>Kinds of mails and reports.</summary>
public enum UiMailType
{
    Invalid = 0,
    Mail = 1,
    SystemMail = 2,
    FarmingReport = 3,
    BattleReport = 4,
    EndOfMarchReport = 5,
    MonsterReport = 6,
    TombReport = 7,
    SpyReport = 8,
    GuardiansEscapedReport = 9,
    GuardiansRescuedReport = 10,
    GuardiansReleasedReport = 11,
    DetectedSpyReport = 12,
    ContinuousEventReport = 13,
    MonsterFirstKillReport = 14,
    RallyCancelReport = 15,
    TradeReport = 16,
    GuardiansSacrificedReport = 17,
    GuardiansCapturedReport = 18,
    RewardReport = 19,
    ScheduledEventReport = 20,
    AllianceBuildingReport = 21,
}
