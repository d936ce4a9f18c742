/*
 * Derives the last news of a march from the type it had when it was removed. Marches of other
 * players are passed over, and at most one notification is added.
 */
using Tarvenor.Vocabulary.Converters;
using static Tarvenor.Model.Notifications.NotificationModel;

namespace Tarvenor.Model.Notifications;

/// <summary>Announces troops that are home again, and armies of which nobody came back.</summary>
public sealed class ExtendedMarchRemovedCommand : ExtendedMarchCommand
{
    public override void Execute()
    {
        if (!IsOwn) return;
        switch (UiEnumHelper.Convert(March.march!.marchType))
        {
            // A march that still has its outward type has not turned back, so
            // ExtendedMarchChangedCommand has not reported this attack on a return.
            case UiMarchType.Plundering:
                AddNotification(UiNotificationType.MarchAttackedEnemy);
                break;
            case UiMarchType.MonsterAttack:
                AddNotification(UiNotificationType.MarchAttackedMonster);
                break;
            case UiMarchType.ReturningEspionage:
                AddNotification(UiNotificationType.MarchEspionageReturned);
                break;
            // If the guard fails, no other case matches and the return passes without news.
            case UiMarchType.Returning when !ConcernsSomebodyElse && !IsMarchSetupOpen:
                AddNotification(UiNotificationType.MarchReturned);
                break;
        }
    }
}
