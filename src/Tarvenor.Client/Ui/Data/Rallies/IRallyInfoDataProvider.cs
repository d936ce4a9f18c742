using Tarvenor.Core;
using Tarvenor.Model.Rallies;
using Tarvenor.Ui.Data.Marches;

namespace Tarvenor.Ui.Data.Rallies;

/// The rallies of the player's alliance: one member calls, others join him, and they march together. An unknown rally answers 0, false or nothing.
public partial interface IRallyInfoDataProvider
{
    int GetRallyCount();
    int GetUnseenRallyCount();
    bool ExistsRally(long rallyId);
    /// <param name="targetChildId">Below 1 for any.</param>
    bool ExistsRally(long targetId, long targetChildId);
    Resp.RallyInfo? GetRallyInfoByAttachedMarchId(long marchId);
    /// -1 if it belongs to none.
    long GetRallyThatContainsMarchId(long marchId);
    long GetRallyMarchId(long rallyId);

    UiRallyState GetRallyState(long rallyId);
    /// In seconds, until it sets out.
    long GetRemainingExpiryDuration(long rallyId);
    /// 0..1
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
