using Tarvenor.Frame.Application;
using Tarvenor.Model.Chats;
using Tarvenor.Ui.Data.Cities;
using Tarvenor.Ui.Framework.Signals;

namespace Tarvenor.Ui.Framework.States;

/// <summary>State that several screens share during one task of the player. Most of it is reset when the last dialog closes.</summary>
public sealed class UiStateModel : IPostConstruct
{
    readonly HashSet<object> m_uiJobsRunning = [];
    /// <summary>Indexed by `UiResourceType`.</summary>
    readonly int[] m_requiredResources = new int[Enum.GetValues<UiResourceType>().Length];

    [Inject] public UiAllDialogsClosedSignal AllDialogsClosedSignal { get; set; }
    [Inject] public SwitchSceneSignal SwitchSceneSignal { get; set; }
    [Inject] public UiRequiredResourceChangedSignal RequiredResourceChangedSignal { get; set; }
    [Inject] public AllUiJobsFinishedSignal AllUiJobsFinishedSignal { get; set; }
    [Inject] public ICityResourcesDataProvider CityResources { get; set; }

    /// <summary>The purpose for which the inventory is open.</summary>
    public UiInventoryContext InventoryContext { get; set; } = UiInventoryContext.Invalid;
    public Dictionary<UiResourceType, int> InventoryRequiredResources { get; set; } = [];
    public UiBoostCategory InventoryTimeBoostsContext { get; set; }
    public bool DeselectEntityOnInventoryClose { get; set; }

    public UiUseItemContext UseItemContext { get; set; }
    public bool MailReplyToAll { get; set; }
    public ChatChannelType ActiveChatChannelType { get; set; }
    public UiBookmarkContext BookmarkContext { get; set; }
    /// <summary>True once the player has confirmed that his action ends his shield.</summary>
    public bool ShieldLossConfirmed { get; set; }
    public bool PreferPremiumQueueForNextBuildAction { get; set; }
    /// <summary>The server time of the last request. A negative value blocks further requests.</summary>
    public long LastVipLoginStreakRequestTime { get; set; }

    public void PostConstruct()
    {
        AllDialogsClosedSignal.AddListener(Reset);
        SwitchSceneSignal.AddListener(_ => Reset());
    }

    /// <summary>Sets how much of a resource the open screens need. A view that shows a price sets this, and resets it to 0 when it closes.</summary>
    public void SetRequiredResource(UiResourceType type, int amount)
    {
        if (type == UiResourceType.Invalid || GetRequiredResource(type) == amount) return;
        m_requiredResources[(int)type] = amount;
        RequiredResourceChangedSignal.Dispatch(type, amount);
    }

    public int GetRequiredResource(UiResourceType type) => m_requiredResources[(int)type];
    public bool IsAffordable(UiResourceType type) => CityResources.GetValue(type) >= GetRequiredResource(type);

    /// <summary>The number of resource types that are missing, without the premium currency, which the inventory cannot provide.</summary>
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

    /// <summary>Stores the whole required amounts, not only the missing part.</summary>
    public void SetInventoryResourcesFromRequiredResources()
    {
        InventoryRequiredResources.Clear();
        for (int i = 0; i < m_requiredResources.Length; i++)
            if (IsMissing((UiResourceType)i)) InventoryRequiredResources[(UiResourceType)i] = m_requiredResources[i];
    }

    /// <summary>While a job runs, no dialog opens automatically.</summary>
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
