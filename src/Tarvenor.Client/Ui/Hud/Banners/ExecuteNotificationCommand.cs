/*
 * Reacts to a notification by opening a dialog, or by dispatching a signal that moves the view to
 * a building, map position, march or player. Execute handles the types that need a special
 * reaction and passes the rest to GoToTarget, which takes the first usable target in the payload.
 * GetAction chooses what to do with a building, and GetEntity what to select on the map. Some
 * notifications lead nowhere: those of the first case, and those without a usable target.
 */
using Tarvenor.Core;
using Tarvenor.Frame;
using Tarvenor.Frame.Application;
using Tarvenor.Model.Cities;
using Tarvenor.Model.Marches;
using Tarvenor.Model.Rallies;
using Tarvenor.Ui.Data.Buildings;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Vocabulary.Converters;
using static Tarvenor.Model.Notifications.NotificationModel;
using static Tarvenor.Vocabulary.UiBuildingType;

namespace Tarvenor.Ui.Hud.Banners;

/// <summary>Shows what a notification is about, switching between city and map if necessary.</summary>
public sealed class ExecuteNotificationCommand : Command
{
    /// <summary>Buildings whose own screen is opened instead of the general information.</summary>
    static readonly HashSet<UiBuildingType> s_visited =
        [TempleOfWar, TempleOfProtection, TempleOfWealth, Sanctuary, Stronghold, Pit, Barracks, Hospital, Cage];

    [Inject] public Shr.NotificationPayload Payload { get; set; }
    [Inject] public IBuildingDataProvider BuildingData { get; set; }
    [Inject] public ExtendedMarchModel ExtendedMarches { get; set; }
    [Inject] public RallyModel Rallies { get; set; }
    [Inject] public PlayerCityModel PlayerCity { get; set; }
    [Inject] public ApplicationModel Application { get; set; }
    [Inject] public SwitchSceneSignal SwitchSceneSignal { get; set; }
    [Inject] public UiGoToSlotSignal GoToSlot { get; set; }
    [Inject] public UiGoToBuildingSignal GoToBuilding { get; set; }
    [Inject] public UiGoToMapCoordsSelectEntitySignal GoToMap { get; set; }
    [Inject] public UiGoToMarchSignal GoToMarch { get; set; }
    [Inject] public UiGotoPlayerSignal GoToPlayer { get; set; }
    [Inject] public RallyShowDetailScreenSignal ShowRally { get; set; }

    /// <summary>
    /// Also false without a map position, but GoToTarget has checked for one before this is asked.
    /// </summary>
    bool IsAtHome => Payload.mapPosition is { } tile && PlayerCity.Coordinates == new IntVector2(tile.x, tile.y);

    public override void Execute()
    {
        var news = UiEnumHelper.Convert(Payload.notificationType);
        switch (news)
        {
            case UiNotificationType.MarchReturned or UiNotificationType.MarchEspionageReturned or UiNotificationType.AllHelpRequestsReceived:
                break;
            case UiNotificationType.BuildingDestructionFinished:
                // The building is gone, so the player is taken to the first empty slot for its
                // type, with the action to build there.
                VisitSlot(BuildingData.GetFirstEmptySlot(UiEnumHelper.Convert(Payload.buildingType)), UiActionButtonType.CreateBuilding);
                break;
            case UiNotificationType.GuardianResurrected:
                if (!Application.InsideCity) SwitchSceneSignal.Dispatch(GameConfig.SCENE_ORBIT);
                break;
            case UiNotificationType.AllianceGiftReceived:
                OpenAlliance(AllianceSubScreenType.AllianceGifts);
                break;
            case UiNotificationType.HelpRequestSent:
                OpenAlliance(AllianceSubScreenType.AllianceHelp);       // the building stands in the ally's city
                break;
            case UiNotificationType.RallyStarted:
                if (Rallies.GetRallyThatContainsMarchId(Payload.marchId) is { } rally) ShowRally.Dispatch(rally.id);
                else OpenAlliance(AllianceSubScreenType.AllianceRally);         // it is over
                break;
            default:
                GoToTarget(news);
                break;
        }
    }

