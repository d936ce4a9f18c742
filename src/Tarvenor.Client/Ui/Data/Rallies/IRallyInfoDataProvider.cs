using Tarvenor.Core;
using Tarvenor.Model.Rallies;
using Tarvenor.Ui.Data.Marches;

namespace Tarvenor.Ui.Data.Rallies;

/// <summary>The rallies of the player's alliance: one member calls, others join him, and they march together.
/// An unknown rally answers 0, false or nothing.</summary>
public partial interface IRallyInfoDataProvider
{
    int GetRallyCount();
    int GetUnseenRallyCount();
    bool ExistsRally(long rallyId);
    /// <param name="targetChildId">Below 1 for any.</param>
    bool ExistsRally(long targetId, long targetChildId);
    Resp.RallyInfo? GetRallyInfoByAttachedMarchId(long marchId);
    /// <summary>-1 if it belongs to none.</summary>
    long GetRallyThatContainsMarchId(long marchId);
    long GetRallyMarchId(long rallyId);

    UiRallyState GetRallyState(long rallyId);
    /// <summary>In seconds, until it sets out.</summary>
    long GetRemainingExpiryDuration(long rallyId);
    /// <summary>0..1</summary>
    float GetExpiryDurationProgress(long rallyId);
    long GetRemainingMarchDuration(long rallyId);
    float GetMarchDurationProgress(long rallyId);

    MarchTarget GetTarget(long rallyId);
    WmEntityType GetRallyTargetType(long rallyId);
    long GetRallyTargetId(long rallyId);
    long GetRallyTargetChildId(long rallyId);
    IntVector2 GetTargetCoordinates(long rallyId);
    bool TryGetWarInfoByTarget(long targetId, out AllianceWarInfo? warInfo);
    List<long> GetFriendlyRalliesByTarget(long targetId);
    List<long> GetEnemyRalliesByTarget(long targetId);
}
