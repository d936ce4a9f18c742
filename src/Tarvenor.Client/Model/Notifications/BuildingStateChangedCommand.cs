/*
 * Picks the news from the state that the building has left, not from the one it has entered.
 * Execute filters first; AddNotification then calls CreatePayload, which reads the level from the
 * building data at that moment.
 */
using Tarvenor.Model.Buildings;
using Tarvenor.Ui.Data.Buildings;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Vocabulary.Converters;
using static Tarvenor.Model.Notifications.NotificationModel;

namespace Tarvenor.Model.Notifications;

/// <summary>Announces finished work on a building, unless the player is looking at the building.</summary>
public sealed class BuildingStateChangedCommand : NotificationCommand
{
    [Inject] public int SlotId { get; set; }
    [Inject] public UiBuildingType Type { get; set; }
    [Inject] public CityStateChange StateChange { get; set; }
    [Inject] public bool HasOtherLevel { get; set; }
    [Inject] public IBuildingDataProvider Buildings { get; set; }

    public override void Execute()
    {
        // An invalid slot does not count as seen. Otherwise it would match a selection that holds
        // the same invalid number and suppress the news.
        bool isSeen = SlotId != UiSelectionModel.INVALID_SLOT_ID && SlotId == SelectionModel.BuildingSlotId;
        if (isSeen || !HasOtherLevel) return;
        var news = StateChange.m_old switch
        {
            Shr.CityBuildingState.CityBuildingState_CONSTRUCTING => UiNotificationType.BuildingCreationFinished,
            Shr.CityBuildingState.CityBuildingState_UPGRADING => UiNotificationType.BuildingUpgradeFinished,
            Shr.CityBuildingState.CityBuildingState_DESTRUCTING => UiNotificationType.BuildingDestructionFinished,
            _ => UiNotificationType.Invalid,
        };
        // Leaving CityBuildingState_UPGRADING gives BuildingUpgradeFinished, while an old state
        // outside the three cases gives Invalid and stays silent.
        if (news != UiNotificationType.Invalid) AddNotification(news);
    }

    protected override Shr.NotificationPayload CreatePayload() =>
        new() { buildingType = UiEnumHelper.Convert(Type), buildingSlotId = SlotId, buildingLevel = Buildings.GetLevel(SlotId) };
}
