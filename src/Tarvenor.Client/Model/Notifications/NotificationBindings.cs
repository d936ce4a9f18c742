namespace Tarvenor.Model.Notifications;

/// What the game tells the player, inside and outside the game.
public sealed class NotificationBindings : IComponentMapping
{
    public void MapModels(Binder binder) => binder.Single<NotificationsManager>();
}
