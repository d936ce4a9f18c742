using Tarvenor.Core;
using Tarvenor.Frame;
using Tarvenor.Vocabulary.Converters;

namespace Tarvenor.Model.DailyRewards;

// STAND-IN(events): the model is filled at the login only; answers and pushes do not update it.
/// How far the player is with today's tasks.
public sealed class DailyRewardsModel : TvModel
{
    readonly ProtobufDictionary<DailyRewardsTaskType, Resp.DailyPlayerActivity> m_taskStates;

    public DailyRewardsModel() => m_taskStates = new(this, 4);

    [Inject] public DailyRewardsModelChangedSignal ChangedSignal { get; set; }

    /// The server's second at which the day begins anew.
    public long ResetTime { get; private set; }

    public void Initialize(Resp.DailyPlayerActivityDynamicData? data)
    {
        m_taskStates.Clear();
        if (data == null) return;
        Records.Apply(this, data.dailyPlayerActivities, activity => m_taskStates[UiEnumHelper.Convert(activity.activityType)] = activity);
        ResetTime = data.nextDailyActivityResetAt;
        ChangedSignal.Dispatch();
    }

    public long GetReachedActions(DailyRewardsTaskType type) => m_taskStates.GetValueOrNull(type)?.value ?? 0;
}
