using System.Globalization;
using Tarvenor.Ui.Data.Items;
using Tarvenor.Ui.Data.Queues;
using Tarvenor.Ui.Data.Times;
using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Ui.Hud.Unlocks;

/// What it takes to get a second builder, or to keep him long enough.
public sealed class PremiumBuildingQueueUnlockViewModel
{
    UiPremiumUnlockContext m_context = new();
    string m_itemId = "";
    long m_endTime, m_queueId;

    [Inject] public IItemsDataProvider Items { get; set; }
    [Inject] public ITasksDataProvider Tasks { get; set; }
    [Inject] public IServerTimeDataProvider ServerTime { get; set; }

    /// He is there already.
    public bool IsExtending => m_queueId > 0;
    /// He would leave before the work is done.
    public bool HighlightTime => IsExtending && GetMissingAmount(m_itemId) > 0;

    public void Initialize(UiPremiumUnlockContext context)
    {
        m_context = context;
        Tasks.GetActiveQueue(UiTaskQueueType.Building, out m_endTime, out m_queueId);
        m_itemId = context.ItemId ?? GetCheapestItem();
    }

    public string GetItemName() => m_itemId;
    public int GetItemsOwned() => Items.GetAvailableAmount(m_itemId);
    /// How many of the item the work needs, one at least.
    public int GetNeededAmount() => Math.Max(1, GetMissingAmount(m_itemId));
    /// In ankhs, for what the player does not own.
    public int GetPrice(int amount) => GetPrice(m_itemId, amount);
    public long GetRemainingSeconds() => Math.Max(0, m_endTime - ServerTime.CurrentTime);
    public long GetGainedSeconds(int amount) => (long)(amount * Items.GetEffectValue(m_itemId));
    public string GetItemTargetId() => m_queueId.ToString(CultureInfo.InvariantCulture);

    public string GetHeadlineText() => UiTextTools.Localize(IsExtending ? "base.buildings.secondbuilder_extend_headline" : "base.buildings.secondbuilder_headline");
    public string GetActionText() => UiTextTools.Localize(IsExtending ? "base.ui.extend_second_builder" : "base.ui.extra_construction_time");

    /// Of equal ones the first, which is the smallest.
    string GetCheapestItem() => Items.GetAllItems(UiItemCategory.Special).Select(item => item.itemId)
        .Where(id => Items.IsOfEffect(id, UiItemEffectType.AddBuildingQueue)).MinBy(id => GetPrice(id, Math.Max(1, GetMissingAmount(id)))) ?? "";

    int GetPrice(string itemId, int amount) => Items.GetCost(itemId, UiResourceType.Ankh, UiItemStoreType.Default) * Math.Max(0, amount - Items.GetAvailableAmount(itemId));

    int GetMissingAmount(string itemId) => Tasks.CalculateMissingItemAmount(m_context.TaskDuration, itemId, m_queueId);
}
