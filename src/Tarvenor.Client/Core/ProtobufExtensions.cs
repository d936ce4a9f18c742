/*
 * Reads nested parts of messages through chains that end in null at the first missing link, so a
 * null report may be asked too. Battle questions pass through `GetBattleReport`, guardian ones
 * through `GetGuardianReport`.
 */
namespace Tarvenor.Core;

/// <summary>Short questions to messages. A report answers with none where it lacks the part that is asked for.</summary>
public static class ProtobufExtensions
{
    /// <summary>
    /// Missing metadata fails the pattern and gives false; the item itself must not be null.
    /// </summary>
    public static bool IsBoostItem(this Resp.ItemData item) => item.modifierMetadata is { boostCategory: not Shr.BoostCategory.BoostCategory_INVALID };

    public static Shr.BattleReport? GetBattleReport(this Resp.Report? report) => report?.report?.battleReport;
    public static List<Shr.PlayerInfo>? GetTroopOwners(this Resp.Report? report) => report.GetBattleReport()?.troopOwners;
    public static Shr.BattleValues? GetAttackers(this Resp.Report? report) => report.GetBattleReport()?.attacker;
    public static List<Shr.BattleStatistics>? GetBattleStatistics(this Resp.Report? report) => report.GetAttackers()?.statistics;
    /// <summary>
    /// Read from the battle part, unlike `GetGuardians`, so one can be null while the other is not.
    /// </summary>
    public static List<Shr.GuardianValues>? GetAttackingGuardians(this Resp.Report? report) => report.GetAttackers()?.guardians;

    public static Shr.GuardianReport? GetGuardianReport(this Resp.Report? report) => report?.report?.guardianReport;
    public static List<Resp.Guardian>? GetGuardians(this Resp.Report? report) => report.GetGuardianReport()?.guardian;
    public static List<int>? GetXpChange(this Resp.Report? report) => report.GetGuardianReport()?.experienceChange;
}