    void GoToTarget(UiNotificationType news)
    {
        var type = UiEnumHelper.Convert(Payload.buildingType);
        // The order is the priority: slot, building type, mission, map position, march. If the
        // payload has both slot 5 and a building type, the slot wins, and the action depends on
        // the type that BuildingData gives for slot 5. A position whose entity is None is passed
        // over, so that the march can still be the target.
        if (Payload.buildingSlotId > 0) VisitSlot(Payload.buildingSlotId, GetAction(news, BuildingData.GetType(Payload.buildingSlotId)));
        else if (type != Invalid) GoToBuilding.Dispatch(type, GetAction(news, type));
        else if (!string.IsNullOrEmpty(Payload.missionId)) OpenMissions();
        else if (Payload.mapPosition is { } tile && GetEntity(news) is var entity and not WmEntityType.None) GoToMap.Dispatch(new(tile.x, tile.y), entity);
        else if (Payload.marchId > 0) VisitMarch();
        else if (news is UiNotificationType.VisitorShipArrived or UiNotificationType.NewIngameSalesOffers)
            UiView.DialogManager?.CloseAll(immediate: false);       // its button is on the screen below
    }

    void VisitMarch()
    {
        // A player id of 0 counts as no player. Without a player the view goes to the march's
        // target, or nowhere if the model has no such march or target.
        if (Payload.playerInfo is { id: not 0 } player) GoToPlayer.Dispatch(player.id);
        else if (ExtendedMarches.Get(Payload.marchId)?.march?.target is { } target) GoToMarch.Dispatch(Payload.marchId, new(target.x, target.y));
    }

    static void OpenMissions() => DialogType.Affairs.OpenDialog(new AffairsContext(AffairsSubscreen.Missions), closeOthers: true);
    static void OpenAlliance(AllianceSubScreenType page) => DialogType.Alliances.OpenDialog(new AllianceContext(page), closeOthers: true);

    void VisitSlot(int slot, UiActionButtonType action)
    {
        // Dialogs are closed before the signal, so that they do not cover the slot. Without a
        // dialog manager this step is skipped.
        UiView.DialogManager?.CloseAll(immediate: false);
        GoToSlot.Dispatch(slot, action);
    }

    /// <summary>The type of the entity at the notification's map position. The player's armies also fight for farming grounds, and gather in mines.</summary>
    WmEntityType GetEntity(UiNotificationType news)
    {
        // The march's own target type, unless it converts to None, replaces the usual entity.
        // MarchAttackedEnemy usually means a city, but becomes a farming ground if the march was
        // sent to one. A notification type with no usual entity stays None whatever the march
        // says, which keeps GoToTarget from using the position.
        var usual = GetUsualEntity(news);
        var target = UiEnumHelper.Convert(ExtendedMarches.Get(Payload.marchId)?.targetType ?? Shr.TargetType.TargetType_INVALID);
        return usual == WmEntityType.None || target == WmEntityType.None ? usual : target;
    }

    /// <summary>
    /// The first arm must stay first: it takes espionage away from home, and leaves only that at
    /// the player's own city to the second arm.
    /// </summary>
    WmEntityType GetUsualEntity(UiNotificationType news) => news switch
    {
        UiNotificationType.IncomingEspionage when !IsAtHome => WmEntityType.FarmingGround,      // where an army of the player gathers
        UiNotificationType.IncomingAttack or UiNotificationType.IncomingEspionage or UiNotificationType.IncomingTrade
            or UiNotificationType.MarchAttackedEnemy or UiNotificationType.MarchEspionageFinished => WmEntityType.City,
        UiNotificationType.MarchReachedFarmingGround or UiNotificationType.IncomingAttackOnFarmingGround => WmEntityType.FarmingGround,
        UiNotificationType.MarchAttackedMonster => WmEntityType.Monster,
        _ => WmEntityType.None,
    };

    /// <summary>
    /// A help request is tested before the set: for the Barracks it gives UpgradeBuilding, other
    /// news VisitBuilding. A building outside the set gives BuildingInfo.
    /// </summary>
    static UiActionButtonType GetAction(UiNotificationType news, UiBuildingType type) =>
        news == UiNotificationType.HelpRequestReceived ? UiActionButtonType.UpgradeBuilding
        : s_visited.Contains(type) ? UiActionButtonType.VisitBuilding : UiActionButtonType.BuildingInfo;
}
