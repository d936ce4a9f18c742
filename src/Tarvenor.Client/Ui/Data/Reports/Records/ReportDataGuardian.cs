/*
 * Answers questions about a guardian's fate, where the report type in the header says what
 * happened. Owner, captor and rescuer are worked out first, with the first guardian of the list
 * filling gaps for owner and captor. Leaders, map positions and roles all build on these three.
 * Guardians are handed out when the asked type matches the header, joined with the experience and
 * gear that the report keeps in separate lists.
 */
using Tarvenor.Ui.Data.Players;
using static Tarvenor.Proto.Shared.ReportType;

namespace Tarvenor.Ui.Data.Reports.Records;

/// <summary>A guardian has escaped, or was captured, rescued, released or sacrificed.</summary>
public sealed class ReportDataGuardian : ReportDataT<Shr.GuardianReport>
{
    Resp.Guardian? First => Data.guardian.Count > 0 ? Data.guardian[0] : null;
    Shr.PlayerInfo? Owner => Data.owner ?? First?.owner;
    Shr.PlayerInfo? Captor => Data.captor ?? First?.capturedBy;
    /// <summary>An owner who rescues his own guardian is not named again.</summary>
    Shr.PlayerInfo? Rescuer => Data.rescuer ?? (Header.reportType == ReportType_GUARDIAN_RESCUED_REPORT ? Owner : null);

    public override UiPlayerInfo GetRescuer() => Rescuer is { } rescuer ? new(rescuer) : UiPlayerInfo.m_null;

    public override bool HasGuardians(ReportGuardianType type, long playerId) => GuardianTypeToReportType(type) == Header.reportType && Data.guardian.Count > 0;

    /// <summary>
    /// Index() has to come before the filter, because experienceChange is matched by place in the
    /// full list: if the first of two guardians is filtered out, the second still gets entry 1. A
    /// missing entry gives 0. A negative playerId takes all guardians, and one without an owner
    /// passes for any player.
    /// </summary>
    public override List<ReportGuardian>? GetGuardians(ReportGuardianType type, long playerId) => GuardianTypeToReportType(type) != Header.reportType ? null
        : [.. Data.guardian.Index().Where(guardian => playerId < 0 || guardian.Item.owner == null || guardian.Item.owner.id == playerId)
            .Select(guardian => Convert(guardian.Item, Data.experienceChange.ElementAtOrDefault(guardian.Index)))];

    /// <summary>The reader stands on the defending side, unless he has nothing to do with it.</summary>
    public override Shr.PlayerInfo? GetLeaderInternal(bool attacker)
    {
        // With a rescuer the two sides are rescuer and captor, otherwise captor and owner.
        var (self, other) = Rescuer is { } rescuer ? (rescuer, Captor) : (Captor, Owner);
        // Without the null check, a missing person and a missing reader would compare equal, as
        // both ids are null.
        bool isReader = self?.id == PlayerModel.PlayerInfo?.id && self != null;
        // If the captor is reading, attacker = true gives the owner and false the captor. For
        // another reader it is the other way round.
        return attacker == isReader ? other : self;
    }

    public override bool GetParticipantMapPosition(bool attacker, ref int x, ref int y)
    {
        (x, y) = (-1, -1);
        // Without a leader the position stays at (-1, -1).
        if (GetLeaderInternal(attacker) is not { } leader) return false;
        foreach (var (player, place) in new[] { (Data.captor, Data.captorCoordinates), (Data.owner, Data.ownerCoordinates),
            (Data.rescuer, Data.rescuerCoordinates) })
            if (player?.id == leader.id && GetCoordinates(place, ref x, ref y)) return true;
        // The reader's own city can stand in for a missing place; for anybody else there is
        // nothing to fall back on.
        if (leader.id != PlayerModel.PlayerInfo?.id) return false;
        (x, y) = (CityDataProvider.PlayerCityPosition.x, CityDataProvider.PlayerCityPosition.y);
        return true;
    }

    public override ReportParticipantRole GetPlayerRole(long playerId)
    {
        var role = base.GetPlayerRole(playerId);
        // Roles are flags and add up: an owner who freed his own guardian is both GuardianOwner
        // and GuardianRescuer.
        if (Owner?.id == playerId || Data.guardian.Exists(guardian => guardian.owner?.id == playerId)) role |= ReportParticipantRole.GuardianOwner;
        if (Data.captor?.id == playerId || Data.guardian.Exists(guardian => guardian.capturedBy?.id == playerId)) role |= ReportParticipantRole.GuardianCaptor;
        if (Rescuer?.id == playerId) role |= ReportParticipantRole.GuardianRescuer;
        return role;
    }

    static Shr.ReportType GuardianTypeToReportType(ReportGuardianType type) => type switch
    {
        ReportGuardianType.Escaped => ReportType_GUARDIAN_ESCAPED_REPORT,
        ReportGuardianType.Captured => ReportType_GUARDIAN_CAPTURED_REPORT,
        ReportGuardianType.Rescued => ReportType_GUARDIAN_RESCUED_REPORT,
        ReportGuardianType.Released => ReportType_GUARDIAN_RELEASED_REPORT,
        ReportGuardianType.Sacrificed => ReportType_GUARDIAN_SACRIFICED_REPORT,
        _ => ReportType_INVALID,
    };

    ReportGuardian Convert(Resp.Guardian guardian, int xpChange)
    {
        var converted = ReportDataConverters.ConvertGuardian(guardian) with
        {
            xpChange = xpChange,
            gear = ReportDataConverters.ConvertGear([.. Data.equippedGear.Where(piece => piece.guardianId == guardian.id)]),
        };
        // An id below 1 means that the guardian itself names no captor, so the report's captor is
        // put in if he has a valid id.
        return converted.capturedBy.id < 1 && Data.captor is { id: > 0 } captor ? converted with { capturedBy = new(captor) } : converted;
    }
}
