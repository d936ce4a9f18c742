using Tarvenor.Ui.Data.Affairs;

namespace Tarvenor.Ui.Hud.Affairs;

/// <summary>The data of a task list entry: work in the city, a march, a rally, or a queue that can be bought.</summary>
public struct TaskRootInformationStruct
{
    public TaskType m_taskType;
    /// <summary>The type of a queue that can be bought; otherwise `Invalid`.</summary>
    public UiTaskQueueType m_queueType;
    /// <summary>True for entries of a temporary queue.</summary>
    public bool m_isPremium;
    public long m_queueId;
    public PremiumQueueState m_premiumState;
    public CityTaskInformationStruct m_cityTaskData;
    public Resp.ExtendedMarch? m_marchData;
    public Resp.RallyInfo? m_rallyData;

    /// <summary>Returns -1 for entries without a queue.</summary>
    public readonly long GetQueueId() => m_queueId != 0 ? m_queueId : m_taskType == TaskType.CityTask ? m_cityTaskData.m_queueId : -1;
    public readonly bool IsClaimable() =>
        m_taskType == TaskType.CityTask && m_cityTaskData.m_actionType is CityTaskActionType.Finish or CityTaskActionType.Claim;
    public readonly bool IsHelpRequestable() => m_taskType == TaskType.CityTask && m_cityTaskData.m_actionType == CityTaskActionType.RequestHelp;
}
