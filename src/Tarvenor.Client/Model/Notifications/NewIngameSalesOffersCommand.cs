namespace Tarvenor.Model.Notifications;

/// The bazaar has other offers now.
public sealed class NewIngameSalesOffersCommand : NotificationCommand
{
    public override void Execute() => AddNotification(NotificationModel.UiNotificationType.NewIngameSalesOffers);
}
