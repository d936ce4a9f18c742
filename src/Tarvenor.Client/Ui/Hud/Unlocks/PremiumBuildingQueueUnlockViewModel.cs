/*
 * Supplies the unlock overlay with the state and texts for the additional building queue.
 * Initialize stores the duration of the waiting work and the end time and id of the active queue,
 * and the other members derive from these. A queue id above 0 means that the queue is running and
 * is to be extended.
 */
using System.Globalization;
using static Tarvenor.Ui.Framework.Wording.UiTextTools;

namespace Tarvenor.Ui.Hud.Unlocks;

/// <summary>The offer of a second builder, or of more time for him.</summary>
public sealed class PremiumBuildingQueueUnlockViewModel : PremiumUnlockViewModel, IPremiumUnlockViewModel
{
    long m_taskDuration, m_endTime, m_queueId;

    public bool IsExtending => m_queueId > 0;
    /// <summary>
    /// True only for a running queue whose remaining time does not cover the work;
    /// GetDescriptionText then explains the shortage.
    /// </summary>
    public bool HighlightTime => IsExtending && GetMissingAmount() > 0;
    public bool ShowLimitOverdrawnWarning => false;

    public void Initialize(UiPremiumUnlockContext context)
    {
        m_taskDuration = context.m_taskDuration;
        // Both this and the task duration must be set before ChooseItem, which may compare prices
        // through GetMissingAmount and so needs the duration and the queue id.
        Data.TasksDataProvider.GetActiveQueue(UiTaskQueueType.Building, out m_endTime, out m_queueId);
        ChooseItem(context);
    }

    public override UiItemEffectType GetItemEffectType() => Data.TasksDataProvider.GetItemEffectTypeByQueueType(UiTaskQueueType.Building);
    public long GetEndTime() => m_endTime;
    public string GetItemTargetId() => m_queueId.ToString(CultureInfo.InvariantCulture);
    public Req.ItemTargetType GetItemTargetType() => Req.ItemTargetType.ItemTargetType_TASK_QUEUE;

    public string GetHeadlineText() => Localize(IsExtending ? "base.buildings.secondbuilder_extend_headline" : "base.buildings.secondbuilder_headline");
    public string GetDescriptionText() => Localize(HighlightTime ? "base.ui.not_enough_time_left" : "base.ui.building_queue_descr");
    public string GetActionText() => Localize(IsExtending ? "base.ui.extend_second_builder" : "base.ui.extra_construction_time");

    protected override int GetMissingAmount(string itemId) => Data.TasksDataProvider.CalculateMissingItemAmount(m_taskDuration, itemId, m_queueId);
}
