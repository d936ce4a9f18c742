/*
 * Derives both the building and the kind of news from the troop type: fortifications belong to the
 * stronghold, all else to the barracks. Nothing is announced while the dialog of that building is
 * open. The payload names the same building, with the type and the amount.
 */
using Tarvenor.Frame.StartupData;
using Tarvenor.Rules;
using Tarvenor.Vocabulary.Converters;
using static Tarvenor.Model.Notifications.NotificationModel;

namespace Tarvenor.Model.Notifications;

/// <summary>Announces finished troops or fortifications, unless the player is looking at the building that made them.</summary>
public sealed class TroopProductionFinishedCommand : NotificationCommand
{
    [Inject] public UiTroopId Type { get; set; }
    [Inject] public int Amount { get; set; }
    [Inject] public StartupDataModel StartupData { get; set; }

    /// <summary>
    /// A type without startup data counts as no fortification, so its news goes to the barracks.
    /// </summary>
    bool IsFortification => StartupData.GetTroopData(Type) is { } troop && TroopWork.IsFortification(troop);
    UiBuildingType BuildingType => IsFortification ? UiBuildingType.Stronghold : UiBuildingType.Barracks;

    public override void Execute()
    {
        if (IsBuildingDialogOpenFor(BuildingType)) return;
        AddNotification(IsFortification ? UiNotificationType.FortificationProductionFinished : UiNotificationType.TroopProductionFinished);
    }

    protected override Shr.NotificationPayload CreatePayload() =>
        new() { buildingType = UiEnumHelper.Convert(BuildingType), troopId = UiEnumHelper.Convert(Type), troopAmount = Amount };
}
