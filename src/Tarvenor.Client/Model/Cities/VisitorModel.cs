using Tarvenor.Frame;
using Tarvenor.Model.Notifications;

namespace Tarvenor.Model.Cities;

/// <summary>The visit that is under way, and what the last one brought.</summary>
public sealed class VisitorModel : TvModel
{
    string? m_lastChestType;

    [Inject] public VisitorModelChangedSignal ChangedSignal { get; set; }
    [Inject] public VisitorRewardReceivedSignal RewardReceivedSignal { get; set; }
    [Inject] public NotificationVisitorSignal NotificationVisitorSignal { get; set; }

    public Resp.Visitor? Visitor { get; private set; }
    public Resp.VisitorReward? LastGrantedReward { get; private set; }
    public string? NextChestType => Visitor?.chestType;
    /// <summary>From the chest that was opened last. Before the first one, from the next chest.</summary>
    public string? PreviousChestType => m_lastChestType ?? NextChestType;

    public void Initialize(Resp.Visitor? visitor)
    {
        Visitor = visitor;
        ChangedSignal.Dispatch();
        if (visitor != null) NotificationVisitorSignal.Dispatch(visitor);
    }

    public void Update(Resp.Visitor visitor)
    {
        m_lastChestType = Visitor?.chestType ?? m_lastChestType;
        Initialize(visitor);
    }

    public void Update(Resp.VisitorReward reward)
    {
        if (LastGrantedReward != null) RecycleResponseObject(LastGrantedReward);
        LastGrantedReward = reward;
        RewardReceivedSignal.Dispatch();
    }
}
