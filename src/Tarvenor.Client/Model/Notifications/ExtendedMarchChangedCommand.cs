/*
 * Compares the old and the new type of a march to tell what the troops have just done. Execute
 * drops marches of other players, then adds up to two pieces of news, each with the payload from
 * ExtendedMarchCommand.
 */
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
        var oldType = (Shr.MarchType)OldType;
        // The old type decides where the new one says too little. PLUNDER to RETURNING_ARMY is a
        // finished attack, but OCCUPIER to RETURNING_ARMY is only the way home and gives Invalid.
        var done = NewType switch
        {
            MarchType_RETURNING_ESPIONAGE => UiNotificationType.MarchEspionageFinished,
            MarchType_RETURNING_MONSTERATTACK => UiNotificationType.MarchAttackedMonster,
            MarchType_RETURNING_RALLY => UiNotificationType.RallyTargetReached,
            MarchType_OCCUPIER when oldType == MarchType_PLUNDER => UiNotificationType.MarchAttackedEnemy,
            MarchType_RETURNING_ARMY when oldType != MarchType_OCCUPIER => UiNotificationType.MarchAttackedEnemy,
            _ => UiNotificationType.Invalid,
        };
        // Troops that turn back before they reach their target have done nothing there, so they
        // are not reported.
        if (done != UiNotificationType.Invalid && March.march!.reachedDestination) AddNotification(done);
        // Loot is news of its own: a monster attack that brings some gives MarchAttackedMonster
        // and then LootFound.
        if (NewType is MarchType_RETURNING_MONSTERATTACK or MarchType_RETURNING_RALLY && March.loot.Count > 0) AddNotification(UiNotificationType.LootFound);
        if (NewType == MarchType_OCCUPIER && oldType == MarchType_FARM && !ConcernsSomebodyElse)
            AddNotification(UiNotificationType.MarchReachedFarmingGround);
    }
}
