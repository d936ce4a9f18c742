using Tarvenor.Frame.Application;
using Tarvenor.Model.Chats;
using Tarvenor.Ui.Data.Cities;
using Tarvenor.Ui.Framework.Signals;

namespace Tarvenor.Ui.Framework.States;

/// What several screens share while the player does one thing. Most of it is forgotten when he has closed everything.
public sealed class UiStateModel : IPostConstruct
{
    readonly HashSet<object> m_uiJobsRunning = [];
    /// By the number of the resource.
    readonly int[] m_requiredResources = new int[Enum.GetValues<UiResourceType>().Length];

    [Inject] public UiAllDialogsClosedSignal AllDialogsClosedSignal { get; set; }
    [Inject] public SwitchSceneSignal SwitchSceneSignal { get; set; }
    [Inject] public UiRequiredResourceChangedSignal RequiredResourceChangedSignal { get; set; }
    [Inject] public AllUiJobsFinishedSignal AllUiJobsFinishedSignal { get; set; }
    [Inject] public ICityResourcesDataProvider CityResources { get; set; }

    /// For what the inventory is open, and what it shall help to get.
    public UiInventoryContext InventoryContext { get; set; } = UiInventoryContext.Invalid;
    public Dictionary<UiResourceType, int> InventoryRequiredResources { get; set; } = [];
    public UiBoostCategory InventoryTimeBoostsContext { get; set; }
    public bool DeselectEntityOnInventoryClose { get; set; }

    public UiUseItemContext UseItemContext { get; set; }
    public bool MailReplyToAll { get; set; }
    public ChatChannelType ActiveChatChannelType { get; set; }
    public UiBookmarkContext BookmarkContext { get; set; }
    /// The player knows that what he does ends the peace of his city.
    public bool ShieldLossConfirmed { get; set; }
    public bool PreferPremiumQueueForNextBuildAction { get; set; }
    /// On the server's clock. Negative: somebody else asks, so nobody else may.
    public long LastVipLoginStreakRequestTime { get; set; }

    public void PostConstruct()
    {
        AllDialogsClosedSignal.AddListener(Reset);
        SwitchSceneSignal.AddListener(_ => Reset());
    }

    /// What the screens on display need of a resource. Whoever shows a price sets it, and 0 when he goes.
    public void SetRequiredResource(UiResourceType type, int amount)
    {
        if (type == UiResourceType.Invalid || GetRequiredResource(type) == amount) return;
        m_requiredResources[(int)type] = amount;
        RequiredResourceChangedSignal.Dispatch(type, amount);
    }

    public int GetRequiredResource(UiResourceType type) => m_requiredResources[(int)type];
    public bool IsAffordable(UiResourceType type) => CityResources.GetValue(type) >= GetRequiredResource(type);

    /// How many resources are missing. The premium currency is none of the inventory's.
    public int GetRequiredResourceCount()
    {
        int count = 0;
        for (int i = 0; i < m_requiredResources.Length; i++)
            if (IsMissing((UiResourceType)i)) count++;
        return count;
    }

    public void AddInventoryResource(UiResourceType type, int amount)
    {
        if (amount < 1) InventoryRequiredResources.Remove(type);
        else InventoryRequiredResources[type] = amount;
    }

    /// Each with all that is needed, not only what is missing.
    public void SetInventoryResourcesFromRequiredResources()
    {
        InventoryRequiredResources.Clear();
        for (int i = 0; i < m_requiredResources.Length; i++)
            if (IsMissing((UiResourceType)i)) InventoryRequiredResources[(UiResourceType)i] = m_requiredResources[i];
    }

    /// Nothing opens by itself while one runs.
    public void AddUiJob(object job) => m_uiJobsRunning.Add(job);
    public bool HasUiJobsRunning() => m_uiJobsRunning.Count > 0;
    public void RemoveUiJob(object job)
    {
        m_uiJobsRunning.Remove(job);
        if (m_uiJobsRunning.Count == 0) AllUiJobsFinishedSignal.Dispatch();
    }

    public void ResetContext()
    {
        InventoryContext = UiInventoryContext.Invalid;
        InventoryRequiredResources.Clear();
        InventoryTimeBoostsContext = UiBoostCategory.INVALID;
        Array.Clear(m_requiredResources);
    }

    public void Reset()
    {
        ResetContext();
        ShieldLossConfirmed = PreferPremiumQueueForNextBuildAction = false;
    }

    bool IsMissing(UiResourceType type) => type != UiResourceType.Ankh && GetRequiredResource(type) > 0 && !IsAffordable(type);
}
