using Tarvenor.Ui.Data.Buildings;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Vocabulary.Converters;
using Tarvenor.WorldMap.Data;
using static Tarvenor.Model.Notifications.NotificationModel;
using static Tarvenor.Vocabulary.UiBuildingType;

namespace Tarvenor.Ui.Hud.Banners;

/// Leads the player to where news come from.
public sealed class ExecuteNotificationCommand : Command
{
    /// Their own screen says more about them than the general one.
    static readonly HashSet<UiBuildingType> s_visited =
        [Palace, TempleOfWar, TempleOfProtection, TempleOfWealth, Sanctuary, Stronghold, Pit, Barracks, Hospital, Cage];

    [Inject] public Shr.NotificationPayload Payload { get; set; }
    [Inject] public IBuildingDataProvider BuildingData { get; set; }
    [Inject] public UiGoToSlotSignal GoToSlot { get; set; }
    [Inject] public UiGoToBuildingSignal GoToBuilding { get; set; }
    [Inject] public UiGoToMapCoordsSelectEntitySignal GoToMap { get; set; }

    public override void Execute()
    {
        var type = UiEnumHelper.Convert(Payload.buildingType);
        var news = UiEnumHelper.Convert(Payload.notificationType);
        if (news == UiNotificationType.BuildingDestructionFinished)
            GoTo(BuildingData.GetFirstEmptySlot(type), UiActionButtonType.CreateBuilding);
        else if (Payload.buildingSlotId > 0) GoTo(Payload.buildingSlotId, GetAction(BuildingData.GetType(Payload.buildingSlotId)));
        else if (type != Invalid) GoToBuilding.Dispatch(type, GetAction(type));
        else if (!string.IsNullOrEmpty(Payload.missionId) && UiView.DialogManager?.Exists(DialogType.Affairs) == true)
            UiView.DialogManager.OpenByType(DialogType.Affairs, closeOthers: true, overrideAddToHistory: false);
        else if (Payload.mapPosition is { } tile && GetEntity(news) is var entity and not WmEntityType.None) GoToMap.Dispatch(new(tile.x, tile.y), entity);
        else UiView.DialogManager?.CloseAll(immediate: false);      // it waits beside the city
    }

    /// What stands where it happened. Troops that are home again need no visit.
    static WmEntityType GetEntity(UiNotificationType news) => news switch
    {
        UiNotificationType.IncomingAttack or UiNotificationType.MarchAttackedEnemy or UiNotificationType.MarchEspionageFinished => WmEntityType.City,
        UiNotificationType.MarchReachedFarmingGround or UiNotificationType.IncomingAttackOnFarmingGround => WmEntityType.FarmingGround,
        UiNotificationType.MarchAttackedMonster => WmEntityType.Monster,
        _ => WmEntityType.None,
    };

    void GoTo(int slot, UiActionButtonType action)
    {
        UiView.DialogManager?.CloseAll(immediate: false);
        GoToSlot.Dispatch(slot, action);
    }

    static UiActionButtonType GetAction(UiBuildingType type) =>
        s_visited.Contains(type) && UiView.DialogManager?.Exists(type) == true ? UiActionButtonType.VisitBuilding : UiActionButtonType.BuildingInfo;
}
