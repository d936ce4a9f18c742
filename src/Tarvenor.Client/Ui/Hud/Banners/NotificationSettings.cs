/*
 * Decides how a notification is presented. s_types lists the types of each group, s_groups turns
 * that list round for lookup, and GetGroup is the basis for colours, sounds and icons. In GetSound
 * the order of the arms matters: DivinePowerResearched belongs to Buildings, a group that returns
 * null, yet gets a chime because its own arm comes first. In the same way VisitorShipArrived
 * returns null before the arm that gives Rewards a chime.
 */
using Tarvenor.Services.Sounds;
using static Tarvenor.Model.Notifications.NotificationModel;
using static Tarvenor.Model.Notifications.NotificationModel.UiNotificationType;
using static Tarvenor.Ui.Hud.Banners.NotificationGroup;

namespace Tarvenor.Ui.Hud.Banners;

/// <summary>Assigns notification types to groups, and defines the look and sound of each group.</summary>
public static class NotificationSettings
{
    /// <summary>
    /// A type may stand in one list only, and this field must stay above s_groups: static fields
    /// are initialized in the order in which they are written, and s_groups reads this one.
    /// </summary>
    static readonly Dictionary<NotificationGroup, UiNotificationType[]> s_types = new()
    {
        [Alliance] =
        [
            AllHelpRequestsReceived, HelpRequestReceived, HelpRequestSent, AllianceGiftReceived, AllianceGiftOpened, RallyStarted, RallyTargetReached,
            AllianceBuildingUnderAttack, AllianceBuildingInvaded, AllianceBuildingDestroyed,
        ],
        [Rewards] = [VisitorShipArrived, MissionClaimable, LootFound],
        [Buildings] = [BuildingCreationFinished, BuildingUpgradeFinished, BuildingDestructionFinished, DivinePowerResearched],
        [Obelisk] = [ObeliskCharged, ObeliskShield1HourLeft, ObeliskShieldExpired, ObeliskShieldActivated],
        [Enemy] = [IncomingEspionage, IncomingAttack, IncomingAttackOnFarmingGround],
        [Worldmap] =
        [
            MarchReturned, MarchReachedFarmingGround, MarchAttackedEnemy, MarchAttackedMonster,
            MarchEspionageReturned, MarchEspionageFinished, IncomingTrade,
        ],
        [Troops] = [TroopProductionFinished, TroopHealFinished, FortificationProductionFinished],
        [Guardians] = [GuardianEscaped, GuardianReleased, GuardianSacrificed, GuardianResurrected],
        [Ceremonies] = [CeremonyFinished, NewCeremoniesAvailable],
        [IngameSales] = [NewIngameSalesOffers],
        // The player sees these happen: in the top bar, on the map, and in the window that shows what a chest contains. The last four are for reminders.
        [Hidden] =
        [
            ResourcesAdded, AnkhsAdded, EnergyAdded, WorshipAdded, PlayerCityPositionChanged, VisitorShipRewardReceived, ChestUnboxed,
            NoLogin24Hours, NoLogin48Hours, NoLogin72Hours, NoLogin1Week,
        ],
    };

    /// <summary>
    /// Each pair of group and type becomes an entry from type to group. A type listed twice makes
    /// ToDictionary throw, and the class then fails to initialize, so no method of it can be used.
    /// </summary>
    static readonly Dictionary<UiNotificationType, NotificationGroup> s_groups =
        s_types.SelectMany(group => group.Value, (group, type) => (group.Key, type)).ToDictionary(x => x.type, x => x.Key);

    /// <summary>
    /// A type in no list gets the enum's zero value, Default, and with it the default colours, the
    /// News sound and the info icon.
    /// </summary>
    public static NotificationGroup GetGroup(UiNotificationType type) => s_groups.GetValueOrDefault(type);

    /// <summary>
    /// UiNotification uses the number of the result as an index into its colours.
    /// </summary>
    public static UiNotification.ColorScheme GetColorScheme(UiNotificationType type) => GetGroup(type) switch
    {
        Alliance => UiNotification.ColorScheme.Alliance,
        Enemy => UiNotification.ColorScheme.Enemy,
        _ => UiNotification.ColorScheme.Default,
    };

    /// <summary>Null for events that have a sound of their own.</summary>
    public static GameSound? GetSound(UiNotificationType type) => (type, GetGroup(type)) switch
    {
        (DivinePowerResearched, _) => GameSound.Chime,
        (VisitorShipArrived or ObeliskShieldActivated, _) or (_, Enemy or Buildings) => null,
        (AllianceBuildingUnderAttack or ObeliskShield1HourLeft, _) => GameSound.Alarm,
        (ObeliskShieldExpired, _) => GameSound.ShieldOff,
        (_, Rewards) => GameSound.Chime,
        _ => GameSound.News,
    };

    /// <summary>The icon for notifications without a building.</summary>
    public static string GetIcon(NotificationGroup group) => group switch
    {
        Alliance => "action/m_alliances",
        Rewards => "action/m_inventoryCategoryChest",
        Enemy => "symbol/warning",
        Worldmap => "action/m_map",
        Troops => "action/m_paradeGround",
        IngameSales => "action/m_inventoryCategorySpecial",
        _ => "symbol/info",
    };
}
