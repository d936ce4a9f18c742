/*
 * Sorts a gain by its resource type into one of four kinds of news, and adds it with type and
 * amount. A type that the switch does not list adds nothing.
 */
using Tarvenor.Vocabulary.Converters;
using static Tarvenor.Model.Notifications.NotificationModel;

namespace Tarvenor.Model.Notifications;

/// <summary>Reports a gain of one of the resources that the player spends.</summary>
public sealed class CityResourcesAddedCommand : NotificationCommand
{
    [Inject] public UiResourceType Type { get; set; }
    [Inject] public int Amount { get; set; }

    public override void Execute()
    {
        // Eight types share ResourcesAdded and differ only in the payload: 500 Food and 500 Gold
        // give the same kind of news with another resourceType.
        var news = Type switch
        {
            UiResourceType.Brick or UiResourceType.Food or UiResourceType.Gold or UiResourceType.Daggers or UiResourceType.Stamina
                or UiResourceType.WarScroll or UiResourceType.AllianceCoin or UiResourceType.CraftingTome => UiNotificationType.ResourcesAdded,
            UiResourceType.Ankh => UiNotificationType.AnkhsAdded,
            UiResourceType.Energy => UiNotificationType.EnergyAdded,
            UiResourceType.Worship => UiNotificationType.WorshipAdded,
            _ => UiNotificationType.Invalid,
        };
        if (news != UiNotificationType.Invalid) AddNotification(news);
    }

    /// <summary>
    /// The payload holds the type as text, so the converted value is written in its string form.
    /// </summary>
    protected override Shr.NotificationPayload CreatePayload() => new() { resourceType = $"{UiEnumHelper.Convert(Type)}", resourceAmount = Amount };
}
