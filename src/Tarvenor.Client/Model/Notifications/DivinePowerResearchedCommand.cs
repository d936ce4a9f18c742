/*
 * Announces a researched power by way of its temple. The power's id gives its group, the group
 * gives the building type, and that type decides both whether the news are left out and which
 * building the payload points to.
 */
using Tarvenor.Ui.Data.Buildings;
using Tarvenor.Ui.Data.Powers;
using Tarvenor.Vocabulary.Converters;
using static Tarvenor.Model.Notifications.NotificationModel;

namespace Tarvenor.Model.Notifications;

/// <summary>Announces finished research, unless the player is in its temple.</summary>
public sealed class DivinePowerResearchedCommand : NotificationCommand
{
    [Inject] public string DivinePowerId { get; set; }
    [Inject] public IDivinePowersDataProvider DivinePowers { get; set; }
    [Inject] public IBuildingDataProvider Buildings { get; set; }

    /// <summary>`Invalid` for the powers of the alliance.</summary>
    UiBuildingType Temple => UiEnumHelper.GetBuildingTypeForDivinePowerGroup(DivinePowers.GetGroup(DivinePowerId));

    public override void Execute()
    {
        if (!IsBuildingDialogOpenFor(Temple)) AddNotification(UiNotificationType.DivinePowerResearched);
    }

    /// <summary>
    /// Temple is a lookup, not a stored value, so it is worked out twice more here after the check
    /// in Execute.
    /// </summary>
    protected override Shr.NotificationPayload CreatePayload() =>
        new() { divinePowerId = DivinePowerId, buildingType = UiEnumHelper.Convert(Temple), buildingSlotId = Buildings.GetSlotId(Temple) };
}
