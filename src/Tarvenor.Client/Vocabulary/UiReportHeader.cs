/*
 * None is 0, so an unset header claims no outcome; battles, monster fights and spying have
 * separate values for success and failure, while farming, trade and reward have one each.
 */
namespace Tarvenor.Vocabulary;

/// <summary>What the wide picture on top of a report tells.</summary>
public enum UiReportHeader
{
    None = 0,
    BattleWonField = 1,
    BattleWonSiege = 2,
    BattleLost = 3,
    MonsterAttackerWon = 4,
    MonsterAttackerLost = 5,
    SpySuccess = 6,
    SpyFailed = 7,
    SpyDetected = 8,
    RallyCancelled = 9,
    Farming = 10,
    Trade = 11,
    Reward = 12,
    GuardianEscaped = 13,
    GuardianCaptured = 14,
    GuardianRescued = 15,
    GuardianSacrificed = 16,
    GuardianReleased = 17,
    AllianceBuildingDemolished = 18,
    AllianceBuildingDestroyed = 19,
    AllianceBuildingConstructed = 20,
}
