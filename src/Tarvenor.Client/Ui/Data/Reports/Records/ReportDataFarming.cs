/*
 * Answers from a gathering report which goods were gathered and which still lie there. Guardians
 * are given out for the Gathering type alone, filtered by player; another type gets null from the
 * list query and false from the check.
 */
namespace Tarvenor.Ui.Data.Reports.Records;

/// <summary>The end of a gathering.</summary>
public sealed class ReportDataFarming : ReportDataT<Shr.FarmingReport>
{
    public override IReadOnlyList<Shr.ResourceItem> GetResources() => Data.item;
    public override IReadOnlyList<Shr.ResourceItem> GetResourcesLeft() => Data.itemRemaining;

    public override List<ReportGuardian>? GetGuardians(ReportGuardianType type, long playerId) =>
        type == ReportGuardianType.Gathering ? FilterGuardiansByPlayer(playerId, Data.guardians) : null;

    public override bool HasGuardians(ReportGuardianType type, long playerId) =>
        type == ReportGuardianType.Gathering && ContainsGuardianForPlayer(Data.guardians, playerId);
}
