using Tarvenor.WorldMap.Data;

namespace Tarvenor.Ui.Data.Marches;

/// <summary>Marches of others that head for the player: attacks and spies, reinforcements and trades. A report has the id of its march.</summary>
public interface IIncomingReportsDataProvider
{
    /// <summary>Only what is aimed at the player himself counts.</summary>
    int GetAmountOfIncomingReports();
    /// <summary>Friends come first.</summary>
    void GetAllIncomingReportIds(ref List<long> outlist);
    bool HasCurrentId(long marchId);
    UiMarchType GetMarchType(long incomingReportId);
    WmMarchType GetWmMarchType(long incomingReportId);
    Shr.Coordinates? GetCoordinates(long incomingReportId);
    Shr.TargetType GetTargetType(long incomingReportId);
    string GetOriginName(long incomingReportId);
    Shr.AllianceInfo? GetOriginAlliance(long incomingReportId);
    int GetTroopAmount(long incomingReportId);
    List<Shr.TroopInfo> GetTroops(long marchId);
    List<Shr.GuardianInfo> GetGuardians(long marchId);
    List<Resp.Reward>? GetDetailedLoot(long marchId);
    /// <summary>Seconds.</summary>
    long GetRemainingDuration(long incomingReportId);
    /// <summary>0..1</summary>
    float GetRemainingDurationProgress(long incomingReportId);

    /// <summary>What the player's watch can make out. Of a march that is gone, everything.</summary>
    bool IsTimeVisible(long incomingReportId);
    bool IsGuardiansVisible(long incomingReportId);
    bool IsOriginAllianceVisible(long incomingReportId);
    bool IsOriginPlayerVisible(long incomingReportId);
    bool IsPurposeVisible(long incomingReportId);
    bool IsTroopsVisible(long incomingReportId);

    bool IsIncomingAttack(long marchId);
    /// <param name="isTargeted">At the player himself, else at something that he helps to hold.</param>
    bool IsAttackIncoming(bool isTargeted);
    bool IsAttackIncoming(Shr.TargetType targetType, bool isTargeted);
    bool IsFriendlyMarchIncoming();
    bool IsBeingReinforced();
    bool IsReinforcingMarch(long marchId);
    bool TargetsPlayerCity(long marchId);
    /// <summary>0 for none. Attacks that the player ignores do not count.</summary>
    long GetEarliestIncomingAttackTime();
}
