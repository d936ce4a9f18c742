using Tarvenor.Core;
using Tarvenor.Model.Rallies;

namespace Tarvenor.Ui.Data.Rallies;

/// <summary>What is known of a rally's target once its details are loaded.</summary>
public interface IRallyDetailDataProvider
{
    void GetRallyIds(List<long> rallyIds);
    /// <summary>-1 before the details are there.</summary>
    int GetStaminaCost(long rallyId);
    IntVector2 GetLocation(long rallyId);
    IReadOnlyList<AllianceWarInfo> GetRallyWarInfos();
    bool TryGetRallyWarInfo(long targetId, out AllianceWarInfo? allianceWarInfo);
}
