using static Tarvenor.Model.Notifications.NotificationModel;
using static Tarvenor.Proto.Shared.MarchType;

namespace Tarvenor.Model.Notifications;

/// <summary>Announces what troops have done at their target, as soon as they turn back or begin to gather.</summary>
public sealed class ExtendedMarchChangedCommand : ExtendedMarchCommand
{
    [Inject] public Shr.MarchType NewType { get; set; }
    /// <summary>The number of the old type.</summary>
    [Inject] public int OldType { get; set; }

    public override void Execute()
    {
        if (!IsOwn) return;
        var done = NewType switch
        {
            MarchType_RETURNING_ESPIONAGE => UiNotificationType.MarchEspionageFinished,
            MarchType_RETURNING_MONSTERATTACK => UiNotificationType.MarchAttackedMonster,
            MarchType_RETURNING_RALLY => UiNotificationType.RallyTargetReached,
            MarchType_RETURNING_ARMY => UiNotificationType.MarchAttackedEnemy,
            _ => UiNotificationType.Invalid,
        };
        if (done != UiNotificationType.Invalid && March.march!.reachedDestination) AddNotification(done);
        if (NewType is MarchType_RETURNING_MONSTERATTACK or MarchType_RETURNING_RALLY && March.loot.Count > 0) AddNotification(UiNotificationType.LootFound);
        if (NewType == MarchType_OCCUPIER && (Shr.MarchType)OldType == MarchType_FARM && !ConcernsSomebodyElse)
            AddNotification(UiNotificationType.MarchReachedFarmingGround);
    }
}
