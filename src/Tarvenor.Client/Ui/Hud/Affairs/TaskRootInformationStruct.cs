using Tarvenor.Ui.Data.Affairs;

namespace Tarvenor.Ui.Hud.Affairs;

/// An entry of the list beside the city: a work, a march, a rally, or a queue that the player could still get.
public struct TaskRootInformationStruct
{
    public TaskType m_taskType;
    /// Of a queue that can be had.
    public UiTaskQueueType m_queueType;
    /// Stands in a queue that ends some day.
    public bool m_isPremium;
    public long m_queueId;
    public PremiumQueueState m_premiumState;
    public CityTaskInformationStruct m_cityTaskData;
    public Resp.ExtendedMarch? m_marchData;
    public Resp.RallyInfo? m_rallyData;

    /// -1 without a queue.
    public readonly long GetQueueId() => m_queueId != 0 ? m_queueId : m_taskType == TaskType.CityTask ? m_cityTaskData.m_queueId : -1;
    public readonly bool IsClaimable() =>
        m_taskType == TaskType.CityTask && m_cityTaskData.m_actionType is CityTaskActionType.Finish or CityTaskActionType.Claim;
    public readonly bool IsHelpRequestable() => m_taskType == TaskType.CityTask && m_cityTaskData.m_actionType == CityTaskActionType.RequestHelp;
}
