namespace Tarvenor.Ui.Hud.LocalNotifications;

/// <summary>Each has one reminder in each game world. The gaps are for the number of an event's stage, which is added.</summary>
public enum LocalNotificationType
{
    Unknown = 0,
    BuildingProduction = 1,
    TroopProduction = 2,
    FortificationProduction = 3,
    TroopHeal = 4,
    Ceremony = 5,
    NewCeremoniesAvailable = 6,
    Visitor = 7,
    ShieldExpired = 8,
    WealthDivinePowerResearched = 9,
    WarDivinePowerResearched = 10,
    ProtectionDivinePowerResearched = 11,
    AllianceDivinePowerResearched = 12,
    AllianceBuildingDivinePowerResearched = 13,
    ScheduledEventUpcoming = 14,
    ScheduledEventStarted = 15,
    ScheduledEventStageUpcoming = 16,
    ScheduledEventStageEnded = 26,
    ScheduledEventEnded = 36,
}
