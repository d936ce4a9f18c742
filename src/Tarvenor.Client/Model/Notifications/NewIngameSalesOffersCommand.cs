namespace Tarvenor.Model.Notifications;

/// <summary>The bazaar has other offers now.</summary>
public sealed class NewIngameSalesOffersCommand : NotificationCommand
{
    public override void Execute() => AddNotification(NotificationModel.UiNotificationType.NewIngameSalesOffers);
}
